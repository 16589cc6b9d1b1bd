import type { WindowComponent } from '@quorvane/playrig';
import { director, globals } from '@quorvane/stage';
import { showRaw } from '#scripts/common/LocalisedLabel';
import { service } from '#scripts/common/services';
import { config } from '#scripts/configs/config';
import { Rewards } from '#scripts/configs/general/Rewards';
import type { RewardRecord } from '#scripts/configs/general/rewardRecord';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import type { RewardManager } from '#scripts/reward-manager/RewardManager';
import { SceneName } from '#scripts/scene-manager/SceneName';
import type { EventGame } from '../../../modules/events/EventGame';
import { LocalFooterWindowLayoutComponent } from '../../../windows/common/LocalFooterWindowLayoutComponent';
import { ProgressLayoutComponent } from '../../../windows/events/ProgressLayoutComponent';
import { LocalWindowComponent } from '../../../windows/LocalWindowComponent';
import { onePress } from '../onePress';
import { type EventProgress, getEventProgress } from './eventProgress';
import { EventWindowAction, type EventWindowActionOptions } from './eventWindowActions';

export interface ProgressWindowActionOptions extends EventWindowActionOptions {
  /** The room that the player decorates during the event. */
  eventRoomId: number;
  userStorage: Pick<UserStorage, 'getResource' | 'getRoomByConfigId'>;
  rewardManager: Pick<RewardManager, 'get'>;
}

/** How far the player is in an event with a room, and what its next task pays. */
export class ProgressWindowAction extends EventWindowAction<ProgressWindowActionOptions> {
  static readonly CALLER_EVENT_INFO = 'eventButtonInfo';
  static readonly CALLER_OPEN_ROOM = 'openRoom';

  protected override _configureWindow(window: WindowComponent): void {
    const { eventGame } = this;
    const layout = window.getLayout('content', ProgressLayoutComponent);
    if (layout && eventGame) {
      // `true` makes many rewards smaller, so that they fit.
      layout.setReward(this.getNextReward(eventGame), true);
      const isDone = !this.doneTasks.includes(false);
      if (layout.finishedNode) layout.finishedNode.active = isDone;
      if (layout.rewardContent) layout.rewardContent.active = !isDone;
      showProgress(layout, this.getProgress(eventGame), eventGame.isActive ?? false);
      const left = eventGame.isActive && eventGame.timeLeftForEnd;
      layout.setTimer(left ? new Date(Date.now() + left) : null);
    }
    // In the room itself, the button that leads there only closes the window.
    if (this.isInEventRoom)
      window
        .getLayout('footer', LocalFooterWindowLayoutComponent)
        ?.updateControls({ room: { label: 'okay' } });
    window.events.on(LocalWindowComponent.EVENT_INFO, () =>
      this.caller?.run(ProgressWindowAction.CALLER_EVENT_INFO),
    );
    // A second tap may come before the window begins to fade.
    const openRoom = onePress(async () => {
      await this.closeWindow(window);
      await this.caller?.run(ProgressWindowAction.CALLER_OPEN_ROOM);
    });
    window.events.on(ProgressLayoutComponent.LOAD_ROOM, openRoom);
  }

  /** Whether the player is in the event's room. On the board he isn't, even if he has come from that room. */
  private get isInEventRoom(): boolean {
    return (
      director.scene?.name === SceneName.Main && globals.currentRoom?.configId === this.options.eventRoomId
    );
  }

  /** Which of the room's tasks are done, in their order. */
  private get doneTasks(): boolean[] {
    const { eventRoomId, userStorage } = this.options;
    const room = userStorage.getRoomByConfigId(eventRoomId) || null;
    const tasks = Object.keys(config.meta.roomsConfig[eventRoomId]?.tasks ?? {});
    return tasks.map((id) => room?.tasks?.[Number(id)]?.completed === true);
  }

  private getNextReward(eventGame: EventGame): readonly RewardRecord[] {
    const { eventRoomId: roomId, rewardManager } = this.options;
    const { doneTasks } = this;
    // Tasks count from 1; 0 if all are done, when the window hides the reward.
    const next = doneTasks.indexOf(false) + 1;
    // The event itself pays for the last task.
    return next === doneTasks.length
      ? rewardManager.get({ type: Rewards.Raw, reward: eventGame.config.completionReward ?? [] })
      : rewardManager.get({ type: Rewards.RoomTask, roomId, taskId: Math.max(next, 1) });
  }

  private getProgress(eventGame: EventGame): EventProgress {
    const { userStorage } = this.options;
    const { levelResourceType = 0, pointsResourceType = 0 } = eventGame.config;
    return getEventProgress({
      isActive: eventGame.isActive ?? false,
      isCompleted: eventGame.isCompleted ?? false,
      level: userStorage.getResource(levelResourceType),
      points: userStorage.getResource(pointsResourceType),
      base: eventGame.getParam<number>('pointsBeforeNewLevel') ?? 0,
      needed: eventGame.getParam<number>('pointsNeededForNextLevel'),
      doneTasks: this.doneTasks.filter(Boolean).length,
      levels: service('EventLevels')[eventGame.eventName] ?? {},
    });
  }
}

function showProgress(
  layout: ProgressLayoutComponent,
  { level, gained, needed, isFinished, isAhead, share }: EventProgress,
  isActive: boolean,
): void {
  layout.attentionIndicator?.showIndicator(isAhead);
  layout.setMissing(isAhead || !needed ? 0 : needed - gained);
  showRaw(layout.progressLabel, level);
  if (isFinished) layout.progressInPanelLabel?.setString('maxCounter');
  else showRaw(layout.progressInPanelLabel, isActive && needed ? `${gained} / ${needed}` : '');
  if (layout.progressBar) layout.progressBar.progress = share;
}
