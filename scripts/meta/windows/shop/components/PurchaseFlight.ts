import { cloneNode, director, fadeOut, globalEvents, type Node, reportError, run } from '@quorvane/stage';
import { RewardFlyAnimation } from '#scripts/animations/RewardFlyAnimation';
import { StorageViewAnimation } from '#scripts/animations/StorageViewAnimation';
import { busy } from '#scripts/common/busy';
import { moveToCanvas } from '#scripts/common/canvas';
import { GameFlags } from '#scripts/common/GameFlags';
import { HudEvents } from '#scripts/common/HudEvents';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import type { AnimatedReward } from '#scripts/common/rewards/AnimatedReward';
import { service } from '#scripts/common/services';
import { askScene } from '#scripts/common/waits';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { ShopEvents } from '#scripts/legacy/components/shop/ShopEvents';
import type { PurchaseFlightOptions } from './ShopOfferCardLayoutComponent';

interface Cargo {
  rewards: readonly AnimatedReward[];
  /** What stays in the card and fades. */
  fading: readonly AnimatedReward[];
  options: PurchaseFlightOptions;
  /** Rewards for another board fly to another button. */
  isForOtherBoard(reward: AnimatedReward): boolean;
}

const FADE_TIME = 0.3;
/** The share of its usual time that a flight takes. */
const TIME_FACTOR = 0.4;
/** How large a merge item is when it drops into the storage. */
const STORED_SCALE = 0.6;

/** Takes what was bought out of its card, which may close meanwhile, to where the player keeps it. */
export class PurchaseFlight {
  private readonly rewards: readonly AnimatedReward[];

  constructor(private readonly cargo: Cargo) {
    const { rewards, options } = cargo;
    this.rewards = rewards.map((reward) => ({
      ...reward,
      animatedNode: takeOut(reward.animatedNode, options.duplicateAnimatedReward),
    }));
  }

  /**
   * `shownItems` are interface items that are visible anyway. If the window `isClosing`, what stays in the
   * card needn't fade. With a `target`, all rewards fly there instead of to their own counters. The next
   * window or dialog waits until everything has landed.
   */
  run(shownItems: readonly string[], isClosing: boolean, target?: Node | null): Promise<void> {
    return busy.during(GameFlags.REWARDS_FLYING, () => this.show(shownItems, isClosing, target));
  }

  private async show(shownItems: readonly string[], isClosing: boolean, target?: Node | null): Promise<void> {
    const { isForOtherBoard } = this.cargo;
    if (this.rewards.length === 0) return;
    const metaHelper = service('metaHelper');
    const names = this.rewards.map((reward) =>
      metaHelper.getInterfaceItemName(reward.type, isForOtherBoard(reward)),
    );
    const missing = [...new Set(names)].filter((name) => !shownItems.includes(name));
    if (missing.length === 0) {
      await this.flyAll(target);
      return;
    }
    // Without `except`, both requests would also move the items that stand above the window.
    const change = (event: string): Promise<void> =>
      askScene(event, (onEnd) => [{ items: missing, except: shownItems, silent: true, onEnd }]);
    const { scene } = director;
    // Another scene has an interface of its own.
    const hasLeft = (): boolean => director.scene !== scene;
    await change(InterfaceEvents.SHOW);
    const scrolls = this.rewards.map(({ type }) => {
      const flyTo = metaHelper.getResourceInterfaceItemNode(type);
      return new StorageViewAnimation({ action: 'scroll', flyTo }).run();
    });
    await Promise.all(scrolls);
    if (hasLeft()) return;
    // If the player has closed the window at once, nothing would put its other counters back any more.
    const isOpen = service('WindowsHelper').isWindowOpened();
    globalEvents.emit(InterfaceEvents.HIGHLIGHT, true, isOpen ? [...shownItems, ...missing] : missing);
    if (!isClosing) await Promise.all(this.cargo.fading.map(({ animatedNode }) => fade(animatedNode)));
    if (hasLeft()) return;
    globalEvents.emit(HudEvents.LOCK, missing);
    try {
      await this.flyAll(target);
    } finally {
      if (!hasLeft()) {
        globalEvents.emit(InterfaceEvents.HIGHLIGHT, false, missing);
        // If the last window has closed meanwhile, the items stay visible.
        const hiding = service('WindowsHelper').isWindowOpened() && change(InterfaceEvents.HIDE);
        // With more crystals the player may be able to pay for other offers.
        if (names.includes('crystals')) globalEvents.emit(ShopEvents.UPDATE_ALL);
        globalEvents.emit(HudEvents.UNLOCK, missing);
        await hiding;
      }
    }
  }

  private async flyAll(target?: Node | null): Promise<void> {
    await Promise.all(this.rewards.map((reward) => this.fly(reward, target)));
  }

  private async fly(reward: AnimatedReward, target?: Node | null): Promise<void> {
    const { speedFactor = TIME_FACTOR, scaleDelay, alwaysUseResourceAnimation } = this.cargo.options;
    const isItem = reward.type === resourcesEnum.mergeItem;
    const { animatedNode: rewardNode, delay } = reward;
    if (rewardNode?.isValid) {
      rewardNode.active = true;
      const flyTo =
        target ??
        service('metaHelper').getResourceInterfaceItemNode(reward.type, this.cargo.isForOtherBoard(reward));
      const drop = isItem && !alwaysUseResourceAnimation && { jump: true, scaleFactorEnd: STORED_SCALE };
      await new RewardFlyAnimation({
        rewardNode,
        flyTo,
        delay,
        speedFactor,
        scaleDelay,
        scaleFactor: rewardNode.scale,
        ...drop,
      }).run();
      if (isItem) new StorageViewAnimation({ action: 'shake', flyTo }).run().catch(reportError);
    }
    // The board's storage button shows what is in it now.
    if (isItem) globalEvents.emit(ShopEvents.ANIMATION_END);
  }
}

export async function fade(node: Node | null | undefined): Promise<void> {
  if (node?.isValid) await run(node, fadeOut(FADE_TIME));
}

function takeOut(shown: Node | null, isCopied = false): Node | null {
  if (!shown?.isValid) return shown;
  const moving = isCopied ? cloneNode(shown) : shown;
  moveToCanvas(shown, moving);
  return moving;
}
