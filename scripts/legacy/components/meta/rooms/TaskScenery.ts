import { Component, globalEvents, globals, type Node, record, tween } from '@quorvane/stage';
import { ask, blockInput } from '#scripts/common/ask';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import type { RoomRecord } from '#scripts/configs/meta/roomRecord';
import type { TaskActionRequest } from '#scripts/meta/modules/meta-tasks/startTask';
import type { RoomState } from '../../saved-data/SavedData';
import { onScreen } from '../items/AnimatedItem';
import { RoomEvents } from '../RoomEvents';

/** Fixed parts of the room that appear or disappear when a task is done. */
@record
export class taskItemInfo {
  taskItemNodes: Node[] = [];
  requiredTaskId = 0;
  /** The nodes appear instead of disappearing. */
  reversed = false;

  constructor(fields: Partial<taskItemInfo> = {}) {
    Object.assign(this, fields);
  }
}

export interface CleaningRequest extends TaskActionRequest {
  /** The dirt stays for a later task. */
  isFurnitureRemovalOnly?: boolean;
  skipAnimation?: boolean;
}

/** Swaps the fixed parts of the room that tasks change. */
export abstract class TaskScenery extends Component {
  taskFurnitureItems: taskItemInfo[] = [];
  room: RoomState | undefined = undefined;
  roomConfig: RoomRecord | undefined = undefined;
  /** The parts of a task are changing. */
  isCheckingPriorityTaskCompletion = false;
  /**
   * Requests with a callback that came while the parts of another task were changing. Others are dropped, as
   * the room's next checks repeat them.
   */
  private waitingChecks: CleaningRequest[] = [];

  /** Shows all parts as their tasks have left them. Those of the request's task fade in or out. */
  async checkTaskCompletion(request: CleaningRequest = {}): Promise<void> {
    const { taskId, onEnd, isAnimateApproval } = request;
    if (this.isCheckingPriorityTaskCompletion) {
      if (onEnd) this.waitingChecks.push(request);
      return;
    }
    this.isCheckingPriorityTaskCompletion = taskId !== undefined;
    const changes = this.taskFurnitureItems.flatMap((info) => this.showTaskItem(info, request));
    if (taskId !== undefined && !request.skipAnimation) this.playSoundOf(taskId);
    if (changes.length > 0) {
      if (onEnd) blockInput(true);
      await Promise.all(changes);
      if (onEnd) blockInput(false);
    }
    if (isAnimateApproval) await ask(RoomEvents.ANIMATE_APPROVAL, (done) => [done]);
    onEnd?.();
    this.isCheckingPriorityTaskCompletion = false;
    const next = this.waitingChecks.shift();
    if (next) await this.checkTaskCompletion(next);
  }

  /** Passes on the node from which the task's reward flies, or false. */
  getItemByTaskId(taskId?: number, callback?: (node: Node | false) => void): void {
    const info = this.taskFurnitureItems.find(({ requiredTaskId }) => requiredTaskId === taskId);
    callback?.((taskId && info?.taskItemNodes[0]) || false);
  }

  /**
   * Cleaning is heard if it removes parts, other work if it adds some. The sounds fit nothing else: not a bath,
   * nor a bell.
   */
  private playSoundOf(taskId: number): void {
    const isCleaning = this.roomConfig?.tasks[taskId]?.icon === 'cleaning_icon';
    const isHeard = this.taskFurnitureItems.some(
      ({ requiredTaskId, reversed }) => requiredTaskId === taskId && reversed !== isCleaning,
    );
    if (isHeard) globalEvents.emit(InterfaceEvents.PLAY_SOUND, isCleaning ? 'broomClean' : 'placeFurniture');
  }

  /** Shows or hides the parts of one task. Returns the changes that take time. */
  private showTaskItem(info: taskItemInfo, request: CleaningRequest): Promise<void>[] {
    const { taskItemNodes, requiredTaskId, reversed } = info;
    const isNow = request.taskId === requiredTaskId;
    const isDone =
      this.room?.tasks?.[requiredTaskId]?.completed || isNow || Boolean(this.room?.tasksComplete);
    const isShown = isDone === reversed;
    if (!isNow || request.skipAnimation) {
      for (const node of taskItemNodes) node.active = isShown;
      return [];
    }
    return taskItemNodes.map(async (node) => {
      if (reversed) {
        node.opacity = 0;
        node.active = true;
        // Not live: part of something that isn't there.
        if (node.isLive) spawnEffect(node);
      }
      await tween(node)
        .to(1, { opacity: reversed ? 255 : 0 })
        .start().finished;
      node.active = isShown;
    });
  }
}

export function spawnEffect(node: Node): void {
  const scale = globals.roomScale ?? 1;
  const effect = { name: 'furnitureSpawn', type: 'play', zIndex: 1, scaleX: scale, scaleY: scale };
  globalEvents.emit(RoomEvents.PLAY_PARTICLE, { ...effect, pos: onScreen(node.position) });
}
