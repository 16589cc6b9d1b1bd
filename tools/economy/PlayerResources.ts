import type { Random } from '@quorvane/corebits';
import { experienceLevels } from '#scripts/configs/general/experienceLevels';
import { generalConfig } from '#scripts/configs/general/generalConfig';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import type { RewardRecord } from '#scripts/configs/general/rewardRecord';
import { mergeConfig } from '#scripts/configs/merge/mergeConfig';
import type { MergeItemName } from '#scripts/configs/merge/mergeItemsEnum';
import { MainGameParams } from '#scripts/merge-game/configs/main/MainGameParams';
import { draw } from './draw';
import { isBox, makerLines, type Thing, thing } from './things';

const { crystal, energy, experiencePoint, inventorySlot, mergeItem, money } = resourcesEnum;
const { initialResources, energyRecoveryTimeout, maxEnergyRestoreAmount } = generalConfig;
const { minLevelForEnableInventory } = MainGameParams;
const slotPrices: Readonly<Record<number, number>> = MainGameParams.inventorySlotsCost;

/** What the player owns. He spends all crystals that he is given on a bigger bag. */
export class PlayerResources {
  money = 0;
  energy = initialResources[energy] ?? 0;
  level = 1;
  /** Gifts that wait for a free place. */
  readonly storage: Thing[] = [];
  private crystals = initialResources[crystal] ?? 0;
  private slots = initialResources[inventorySlot] ?? 0;
  private experience = 0;
  private refilledAt = 0;

  constructor(private readonly random: Random) {}

  get bag(): number {
    return this.level < minLevelForEnableInventory ? 0 : this.slots;
  }

  refill(now: number): void {
    const units = Math.floor((now - this.refilledAt) / energyRecoveryTimeout);
    this.refilledAt += units * energyRecoveryTimeout;
    this.energy = Math.max(this.energy, Math.min(maxEnergyRestoreAmount, this.energy + units));
  }

  take(rewards: readonly RewardRecord[]): void {
    for (const { type, amount, mergeItemId } of rewards) {
      if (type === mergeItem) this.unwrap(thing(mergeConfig.items[mergeItemId!] as MergeItemName));
      else this.gain(type, amount);
    }
  }

  /**
   * Opens presents and chests at once, and takes coins and other resources. Things that help with orders wait
   * for a free place: boxes, what gives things once it is merged, and what customers order: only those
   * lines have a `group`.
   */
  unwrap(gift: Thing): void {
    const { resource, chest, mysteryBox, group } = gift.definition;
    for (const { type, amount } of Object.values(resource?.resourcesList ?? {})) this.gain(type, amount);
    if (chest) this.unwrap(thing(chest.openType));
    else if (mysteryBox) {
      const offers = mysteryBox.entities.map(({ type, probability }) => [thing(type), probability] as const);
      this.unwrap(draw(offers, this.random));
    } else if (gift.work && !gift.work.takesEnergy) {
      for (let count = 0; count < gift.work.count; count++) this.unwrap(draw(gift.work.gives, this.random));
    } else if (isBox(gift.line) || makerLines.has(gift.line) || group) this.storage.push(gift);
  }

  private gain(type: number, amount: number): void {
    if (type === money) this.money += amount;
    if (type === energy) this.energy += amount;
    if (type === crystal) this.buySlots(amount);
    if (type === experiencePoint) this.addExperience(amount);
  }

  private buySlots(crystals: number): void {
    this.crystals += crystals;
    while (this.crystals >= slotPrices[this.slots + 1]) this.crystals -= slotPrices[++this.slots];
  }

  private addExperience(points: number): void {
    this.experience += points;
    const { needExperiencePointsForNextLevel: needed, reward } = experienceLevels[this.level];
    if (!needed || this.experience < needed) return;
    this.experience -= needed;
    this.level++;
    this.take(reward);
    this.addExperience(0);
  }
}
