import { Component, component, director, globalEvents, globals, reportError } from '@quorvane/stage';
import { busy } from '#scripts/common/busy';
import { GameEvents } from '#scripts/common/GameEvents';
import { GameFlags } from '#scripts/common/GameFlags';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { RoomSceneEvents } from '#scripts/common/RoomSceneEvents';
import { reportFault } from '#scripts/common/reportFault';
import { runAction } from '#scripts/common/runAction';
import { service } from '#scripts/common/services';
import { firstAnswer } from '#scripts/common/waits';
import { config } from '#scripts/configs/config';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { Interstitial } from '#scripts/configs/constants/AdPlacements';
import type { RoomRecord } from '#scripts/configs/meta/roomRecord';
import { OpenEventRoom } from '#scripts/meta/actions/rooms/OpenEventRoom';
import { relayNotices } from '#scripts/meta/modules/events/relayNotices';
import type { itemsManagerMetaComponent } from '../meta/items/itemsManagerMetaComponent';
import { RoomEvents } from '../meta/RoomEvents';
import type { RoomState } from '../saved-data/SavedData';
import { userStorage } from '../saved-data/userStorage';
import { isStoreLoading } from '../shop/products';
import { offerChecks, type RoomCheck, roomChecks } from './checks/roomChecks';
import { areRewardsFlying, untilLanded } from './checks/windows';
import { findTasksPanel } from './tasksWidgets';

/** Seconds. */
const RETRY_DELAY = 0.15;
const AD_DELAY = 0.2;
const INTERFACE_TIMEOUT = 3;

const BUSY_FLAGS = [
  GameFlags.LOADING_SCENE,
  GameFlags.DIALOG_IS_ACTIVE,
  GameFlags.CHECKING_TUTORIAL,
  GameFlags.AWAIT_RECEIVED_TASKS_AWARD,
  GameFlags.AWAIT_RECEIVED_ROOM_REWARD,
  GameFlags.STARS_FLYING_TO_TASKS_BUTTON,
  GameFlags.REWARDS_FLYING,
  GameFlags.PLACING_ITEM,
  GameFlags.AWAIT_RECEIVED_LEVEL_UP_REWARD,
  GameFlags.MINI_SHOP_SHOWING,
  GameFlags.TASK_IN_EXECUTION,
  GameFlags.WINDOW_IS_OPEN,
  GameFlags.SCENE_IS_LOADING,
];

/** Checks, whenever something may have changed, what is due: rewards, story, windows, events, offers. */
@component('roomManagerMetaComponent', { menu: 'Ruzid/Main/Rooms/roomManagerComponent' })
export class roomManagerMetaComponent extends Component {
  /** The room's part of the player's record itself, not a copy. */
  room!: RoomState;
  roomConfig!: RoomRecord;
  itemsManager: itemsManagerMetaComponent | null = null;
  started = false;
  /** Whether a task has been paid in this round of checks. */
  hasPaidTask = false;
  /** Whether a task has been paid since the last ad. */
  #hasUnhandledCompletedTasks = false;
  #isBlocking = false;
  /** Stops passing on what happens to timed events and scripted scenes, and the reports about it, too. */
  #stopRelaying: (() => void) | null = null;
  /** Bound, so that timers can call and cancel them. */
  readonly #update = (): void => this.updateState();
  readonly #showAd = (): void => this.handleCompletedTasks();

  static getInstance(): roomManagerMetaComponent | null {
    return director.scene?.getComponentInChildren(roomManagerMetaComponent) ?? null;
  }

