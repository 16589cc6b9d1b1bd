import {
  Component,
  component,
  globalEvents,
  globals,
  instantiate,
  type Node,
  type Prefab,
  reportError,
  stopTweens,
  tween,
} from '@quorvane/stage';
import { busy } from '#scripts/common/busy';
import { GameEvents } from '#scripts/common/GameEvents';
import { GameFlags } from '#scripts/common/GameFlags';
import { RoomSceneEvents } from '#scripts/common/RoomSceneEvents';
import { runAction } from '#scripts/common/runAction';
import { service } from '#scripts/common/services';
import { config } from '#scripts/configs/config';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { Rewards } from '#scripts/configs/general/Rewards';
import type { RoomRecord } from '#scripts/configs/meta/roomRecord';
import { startTask } from '#scripts/meta/modules/meta-tasks/startTask';
import { isActionTask } from '#scripts/meta/modules/meta-tasks/TaskList';
import { RoomEvents } from '../../meta/RoomEvents';
import type { RoomState } from '../../saved-data/SavedData';
import { userStorage } from '../../saved-data/userStorage';
import { isSet } from '../isGameBusy';
import { baseInterfaceTaskItemMetaComponent } from './baseInterfaceTaskItemMetaComponent';
import { type interfaceTaskItemMetaComponent, RowEvents } from './interfaceTaskItemMetaComponent';
import { type PaidTask, RewardDelivery, type RewardStart } from './RewardDelivery';

/** Seconds. */
const SLIDE_DURATION = 0.17;

interface SlideOptions {
  /** True when left out. */
  animate?: boolean;
  onEnd?(): void;
}

