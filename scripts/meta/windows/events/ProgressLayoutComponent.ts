import { type IconComponent, WindowComponent, WindowLayoutComponent } from '@quorvane/playrig';
import { component, type Node, type ProgressBar } from '@quorvane/stage';
import type { TextKey } from '#assets/locales/TextKey';
import type { LocalisedLabel } from '#scripts/common/LocalisedLabel';
import type { ShownReward } from '#scripts/common/rewards/AnimatedReward';
import { windowEvents } from '#scripts/configs/windows/windowEvents';
import type { BaseAttentionIndicator } from '../../components/attention-indicators/BaseAttentionIndicator';
import type { CountdownTimerComponent } from '../../components/CountdownTimerComponent';
import { RewardsSetComponent } from '../../components/RewardsSetComponent';
import { LocalWindowComponent } from '../LocalWindowComponent';
import type { PageOptions } from './PageOptions';

/** More than three rewards have to share the room for three. */
const fitted = (count: number) => {
  if (count < 4) return null;
  return count === 4 ? { scale: 0.8, spacing: 18 } : { scale: 0.7, spacing: 14 };
};

/** Shows how far the player is in an event with levels. `ProgressWindowAction` sets the figures. */
@component('ProgressLayoutComponent', { menu: 'Ruzid/Common/Windows/Layouts/ProgressLayoutComponent' })
export class ProgressLayoutComponent extends WindowLayoutComponent {
  /** The player wants to go to the event's room. Emitted by the footer's button, too. */
  static readonly LOAD_ROOM = windowEvents.eventRoom;

  progressBar: ProgressBar | null = null;
  /** The level. */
  progressLabel: LocalisedLabel | null = null;
  /** The points, on the bar. */
  progressInPanelLabel: LocalisedLabel | null = null;
  /** On while a task in the event's room can be done. */
  attentionIndicator: BaseAttentionIndicator | null = null;
  /** Where the points come from. */
  _how: LocalisedLabel | null = null;
  _rewardsNode: Node | null = null;
  _rewardsSetNode: Node | null = null;
  /** Behind a single reward. */
  _rays: Node | null = null;
  /** Shown instead of `_rewardContent` when all tasks of the event's room are done. */
  _finishedNode: Node | null = null;
  _rewardContent: Node | null = null;
  /** Says how many points are missing for the next task, or the next level. */
  _nextLabel: LocalisedLabel | null = null;
  _timer: CountdownTimerComponent | null = null;
  /** Icons that depend on the event, such as its emblem. */
  _looks: readonly IconComponent[] = [];
  #missing: TextKey = 'eventPointsMissing';

  override initialize(options: PageOptions = {}): void {
    super.initialize(options);
    if (options.emblem) for (const look of this._looks) look.setIcon(options.emblem);
    if (options.text) this._how?.setString(options.text);
    if (options.missing) this.#missing = options.missing;
  }

  get finishedNode(): Node | null {
    return this._finishedNode;
  }
  get rewardContent(): Node | null {
    return this._rewardContent;
  }

  setReward(rewards: readonly ShownReward[], fit = false): void {
    if (!this._rewardsNode) return;
    this._rewardsNode.active = true;
    if (this._rays) this._rays.active = rewards.length === 1;
    const row = this._rewardsSetNode?.getComponent(RewardsSetComponent);
    const look = fit ? fitted(rewards.length) : null;
    if (row && look) {
      row.scale = look.scale;
      row.setSpacingX(look.spacing);
    }
    row?.setReward(rewards);
  }

  /** Shows the missing points; with 0, that the next task can be done. */
  setMissing(points: number): void {
    if (points) this._nextLabel?.setString(this.#missing, [points]);
    else this._nextLabel?.setString('eventTaskReady');
  }

  setTimer(end: Date | null): void {
    this._timer?.setTargetDate(end);
  }

  // These three are for buttons in a prefab. In today's windows, the frame and the footer have such buttons.
  goToRoom(): void {
    this.tellWindow(ProgressLayoutComponent.LOAD_ROOM);
  }
  emitEventInfo(): void {
    this.tellWindow(LocalWindowComponent.EVENT_INFO);
  }
  closeWindow(): void {
    this.tellWindow(WindowComponent.EVENT_CLOSE);
  }
}