  override onLoad(): void {
    globals.hideRoomCharacters = false;
    globalEvents.on(GameEvents.RESOURCE, this.#update, this);
    globalEvents.on(GameEvents.ROOM_MANAGER_UPDATE_STATE, this.#update, this);
    globalEvents.on(RoomEvents.ITEMS_UPDATED, this.itemsUpdated, this);
    this.room = globals.currentRoom ?? userStorage.getCurrentRoom();
    this.room.tasks ??= {};
    this.roomConfig = config.meta.roomsConfig[this.room.configId];
    const managers = [service('EventGameManager'), service('TaskGameManager')] as const;
    this.#stopRelaying = relayNotices(this, ...managers);
    globalEvents.emit(RoomSceneEvents.MANAGER_LOADED, this);
  }

  override async start(): Promise<void> {
    // The story's first step, -10, needs an empty screen.
    if ((userStorage.getTutorial() ?? Number.NEGATIVE_INFINITY) > -10) {
      await firstAnswer({
        waiter: this,
        event: InterfaceEvents.SHOW,
        limit: INTERFACE_TIMEOUT,
        question: (onEnd) => [{ withoutAnimation: true, onEnd }],
      });
      // An item still on trial when the game was closed is offered again, and its panel needs the screen.
      if (globals[GameFlags.CONTROL_PANEL_SHOWING] || globals.controlPanelOpen)
        globalEvents.emit(InterfaceEvents.HIDE, { silent: true, withoutAnimation: true });
    }
    this.started = true;
  }

  /** Unblocks touches, even in the middle of the checks. */
  override onDestroy(): void {
    this.#stopRelaying?.();
    this.setBlocked(false);
  }

  canCheck(): boolean {
    const isReady = this.itemsManager && this.roomConfig && this.started && this.isValid;
    // A player on his way to another room would lose the windows that open here.
    return Boolean(isReady) && !OpenEventRoom.isUnderWay && !BUSY_FLAGS.some((flag) => globals[flag]);
  }

  inAppsIsLoading(): boolean {
    return isStoreLoading();
  }

  itemsUpdated(itemsManager?: itemsManagerMetaComponent): void {
    this.itemsManager ??= itemsManager ?? null;
    if (this.itemsManager) this.updateState();
  }

  /** Runs the checks. While the scene is busy, it tries again and again. */
  updateState(): void {
    if (!this.isValid) return;
    this.unschedule(this.#update);
    if (!this.canCheck() || globals[GameFlags.UPDATING_ROOM_STATE]) {
      this.scheduleOnce(this.#update, RETRY_DELAY);
      return;
    }
    this.runChecks().catch(reportError);
  }

  /** Adds each room that can be opened now to the player's record. */
  checkOpenNewRooms({ onEnd }: { onEnd?: () => void } = {}): void {
    const isComplete = (id: number): boolean =>
      Boolean((userStorage.getRoomByConfigId(id) || undefined)?.tasksComplete);
    for (const { configId, available, needCompleteTasksInRoomsToOpen = [] } of Object.values(
      config.meta.roomsConfig,
    )) {
      if (!available || userStorage.getRoomByConfigId(configId)) continue;
      if (needCompleteTasksInRoomsToOpen.every(isComplete)) userStorage.addRoom(configId, {});
    }
    onEnd?.();
  }

  notePaidTask(): void {
    this.hasPaidTask = true;
    this.#hasUnhandledCompletedTasks = true;
  }

  /** Touches are blocked while the checks run, except for the windows that they open. */
  setBlocked(isBlocked: boolean): void {
    if (isBlocked === this.#isBlocking || (isBlocked && !this.isValid)) return;
    this.#isBlocking = isBlocked;
    globalEvents.emit(GameEvents.BLOCK_USER_INPUT, isBlocked);
  }

  private async runChecks(): Promise<void> {
    const isComplete = await busy.during(GameFlags.UPDATING_ROOM_STATE, () => {
      this.hasPaidTask = false;
      this.setBlocked(true);
      globalEvents.emit(RoomEvents.SORT_ITEMS);
      return this.checkAll();
    });
    if (!this.isValid) return;
    this.setBlocked(false);
    globalEvents.emit(RoomSceneEvents.STATE_UPDATED);
    // During the checks, the row with the next task can't appear.
    findTasksPanel()?.updateState();
    if (this.#hasUnhandledCompletedTasks) {
      this.unschedule(this.#showAd);
      this.scheduleOnce(this.#showAd, AD_DELAY);
    }
    if (!isComplete) this.updateState();
  }

  /** Returns false when something came up in between. */
  private async checkAll(): Promise<boolean> {
    if (!(await this.checkInTurn(roomChecks))) return false;
    if (!areRewardsFlying()) return this.checkInTurn(offerChecks);
    // The player can go on meanwhile.
    void untilLanded(this).then(this.#update);
    return true;
  }

  /** A check that fails doesn't stop the others. */
  private async checkInTurn(checks: readonly RoomCheck[]): Promise<boolean> {
    for (const check of checks) {
      if (!this.canCheck()) return false;
      try {
        await check(this);
      } catch (error) {
        reportFault('roomManagerMetaComponent.updateState() -> reject()\n', error);
      }
    }
    return true;
  }

  /** One ad for all tasks since the last one; in a busy scene it waits for the next round. */
  private handleCompletedTasks(): void {
    const blocking = [GameFlags.UPDATING_ROOM_STATE, GameFlags.DIALOG_IS_ACTIVE, GameFlags.WINDOW_IS_OPEN];
    if (areRewardsFlying() || blocking.some((flag) => globals[flag])) return;
    this.#hasUnhandledCompletedTasks = false;
    const placement = { main: Interstitial.MetaTaskCompleted };
    void runAction(ACTIONS.SHOW_INTERSTITIAL_AD, { placement });
  }
}