/** The next task of the room, at the bottom of the screen. */
@component('InterfaceTasksMetaComponent', {
  menu: 'Ruzid/Main/Interface/Tasks/InterfaceTasksMetaComponent',
})
export class InterfaceTasksMetaComponent extends Component {
  /** Holds the row. */
  tasksContent: Node | null = null;
  taskItemPrefab: Prefab | null = null;
  starsParticleSystem: Prefab | null = null;
  /** Whether the row is in sight, or on its way there. */
  lastState = false;
  #shownTask: number | null = null;
  #row: baseInterfaceTaskItemMetaComponent | null = null;
  /** Callbacks for the end of a slide, including those of slides that it has replaced. */
  #waiting: (() => void)[] = [];
  readonly #rewards = new RewardDelivery(this, {
    flightSeconds: [0.4, 1],
    jumpSeconds: 1.3,
    paysFirst: false,
  });

  override onLoad(): void {
    globalEvents.on(RoomEvents.UPDATE_TASKS_LIST, this.updateState, this);
    globalEvents.on(RoomSceneEvents.FLY_TASK_REWARDS, this.#flyTaskRewards, this);
    this.updateState({ animate: false });
  }

  override onDestroy(): void {
    this.#rewards.end();
  }

  updateState({ animate = true, onEnd }: SlideOptions = {}): void {
    const taskId = this.#room.tasksComplete ? null : this.#findOpenTask();
    const isBusy = isSet(GameFlags.CONTROL_PANEL_SHOWING) || isSet(GameFlags.MINI_SHOP_SHOWING);
    if (taskId === null) {
      this.show({ state: false, animate, onEnd });
      return;
    }
    if (taskId !== this.#shownTask) {
      this.#shownTask = taskId;
      const change = (): void => {
        // Another task may be next by now.
        if (taskId === this.#shownTask) this.#buildRow(taskId);
        this.show({ state: true, animate, onEnd });
      };
      this.show({ state: false, animate, onEnd: change });
      return;
    }
    this.#row?.updateState();
    if (!this.lastState) this.show({ state: true, animate, onEnd });
    else if (isBusy) this.show({ state: false, animate, onEnd });
    else onEnd?.();
  }

  show({ state, animate = true, onEnd }: SlideOptions & { state: boolean }): void {
    const { tasksContent: content } = this;
    if (!content || (state && !this.canInteractWithTaskItem())) {
      onEnd?.();
      return;
    }
    this.lastState = state;
    const y = state ? 0 : -content.height;
    stopTweens(content);
    if (onEnd) this.#waiting.push(onEnd);
    if (!animate || content.y === y) {
      content.y = y;
      this.#endSlide();
      return;
    }
    tween(content)
      .to(SLIDE_DURATION, { y }, { easing: state ? 'sineInOut' : 'quartOut' })
      .call(() => this.#endSlide())
      .start();
  }

  canInteractWithTaskItem(): boolean {
    const busy = [
      GameFlags.UPDATING_ROOM_STATE,
      GameFlags.CONTROL_PANEL_SHOWING,
      GameFlags.MINI_SHOP_SHOWING,
    ];
    return !busy.some(isSet);
  }

  get #room(): RoomState {
    return globals.currentRoom ?? userStorage.getCurrentRoom();
  }

  get #roomConfig(): RoomRecord {
    return config.meta.roomsConfig[this.#room.configId];
  }

  #endSlide(): void {
    const waiting = this.#waiting;
    this.#waiting = [];
    for (const onEnd of waiting) onEnd();
  }

  #findOpenTask(): number | null {
    const { tasks = {} } = this.#room;
    const isOpen = (id: number): boolean => {
      const entry = tasks[id];
      return entry !== undefined && !(entry.completed && entry.rewarded);
    };
    return Object.keys(this.#roomConfig.tasks).map(Number).find(isOpen) ?? null;
  }

  #buildRow(taskId: number): void {
    const { tasksContent: content, taskItemPrefab: prefab } = this;
    const state = this.#room.tasks?.[taskId];
    if (!content || !prefab || !state) return;
    const { configId: roomId, tasks } = this.#roomConfig;
    const node = instantiate(prefab);
    const row = node.getComponent(baseInterfaceTaskItemMetaComponent);
    const request = { type: Rewards.RoomTask, roomId, taskId };
    row?.setData(state, { ...tasks[taskId], taskId, rewards: [...service('RewardManager').get(request)] });
    this.#row = row;
    node.on(RowEvents.EXECUTE, this.#execute, this);
    this.#offerInfo(node, taskId);
    content.destroyAllChildren();
    content.addChild(node);
  }

  /** In the room of an event, adds the button that lists the rewards of all its tasks. */
  #offerInfo(node: Node, taskId: number): void {
    const { relatedEventName, tasks: rewardsList } = this.#roomConfig;
    if (!relatedEventName) return;
    if (this.#row?.infoButton) this.#row.infoButton.active = true;
    node.on(
      RowEvents.INFO,
      () => {
        const window = service('EventGameManager').getEventByName(relatedEventName)?.config.rewardsListWindow;
        void runAction(ACTIONS.SHOW_REWARDS_LIST_WINDOW, { window, rewardsList, currentStage: taskId });
      },
      this,
    );
  }

  /** Ignores further taps once the row is leaving. */
  #execute(row: interfaceTaskItemMetaComponent): void {
    if (!this.lastState || !this.canInteractWithTaskItem()) return;
    // The task is done, and the row only stays until its reward is paid.
    if (this.#room.tasks?.[this.#shownTask ?? 0]?.completed) return;
    const { taskCostResource: resource, taskCost: price } = row;
    if (price && !userStorage.haveResource(resource, price)) {
      void runAction(ACTIONS.SHOW_NO_RESOURCE_WINDOW, { resource, price });
      return;
    }
    this.#start(row).catch(reportError);
  }

  async #start({ taskConfig: task }: interfaceTaskItemMetaComponent): Promise<void> {
    // The room's checks wait from the tap on: at their end, they unblock touches and bring the row back.
    const hasSucceeded = await busy.during(GameFlags.TASK_IN_EXECUTION, async () => {
      await new Promise<void>((onEnd) => this.show({ state: false, onEnd }));
      return task !== null && startTask(task.taskId, task);
    });
    // After a success, the room's checks or the closing control panel bring the row back.
    if (!hasSucceeded && this.isValid) this.updateState();
    // By itself, the room only checks a moment later, and the player could touch it before that.
    else if (task && isActionTask(task)) globalEvents.emit(GameEvents.ROOM_MANAGER_UPDATE_STATE);
  }

  /** In rooms without this panel, the tasks button pays. */
  #flyTaskRewards(task?: PaidTask | null, start?: RewardStart, notePaid?: () => void): void {
    if (!this.node.activeInHierarchy) return;
    const { needFlyToCenterAnimationForTasks: toCenter } = this.#roomConfig;
    this.#rewards.deliver(task ?? {}, start ?? {}, { trail: this.starsParticleSystem, toCenter }, notePaid);
  }
}
