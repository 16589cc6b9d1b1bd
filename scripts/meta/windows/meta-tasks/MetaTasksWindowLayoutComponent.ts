import { type LayoutOptions, WindowLayoutComponent } from '@quorvane/playrig';
import { Button, component, type Node, reportError, type ScrollView } from '@quorvane/stage';
import { TasksProgressBarAnimation } from '#scripts/animations/roomTasks';
import { DelayedSequenceAnimation } from '#scripts/animations/sequences';
import { FadeInAnimation } from '#scripts/animations/simpleMotions';
import { type LocalisedLabel, showRaw } from '#scripts/common/LocalisedLabel';
import type { ShownReward } from '#scripts/common/rewards/AnimatedReward';
import { service } from '#scripts/common/services';
import { rooms } from '#scripts/configs/meta/rooms';
import { textKeys } from '#scripts/configs/textKeys';
import { languageHelper } from '#scripts/legacy/components/language/languageHelper';
import { setShown } from '../../components/helpers/setShown';
import { type MetaTaskComponent, MetaTaskComponentAnimation } from './MetaTaskComponent';
import type { MetaTaskRow, MetaTasksContent, TasksProgress } from './MetaTasksContent';
import type { RoomOwnerComponent } from './RoomOwnerComponent';

export interface MetaTasksOptions extends LayoutOptions {
  /** The layout that shows one reward. */
  resource?: LayoutOptions;
  roomImage?: LayoutOptions;
  task?: LayoutOptions;
  /** Used for a task that is alone in the list. */
  onlyTask?: LayoutOptions;
  /** Used when there are more tasks than can be seen at once. */
  oneOfMany?: LayoutOptions;
}

type RowState = ReturnType<MetaTaskComponent['getState']>;

/** Pixels of the bar when it is empty, and when it is full. */
const BAR_WIDTH = { empty: 10, full: 502 };
const FULL_PROGRESS: TasksProgress = { start: 1, startPercent: 100, end: 1, endPercent: 100 };
/** Milliseconds from one row to the next. */
const ROW_DELAY = 50;
const VISIBLE_ROWS = 3;

const DOOR_ICON = 'transition_icon';

const iconOf = (name: string) => service('metaHelper').getMetaTaskIconView(name);
const nameOf = (roomId: number) => languageHelper.get(textKeys.roomTitle(roomId));
const widthOf = (share: number): number => BAR_WIDTH.empty + (BAR_WIDTH.full - BAR_WIDTH.empty) * share;

/** The decoration tasks of a room, or the way into the next one. */
@component('MetaTasksWindowLayoutComponent', { menu: 'Windows/MetaTasks/MetaTasksWindowLayoutComponent' })
export class MetaTasksWindowLayoutComponent extends WindowLayoutComponent {
  /** The button in place of the tasks was pressed. It is there even if there is no room to open. */
  static readonly EVENT_OPEN_NEW_ROOM = Symbol('MetaTasksWindowLayoutComponent.EVENT_OPEN_NEW_ROOM');

  _tasksRoot: Node | null = null;
  _tasksScrollView: ScrollView | null = null;
  _tasksContainer: Node | null = null;
  /** The picture of the next room, or of this one. */
  _newRoomImageRoot: Node | null = null;
  _roomName: LocalisedLabel | null = null;
  _roomOwner: RoomOwnerComponent | null = null;
  /** Stands in place of the tasks: words about what comes next, and a button. */
  _newRoomView: Node | null = null;
  _progressBar: Node | null = null;
  _progressLabel: LocalisedLabel | null = null;
  /** The prize for half of the tasks. `_prize2` is for all of them. */
  _prize1: Node | null = null;
  _prize2: Node | null = null;
  _prize1RewardsRoot: Node | null = null;
  _prize2RewardsRoot: Node | null = null;
  /** Shown when the room of an event is finished. */
  _eventComplete: Node | null = null;
  _goToNewRoomLabel: LocalisedLabel | null = null;
  _unavailableRoomBlock: Node | null = null;
  _playNewRoomButtonLabel: LocalisedLabel | null = null;
  /** The buttons of completed tasks fall off their rows into this node. */
  _content: Node | null = null;
  #progress = FULL_PROGRESS;
  readonly #rows: MetaTaskComponent[] = [];

