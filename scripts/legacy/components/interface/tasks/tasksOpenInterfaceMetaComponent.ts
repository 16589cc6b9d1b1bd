import {
  Component,
  component,
  ease,
  type GlobalListener,
  globalEvents,
  type Node,
  type Prefab,
  type ProgressBar,
  reportError,
  run,
  type Sprite,
  scaleTo,
  sequence,
} from '@quorvane/stage';
import { GameEvents } from '#scripts/common/GameEvents';
import { GameFlags } from '#scripts/common/GameFlags';
import { HudEvents } from '#scripts/common/HudEvents';
import { type LocalisedLabel, showRaw } from '#scripts/common/LocalisedLabel';
import { RoomSceneEvents } from '#scripts/common/RoomSceneEvents';
import { runAction } from '#scripts/common/runAction';
import { service } from '#scripts/common/services';
import { config } from '#scripts/configs/config';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { WINDOWS } from '#scripts/configs/constants/WindowConstants';
import { RoomEvents } from '../../meta/RoomEvents';
import type { RoomState } from '../../saved-data/SavedData';
import { userStorage } from '../../saved-data/userStorage';
import { metaHelper } from '../../services/metaHelper';
import { BarMotion } from '../BarMotion';
import { isSet, isStoryChecking } from '../isGameBusy';
import { playSound } from '../playSound';
import { flyStar } from './flyStar';
import { noteNewTasks } from './newTasks';
import { nextRoomIcon } from './nextRoomIcon';
import { type PaidTask, RewardDelivery, type RewardStart } from './RewardDelivery';
import { TasksOpenInterfaceStyle } from './TasksOpenInterfaceStyle';

/** Seconds before the bar moves, so that the player first sees what has changed in the room. */
const BAR_DELAY = 0.4;

const BUSY_FLAGS = [
  GameFlags.AWAIT_RECEIVED_TASKS_AWARD,
  GameFlags.UPDATING_ROOM_STATE,
  GameFlags.PLACING_ITEM,
  GameFlags.CONTROL_PANEL_SHOWING,
  // The button is back before the room has checked who talks about the work.
  GameFlags.TASK_IN_EXECUTION,
  // It is also back before furniture is paid for, and the list would offer the same task again.
  GameFlags.MINI_SHOP_SHOWING,
];

/** How much of the room is done, from 0 to 1 in whole hundredths. */
function doneShare({ tasks = {} }: RoomState): number {
  const all = Object.values(tasks);
  const done = all.filter(({ completed }) => completed).length;
  return all.length === 0 ? 0 : Math.round((100 * done) / all.length) / 100;
}

