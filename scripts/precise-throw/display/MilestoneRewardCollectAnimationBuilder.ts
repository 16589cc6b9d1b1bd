import type { Getter } from '@quorvane/corebits';
import type { ActionManager } from '@quorvane/playrig';
import {
  bezierTo,
  ease,
  globalEvents,
  type Node,
  parallel,
  reportError,
  scaleTo,
  tween,
} from '@quorvane/stage';
import type { State, World } from '@quorvane/tesselix/engine';
import { AnimationData, FunctionAnimation, GameActionBuilder } from '@quorvane/tesselix/view';
import { moveToCanvas } from '#scripts/common/canvas';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { MergeGameKey } from '#scripts/common/MergeGameKey';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import type { GivenReward } from '#scripts/meta/actions/rewards/AddRewardToStorageAction';
import type { Milestone } from '../engine/Milestone';
import { ProgressBarComponent } from '../engine/ProgressBarComponent';
import type { ProgressBarViewComponent } from './ProgressBarViewComponent';

const SOURCE = 'preciseThrowLevelUp';
/** Distance between the icons in the middle of the screen. */
const GAP = 150;
/** Seconds until the icons fly on to the player's counters. */
const FLIGHT_DELAY = 0.5;

/**
 * Pays the reward of a level, or leaves it to the next window if this one is gone. It is credited and saved
 * as paid in the same run of the board's rules; the flight is only for show.
 */
export class MilestoneRewardCollectAnimationBuilder extends GameActionBuilder {
  constructor(
    private readonly _actionManager: Pick<ActionManager, 'run'>,
    private readonly _progressView: Getter<ProgressBarViewComponent | null>,
    private readonly _world: World,
    /** Credits a reward within the call, and leaves the save to the board. */
    private readonly _credit: (reward: GivenReward, source: string) => void,
  ) {
    super();
  }

  override build(state: State<{ entity: Milestone }> | null): AnimationData[][] {
    const milestone = state?.data?.entity;
    const place = milestone && this._progressView.get()?.getRewardNode(milestone);
    if (!milestone || !place?.isValid) return [];
    const rewards = milestone.getRewards().map((reward, index) => ({
      ...reward,
      animatedNode: place.children[index] ?? null,
      // Even if the game was opened on an event's board.
      mergeGameKey: MergeGameKey.Main,
    }));
    this._world.getComponent(ProgressBarComponent.KEY)?.setRewarded(milestone.level);
    milestone.setRewarded(true);
    // Keeps the counters still until the icons arrive.
    globalEvents.emit(InterfaceEvents.PAUSE_COUNTERS, true);
    for (const reward of rewards) this._credit(reward, SOURCE);
    return [
      [new AnimationData(milestone, new FunctionAnimation(() => this._show(milestone, rewards, place)))],
    ];
  }

  private _show(milestone: Milestone, rewards: readonly GivenReward[], place: Node): void {
    this._progressView.get()?.updateMilestone(milestone);
    for (const [index, { animatedNode }] of rewards.entries()) {
      if (animatedNode?.isValid) gather(animatedNode, (index - (rewards.length - 1) / 2) * GAP);
    }
    tween({})
      .delay(FLIGHT_DELAY)
      .call(() => {
        this._actionManager
          .run(ACTIONS.GIVE_REWARD, {
            reward: rewards,
            rewardSource: SOURCE,
            onlyAnimation: true,
            speedFactor: 0.5,
            scaleFactorEnd: 0.66,
            // Asked after the flight, which has shown the counters: they are hidden again only if the window
            // is still open.
            hideInterface: () => place.isValid,
          })
          .catch(reportError);
      })
      .start();
  }
}

/** Brings an icon to the middle of the screen. On the way it grows from small to large. */
function gather(icon: Node, x: number): void {
  moveToCanvas(icon);
  icon.group = 'topCamera';
  icon.scale = 0.64;
  const { position } = icon;
  // The control point that bends the flight upwards.
  const bow = { x: position.x / 2, y: position.y / 2 + 500 };
  tween(icon)
    .append(parallel(bezierTo(0.6, position, bow, { x, y: 0 }), ease(scaleTo(0.6, 1.5), 'sineOut')))
    .start();
}