  override setContent(content: MetaTasksContent): void {
    this.#progress = content.progress ?? FULL_PROGRESS;
    if (this._progressBar) this._progressBar.width = widthOf(this.#progress.start);
    showRaw(this._progressLabel, `${this.#progress.startPercent}%`);
    this.#showPrizes(content);
    this.#showRoom(content);
    if (content.nextRoomId !== null) this.#showNextRoom(content.roomConfig.configId, content.nextRoomId);
    else if (content.unfinishedRoomId !== undefined) this.#showUnfinishedRoom(content.unfinishedRoomId);
    else if (content.showComingSoon) this.#showComingSoon(content);
    else this.#addRows(content.tasks ?? []);
  }

  /** Shows what has changed since the player last looked. The rows take taps when that is over. */
  showTasks(): void {
    this.#playChanges().catch(reportError);
  }

  handleOpenNewRoomClick(): void {
    const { EVENT_OPEN_NEW_ROOM } = MetaTasksWindowLayoutComponent;
    this.tellWindow(EVENT_OPEN_NEW_ROOM);
  }

  #showPrizes({ prizes = { first: true, second: true }, roomConfig }: MetaTasksContent): void {
    const { percent50, allTasks } = roomConfig.tasksReward ?? {};
    if (prizes.first && percent50) this.#showPrize(this._prize1, this._prize1RewardsRoot, percent50);
    // Rooms of events have no prizes, but show this box, too. There it ignores taps.
    if (this._prize2) this._prize2.active = prizes.second;
    if (prizes.second && allTasks) this.#showPrize(this._prize2, this._prize2RewardsRoot, allTasks);
  }

