import { expect, test } from 'vitest';
import { experienceLevels } from '#scripts/configs/general/experienceLevels';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import type { RewardRecord } from '#scripts/configs/general/rewardRecord';
import { mergeConfig } from '#scripts/configs/merge/mergeConfig';
import type { MergeItemName } from '#scripts/configs/merge/mergeItemsEnum';
import { metaConfig } from '#scripts/configs/meta/metaConfig';
import type { RoomRecord } from '#scripts/configs/meta/roomRecord';
import type { MergeOrder } from '../../orders/MergeOrder';
import { MergeEntitiesConfig } from '../MergeEntitiesConfig';
import { taskPrice } from '../tutorials/taskPrice';
import { mainTasks } from './mainTasks';

const { experiencePoint } = resourcesEnum;
const SHOWN_ORDERS = 4;

const story = Object.values(metaConfig.roomsConfig)
  .filter(({ rank }) => rank)
  .sort((one, other) => Number(one.rank) - Number(other.rank));
const ordersOf = ({ mergeGameTasks }: RoomRecord) => mainTasks[mergeGameTasks as keyof typeof mainTasks];

/**
 * True for the boxes that everything comes from. They also give parts of the next box, but far too rarely to
 * wait for.
 */
const isSource = (name: string): boolean =>
  /^(design|garden|cleaning|shop|repair)-box-|^cabinet-\d/.test(name);

/** A player who gets new boxes only from tasks and levels, and buys each task as soon as possible. */
class Thrifty {
  money = 0;
  private level = 1;
  private points = 0;
  private readonly makes = new Set<string>();

  constructor() {
    this.addProductsOf('design-box-4');
  }

  canMake({ parts }: MergeOrder): boolean {
    return Object.keys(parts).every((part) => this.makes.has(part));
  }

  take(rewards: readonly RewardRecord[]): void {
    for (const { type, amount, mergeItemId } of rewards) {
      if (mergeItemId) this.addProductsOf(String(mergeConfig.items[mergeItemId]));
      if (type === experiencePoint) this.points += amount;
    }
    const { needExperiencePointsForNextLevel: needed, reward } = experienceLevels[this.level];
    if (this.points < needed) return;
    this.points -= needed;
    this.level++;
    this.take(reward);
  }

  /** Notes what comes out of a box, and all that can be made from that. Other gifts are ignored. */
  private addProductsOf(gift: string): void {
    if (!isSource(gift)) return;
    const found = new Set(Object.keys(MergeEntitiesConfig[gift as MergeItemName].generator?.entities ?? {}));
    for (const name of found) {
      if (isSource(name)) continue;
      this.makes.add(name);
      const { mergeIn, generator } = MergeEntitiesConfig[name as MergeItemName];
      for (const next of [mergeIn, ...Object.keys(generator?.entities ?? {})]) if (next) found.add(next);
    }
  }
}

// Up to the last task of the last room. A player who buys all three pieces of everything pays twice as much.
test.each([1, 2])('a player who pays %s times as much can always make a shown order', (share) => {
  const player = new Thrifty();
  expect(story.length).toBeGreaterThan(50);
  for (const room of story) {
    const groups = ordersOf(room).map((group) => [...group]);
    for (const [id, { rewards, price }] of Object.entries(room.tasks)) {
      const cost = taskPrice(room.configId, Number(id)).amount * (price === undefined ? share : 1);
      while (player.money < cost) {
        // The last ones come again.
        if (groups.every(({ length }) => length === 0)) groups.push([...ordersOf(room).at(-1)!]);
        const group = groups.find(({ length }) => length > 0) ?? [];
        const order = group.slice(0, SHOWN_ORDERS).find((each) => player.canMake(each));
        if (!order) throw new Error(`${room.configId}, task ${id}: ${JSON.stringify(group[0]?.parts)}`);
        group.splice(group.indexOf(order), 1);
        player.money += order.reward[0].amount;
      }
      player.money -= cost;
      player.take(rewards);
    }
  }
});

// The next group of orders waits for every order of this one, so a huge order would hold the player up for
// days. Extra orders, with `availByMoney` 0, aren't needed to pay for the room.
test('no order takes more than 1000 items of level 1, except for extra orders', () => {
  const piecesOf = ({ parts }: MergeOrder): number =>
    Object.entries(parts).reduce(
      (sum, [part, count]) => sum + count * 2 ** (Number(part.split('-').at(-1)) - 1),
      0,
    );
  const huge = story.flatMap((room) =>
    ordersOf(room)
      .flat()
      .filter((order) => order.payload?.availByMoney && piecesOf(order) > 1000)
      .map(({ parts }) => [room.configId, parts]),
  );
  expect(huge).toEqual([]);
});
