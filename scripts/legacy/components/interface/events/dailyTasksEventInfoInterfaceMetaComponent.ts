import { component, globalEvents, type Node, reportError, tween } from '@quorvane/stage';
import { GameEvents } from '#scripts/common/GameEvents';
import { HudEvents } from '#scripts/common/HudEvents';
import { showRaw } from '#scripts/common/LocalisedLabel';
import type { DailyTask } from '#scripts/meta/actions/tasks/DailyTask';
import type { EventGame } from '#scripts/meta/modules/events/EventGame';
import { metaHelper } from '../../services/metaHelper';
import { timeOf } from '../timeOf';
import { eventInfoInterfaceMetaComponent } from './eventInfoInterfaceMetaComponent';

/** The hour at which a new day of tasks begins. */
const DAY_START_HOUR = 10;
/** Seconds. */
const FADE = 0.5;
/** Seconds from one shaking of the mark to the next. */
const ROCKING_INTERVAL = 8;

/** The button of the daily tasks. It shows how many of them are done. */
@component('dailyTasksEventInfoInterfaceMetaComponent', {
  menu: 'Ruzid/Main/Items/DailyTasksEventInfoInterfaceMetaComponent',
})
export class dailyTasksEventInfoInterfaceMetaComponent extends eventInfoInterfaceMetaComponent {
  /** The mark on the button, shown while a reward waits. */
  accentIcon: Node | null = null;
  /** All tasks are done: nothing changes until the next day's are there. */
  #isLocked = false;
  #isRocking = false;
  #isDayOver = false;
  /** Turns the mark to and fro. Other icons also grow meanwhile. */
  readonly #rock = (): void => {
    metaHelper.wiggleIcon(this.accentIcon, { scaleTo: 1 });
  };

  override onLoad(): void {
    super.onLoad();
    globalEvents.on(HudEvents.HIDE_DAILY_TASKS, this.#fadeOut, this);
    this.listenToPauses();
  }

  override updateVisibility(): void {
    super.updateVisibility();
    if (this.#tasks.every(({ isComplete }) => isComplete)) return;
    // The button has faded out if the previous day's rewards were collected.
    this.node.opacity = 255;
    if (!this.#isLocked) return;
    this.#isLocked = false;
    this.setPaused(false);
  }

  override updateProgress(force: boolean, done: () => void): void {
    const tasks = this.#tasks;
    if (tasks.length === 0) {
      done();
      return;
    }
    const completed = tasks.filter(({ isComplete }) => isComplete).length;
    const rewarded = tasks.filter(({ isRewarded }) => isRewarded).length;
    const isAllDone = completed === tasks.length;
    showRaw(this.progressLabel, `${completed}/${tasks.length}`);
    this.#showAccent(completed > rewarded || isAllDone);
    this.moveBar(completed / tasks.length, force, done);
    if (!isAllDone) return;
    // It would stand still from now on.
    if (this.timerNode) this.timerNode.active = false;
    // In this order, as `setPaused` does nothing once the button is locked.
    this.setPaused(true);
    this.#isLocked = true;
  }

  /** If tasks are unfinished when the day ends, the room or board is asked at once to check what is due. */
  override updateTimer(): void {
    super.updateTimer();
    const left = this.eventGame?.isActive && this.timeLeft(this.eventGame);
    const wasOver = this.#isDayOver;
    this.#isDayOver = typeof left === 'number' && left <= 0;
    if (wasOver || !this.#isDayOver) return;
    globalEvents.emit(GameEvents.ROOM_MANAGER_UPDATE_STATE);
    globalEvents.emit(GameEvents.MERGE_MANAGER_UPDATE_STATE);
  }

  protected override isShown(event: EventGame): boolean {
    const isThere = this.showOnlyIfEventActive ? event.isActive : event.isAvailable;
    return isThere === true && !event.getParam('isRewardsReceived');
  }

  protected override timeLeft({ startedAt, config }: EventGame): number | false {
    const start = timeOf(startedAt);
    if (start === null || !config.maxDuration) return false;
    const day = new Date(start);
    if (day.getHours() < DAY_START_HOUR) day.setDate(day.getDate() - 1);
    return day.setHours(DAY_START_HOUR, 0, 0, 0) + config.maxDuration - Date.now();
  }

  protected override setPaused(isPaused: boolean): void {
    if (!this.#isLocked) super.setPaused(isPaused);
  }

  get #tasks(): readonly DailyTask[] {
    return this.eventGame?.getParam<readonly DailyTask[]>('tasks') ?? [];
  }

  #showAccent(isOn: boolean): void {
    if (this.accentIcon) this.accentIcon.active = isOn;
    this.setAccent(isOn);
    if (isOn === this.#isRocking) return;
    this.#isRocking = isOn;
    this.unschedule(this.#rock);
    if (!isOn) return;
    this.#rock();
    this.schedule(this.#rock, ROCKING_INTERVAL);
  }

  #fadeOut(): void {
    tween(this.node)
      .to(FADE, { opacity: 0 }, { easing: 'backOut' })
      .start()
      .finished.then(() => this.isValid && this.updateVisibility())
      .catch(reportError);
  }
}