  #showPrize(prize: Node | null, root: Node | null, rewards: readonly ShownReward[]): void {
    const { resource } = this.getOptions() as MetaTasksOptions;
    const button = prize?.getComponent(Button);
    if (prize) prize.active = true;
    if (button) button.interactable = true;
    if (root && resource) for (const reward of rewards) this._instantiateLayout(root, resource, { reward });
  }

  /** Shows the room in question, with its owner. */
  #showRoom(content: MetaTasksContent): void {
    const { unfinishedRoomId, roomConfig, tasks = [] } = content;
    const nextRoomId = content.nextRoomId ?? unfinishedRoomId;
    const roomId = nextRoomId ?? roomConfig.configId;
    this._roomName?.setString(textKeys.roomTitle(roomId));
    this.#showOwner(roomId, tasks, nextRoomId === undefined ? null : DOOR_ICON);
    const { roomImage } = this.getOptions() as MetaTasksOptions;
    const root = this._newRoomImageRoot;
    if (!roomImage || !root) return;
    const image = this._instantiateLayout(root, roomImage, { roomId });
    if (root.width > 0) image.node.setSize(root.width, root.height);
  }

  /**
   * The owner is glad of the first task that the player can pay for, or else wishes for the first one of all.
   * If no task is left, he is glad, too, and thinks of `sign`.
   */
  #showOwner(roomId: number, tasks: readonly MetaTaskRow[], sign: string | null): void {
    const open = tasks.filter(({ initialState }) => initialState.active && !initialState.animateComplete);
    const wantedTask = open.find(({ showAccent }) => showAccent) ?? open[0];
    const mood = wantedTask && !wantedTask.showAccent ? 'wishing' : 'glad';
    // The last task's own picture is the character who leads on, often the owner himself, so a door is shown
    // instead.
    const icon =
      wantedTask?.taskConfig.name === 'openNewRoomTask' ? DOOR_ICON : (wantedTask?.taskConfig.icon ?? sign);
    const thought = { icon: icon === null ? null : iconOf(icon), thing: wantedTask?.thing };
    this._roomOwner?.show(roomId, mood, thought).catch(reportError);
  }

  /** Leads on to the next room, whose picture `#showRoom` adds. The full bar still belongs to this one. */
  #showNextRoom(finished: number, next: number): void {
    this._goToNewRoomLabel?.setString('goToNewRoom', [nameOf(finished), nameOf(next)]);
    setShown(true, this._newRoomView);
  }

  #showUnfinishedRoom(roomId: number): void {
    this._goToNewRoomLabel?.setString('roomUnfinished', [nameOf(roomId)]);
    setShown(true, this._newRoomView);
  }

  #showComingSoon({ isEventComingSoon: isEvent, roomConfig }: MetaTasksContent): void {
    setShown(true, isEvent ? this._eventComplete : this._unavailableRoomBlock);
    // In the courtyard, the text is a character's line about what stands there.
    const isCourtyard = roomConfig.configId === rooms.christmasCourtyard;
    const textKey = isCourtyard ? 'dialog_ny_complete_1' : 'roomComplete';
    this._goToNewRoomLabel?.setString(isEvent ? textKey : 'roomComingSoon');
    this._playNewRoomButtonLabel?.setString('okay');
    setShown(true, this._newRoomView);
  }

  #addRows(rows: NonNullable<MetaTasksContent['tasks']>): void {
    const remaining = rows.filter(
      ({ initialState: { active, needDisappearAnim } }) => active && !needDisappearAnim,
    );
    const rowLayout = this.#rowLayoutFor(remaining.length);
    if (!rowLayout || !this._tasksRoot) return;
    for (const { taskConfig, ...row } of rows) {
      // Most tasks of a room are done or come later, and their rows would never be seen.
      if (!Object.values(row.initialState).includes(true)) continue;
      const content = { ...row, icon: iconOf(taskConfig.icon), windowContent: this._content };
      this.#rows.push(this._instantiateLayout<MetaTaskComponent>(this._tasksRoot, rowLayout, content));
    }
  }

  #rowLayoutFor(count: number): LayoutOptions | undefined {
    const { task, onlyTask = task, oneOfMany = task } = this.getOptions() as MetaTasksOptions;
    if (count === 1) return onlyTask;
    return count > VISIBLE_ROWS ? oneOfMany : task;
  }

  async #playChanges(): Promise<void> {
    const { Completion, Collapse, Spawn } = MetaTaskComponentAnimation;
    try {
      this._tasksScrollView?.scrollToTop();
      await new FadeInAnimation({ targetNode: this._tasksContainer, duration: 0.3 }).run();
      this.#fillBar();
      await this.#playRows(Completion, ({ animateComplete }) => animateComplete);
      await this.#playRows(Collapse, ({ needDisappearAnim }) => needDisappearAnim);
      await this.#playRows(Spawn, ({ needAppearAnim }) => needAppearAnim);
    } finally {
      for (const row of this.#rows) if (row.isValid) row.afterAnimations();
    }
  }

  #fillBar(): void {
    const { startPercent, end, endPercent } = this.#progress;
    const bar = this._progressBar;
    if (!bar || startPercent === endPercent) return;
    const growth = new TasksProgressBarAnimation({
      targetNode: bar,
      label: this._progressLabel,
      startWidth: bar.width,
      startPercent,
      endWidth: widthOf(end),
      endPercent,
    });
    growth.run().catch(reportError);
  }

  #playRows(type: MetaTaskComponentAnimation, isMeant: (state: RowState) => boolean): Promise<void> {
    const rows = this.#rows.filter((row) => isMeant(row.getState()));
    const animations = rows.map((row) => row.createAnimation(type));
    return new DelayedSequenceAnimation(animations, ROW_DELAY).run();
  }
}
