import { cloneNode, globalEvents, type Node } from '@quorvane/stage';
import { RewardFlyAnimation, type RewardFlyOptions } from '#scripts/animations/RewardFlyAnimation';
import { StorageViewAnimation } from '#scripts/animations/StorageViewAnimation';
import { moveToCanvas } from '#scripts/common/canvas';
import { service } from '#scripts/common/services';
import { ShopEvents } from '#scripts/legacy/components/shop/ShopEvents';
import type { GivenReward } from './AddRewardToStorageAction';

export interface RewardFlight {
  getFlyTo(): Node | null;
  run(): Promise<unknown>;
}

export interface RewardFlightsOptions {
  /** A copy of the icon flies. */
  duplicateAnimatedNodes?: boolean;
  /** Multiplies the icon's scale when it leaves its window. `MAX_GROWTH` limits it. */
  scaleFactor?: number;
  /** Stretches the flight: with 2 it takes twice as long. */
  speedFactor?: number;
  /** Multiplies the icon's scale during the flight. */
  scaleFactorEnd?: number;
  /** Flies in a high curve. */
  jump?: boolean;
  /** The icons fly one after another. */
  sequentialAnimation?: boolean;
  customFlyAnimation?: new (options: RewardFlyOptions) => RewardFlight;
  /** Moves the icons to the canvas before the rewards are paid, not only when they fly. */
  rewardNodesToCanvas?: boolean;
}

/** How much larger an icon may look at the start of its flight than in its window. */
const MAX_GROWTH = 1.3;

/** Runs these actions of `StorageViewAnimation`, which affect only the storage button. */
const animateStorage = async (flyTo: Node | null, ...actions: readonly string[]): Promise<void> => {
  for (const action of actions) await new StorageViewAnimation({ action, flyTo }).run();
};

/** Flies the icons of rewards to the counters and buttons where the player finds them. */
export class RewardFlights {
  constructor(
    private readonly options: RewardFlightsOptions,
    /** Rewards for another board fly to another button. */
    private readonly isForOtherBoard: (reward: GivenReward) => boolean,
  ) {}

  /** Moves the icon out of its window to the canvas, where it stays in the same place. */
  moveToCanvas(reward: GivenReward): void {
    const { animatedNode } = reward;
    if (!animatedNode?.isValid) return;
    const { duplicateAnimatedNodes, scaleFactor } = this.options;
    const wanted = animatedNode.scale * (scaleFactor || 1);
    const moving = duplicateAnimatedNodes ? cloneNode(animatedNode) : animatedNode;
    moveToCanvas(animatedNode, moving);
    moving.scale = Math.min(wanted, MAX_GROWTH * moving.scale);
    // Until it flies, the icon would vanish behind its window. A copy may, as the icon stays there.
    if (!duplicateAnimatedNodes) moving.group = 'topCamera';
    reward.animatedNode = moving;
  }

  /** Returns null if the reward has no icon, or its icon is gone. */
  prepare(reward: GivenReward): RewardFlight | null {
    const { animatedNode } = reward;
    if (!animatedNode?.isValid) {
      // Nothing flies, but the storage button must show what has been added.
      globalEvents.emit(ShopEvents.ANIMATION_END);
      return null;
    }
    const layout = animatedNode.getComponent('ResourceIconLayoutComponent');
    (layout as { hideNodesWhenAnimate?(): void } | null)?.hideNodesWhenAnimate?.();
    const { rewardNodesToCanvas, customFlyAnimation: Flight = RewardFlyAnimation } = this.options;
    const { speedFactor, scaleFactorEnd, jump = false } = this.options;
    const flyTo = service('metaHelper').getResourceInterfaceItemNode(
      reward.type,
      this.isForOtherBoard(reward),
    );
    if (!rewardNodesToCanvas) this.moveToCanvas(reward);
    return new Flight({
      delay: reward.delay ?? 0,
      flyTo,
      rewardNode: reward.animatedNode,
      speedFactor: speedFactor || 1,
      // If `moveToCanvas` has just made a copy, this is still the scale of the original icon.
      scaleFactor: animatedNode.scale,
      scaleFactorEnd: scaleFactorEnd || 1,
      jump,
    });
  }

  async play(flights: readonly (RewardFlight | null)[]): Promise<void> {
    if (this.options.sequentialAnimation) for (const flight of flights) await this.fly(flight);
    else await Promise.all(flights.map((flight) => this.fly(flight)));
  }

  private async fly(flight: RewardFlight | null): Promise<void> {
    if (!flight) return;
    const target = flight.getFlyTo();
    await animateStorage(target, 'disable');
    try {
      await flight.run();
      globalEvents.emit(ShopEvents.ANIMATION_END);
    } finally {
      await animateStorage(target, 'shake', 'enable');
    }
  }
}