/** The button that shows how much of the room is done and opens the list of its tasks. */
@component('tasksOpenInterfaceMetaComponent', { menu: 'Ruzid/Main/Windows/TasksList/TasksOpenIcon' })
export class tasksOpenInterfaceMetaComponent extends Component {
  /** Its parent swells for a moment when the percentage changes. */
  icon: Node | null = null;
  countLabel: LocalisedLabel | null = null;
  progressBar: ProgressBar | null = null;
  button: Node | null = null;
  /** What flying rewards leave behind. */
  starsParticleSystem: Prefab | null = null;
  /** Share of the bar by which it moves in each frame. */
  progressSpeedForward = 0.02;
  progressSpeedBackward = 0.02;
  /** The character who waits in the next room, shown instead of the progress. */
  characterIcon: Sprite | null = null;
  /** Hidden while the character is shown. */
  defaultIcon: Node | null = null;
  defaultStyle: TasksOpenInterfaceStyle = new TasksOpenInterfaceStyle();
  roomStyles: TasksOpenInterfaceStyle[] = [];
  #room!: RoomState;
  #initScale = 1;
  /** The room's furniture stands. Before that, the button shows no progress. */
  #isReady = false;
  #shownText = '';
  readonly #motion = new BarMotion();
  readonly #rewards = new RewardDelivery(this, {
    flightSeconds: [0.25, 0.7],
    jumpSeconds: 0.85,
    paysFirst: true,
  });
  readonly #follow = (): void => this.#moveBar();

  override onLoad(): void {
    this.#room = userStorage.getCurrentRoom();
    this.#initScale = this.button?.scale ?? 1;
    this.#chooseStyle();
    const listeners: [event: string, handler: (...args: never[]) => unknown][] = [
      [RoomEvents.ITEMS_UPDATED, this.#onFurniture],
      [GameEvents.ROOM_MANAGER_UPDATE_STATE, this.updateState],
      [RoomSceneEvents.TUTORIAL_UPDATED, this.updateState],
      [RoomSceneEvents.TASKS_LIST_UPDATE, this.updateState],
      [RoomSceneEvents.CHECK_NEW_TASKS, this.#checkNewTasks],
      [RoomSceneEvents.FLY_TASK_REWARDS, this.#flyTaskRewards],
      [RoomEvents.OPEN_NEW_ROOM_ICON, this.setOpenNewRoomTaskIcon],
      [HudEvents.FLY_STAR, this.#flyStar],
      [HudEvents.WIGGLE_TASKS_BUTTON, this.wiggleIcon],
      [HudEvents.TASKS_BUTTON_CONTEXT, this.#introduce],
    ] satisfies GlobalListener[];
    for (const [event, handler] of listeners) globalEvents.on(event, handler, this);
  }

  override onDestroy(): void {
    this.#rewards.end();
  }

  override update(): void {
    const { progressBar: bar, progressSpeedForward: forward, progressSpeedBackward: backward } = this;
    if (bar) this.#motion.step(bar, { forward, backward });
  }

  updateState(): void {
    if (!this.#isReady) return;
    this.unschedule(this.#follow);
    this.scheduleOnce(this.#follow, BAR_DELAY);
  }

  /** The button calls it by name. */
  async onClick(): Promise<void> {
    const windowsHelper = service('WindowsHelper');
    if (windowsHelper.isWindowInChain(WINDOWS.META_TASKS) || BUSY_FLAGS.some(isSet) || isStoryChecking())
      return;
    playSound('buttonClick');
    globalEvents.emit(RoomEvents.HIDE_CHARACTERS, true);
    if (isSet('controlPanelOpen')) globalEvents.emit(RoomEvents.SHOW_PANEL, false, false);
    await runAction(ACTIONS.SHOW_META_TASKS_WINDOW);
    // A window that was refused never brings the characters back.
    if (!windowsHelper.isWindowInChain(WINDOWS.META_TASKS))
      globalEvents.emit(RoomEvents.HIDE_CHARACTERS, false);
  }

  wiggleIcon(): void {
    metaHelper.wiggleIcon(this.button, { initScale: this.#initScale });
  }

  /** Shows the character in the next room, if the player can go there; with false, the progress again. */
  setOpenNewRoomTaskIcon(isShown = true): void {
    const icon = isShown ? nextRoomIcon(this.#room.configId) : '';
    if (icon === null) return;
    const { characterIcon, progressBar, countLabel, defaultIcon } = this;
    if (characterIcon) {
      if (icon) characterIcon.spriteFrame = metaHelper.getMetaTaskIconView(icon);
      characterIcon.node.active = isShown;
    }
    for (const node of [defaultIcon, progressBar?.node, countLabel?.node]) if (node) node.active = !isShown;
  }

  /** The furniture stands, or the player has changed it. */
  #onFurniture(): void {
    if (this.#isReady) {
      this.updateState();
      return;
    }
    this.#isReady = true;
    const share = doneShare(this.#room);
    if (this.progressBar) this.progressBar.progress = share;
    this.#showShare(share);
  }

  #moveBar(): void {
    const share = doneShare(this.#room);
    const arrive = (): void => {
      if (this.#showShare(share) && !this.#room.tasksAwardReceived) this.#cheer();
    };
    if (this.progressBar) this.#motion.moveTo(this.progressBar, share, arrive);
    else arrive();
  }

  /** Shows the share. Returns whether the text has changed. */
  #showShare(share: number): boolean {
    const text = `${Math.round(100 * share)}%`;
    const isNew = text !== this.#shownText;
    this.#shownText = text;
    showRaw(this.countLabel, text);
    return isNew;
  }

  #cheer(): void {
    const holder = this.icon?.parent;
    const jump = sequence(ease(scaleTo(0.2, 1.15), 'sineOut'), ease(scaleTo(0.1, 1), 'sineIn'));
    if (holder) void run(holder, jump);
  }

  #chooseStyle(): void {
    const roomStyle = this.roomStyles.find(({ room }) => room === this.#room.configId);
    for (const part of ['background', 'mainIcon'] as const) {
      const defaultPart = this.defaultStyle[part];
      const special = roomStyle?.[part];
      if (special) special.active = true;
      if (defaultPart) defaultPart.active = !special;
    }
  }

  #checkNewTasks({ cb }: { cb?: (hasNew: boolean) => void } = {}): void {
    cb?.(noteNewTasks(this.#room, config.meta.roomsConfig[this.#room.configId]));
  }

  /** In rooms without this button, the panel with the next task pays. */
  #flyTaskRewards(task?: PaidTask | null, start?: RewardStart, notePaid?: () => void): void {
    if (!this.node.activeInHierarchy) return;
    this.#rewards.deliver(task ?? {}, start ?? {}, { trail: this.starsParticleSystem }, notePaid);
  }

  #flyStar(from: Node, completion?: () => void): void {
    flyStar(this, from).then(completion, reportError);
  }

  #introduce(callback: (button: this) => void): void {
    callback(this);
  }
}
