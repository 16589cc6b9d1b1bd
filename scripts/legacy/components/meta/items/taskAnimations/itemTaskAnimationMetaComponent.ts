import { Component, component, globalEvents, globals, type Node, record, tween } from '@quorvane/stage';
import { blockInput } from '#scripts/common/ask';
import { ActionTasks, RoomEvents } from '../../RoomEvents';
import { onScreen } from '../AnimatedItem';
import { itemViewMetaComponent } from '../itemViewMetaComponent';

@record
export class taskPartInfo {
  taskPartNodes: Node[] = [];
  requiredTaskId = 0;
  /** The nodes disappear when the task is done, instead of appearing. */
  reversed = false;

  constructor(fields: Partial<taskPartInfo> = {}) {
    Object.assign(this, fields);
  }
}

export interface TaskAnimationOptions {
  /** The task that is being carried out. Its parts fade in or out; all others change at once. */
  taskId?: number;
  /** The characters cheer when the parts have changed. */
  isAnimateApproval?: boolean;
  skipAnimation?: boolean;
  onEnd?: () => void;
}

/** Furniture with parts that appear or disappear when a task is done. */
@component('itemTaskAnimationMetaComponent', { menu: 'Ruzid/Main/Items/ItemTaskAnimationComponent' })
export class itemTaskAnimationMetaComponent extends Component {
  taskParts: taskPartInfo[] = [];
  /** Has the `itemViewMetaComponent`, from which the position for the particles comes. */
  viewNode: Node | null = null;

  override onLoad(): void {
    globalEvents.on(ActionTasks.COMPOSITE_ITEMS, this.updateState, this);
    globalEvents.on(ActionTasks.ANIMATION_ITEM, this.getTargetNode, this);
    void this.updateState();
  }

  async updateState(options: TaskAnimationOptions = {}): Promise<void> {
    const { onEnd, isAnimateApproval } = options;
    if (this.taskParts.length > 0) {
      // Without `onEnd`, a refresh must not unblock touches that another caller has blocked.
      if (onEnd) blockInput(true);
      const changes = this.taskParts.flatMap((part) => this.showPart(part, options));
      if (changes.length > 0) await Promise.all(changes);
      if (onEnd) blockInput(false);
      if (isAnimateApproval) globalEvents.emit(RoomEvents.ANIMATE_APPROVAL);
    }
    onEnd?.();
  }

  isTaskComplete({ taskId }: TaskAnimationOptions, { requiredTaskId }: taskPartInfo): boolean {
    const room = globals.currentRoom;
    return (
      room?.tasks?.[requiredTaskId]?.completed === true ||
      taskId === requiredTaskId ||
      Boolean(room?.tasksComplete)
    );
  }

  animateParticle(): void {
    const position = this.viewNode?.getComponent(itemViewMetaComponent)?.itemComponent?.data?.position;
    if (!this.viewNode || !position) return;
    const { scaleX, scaleY } = this.viewNode;
    const effect = { name: 'furnitureSpawn', type: 'play', zIndex: 1, scaleX, scaleY };
    globalEvents.emit(RoomEvents.PLAY_PARTICLE, { ...effect, pos: onScreen(position) });
  }

  /** Gives its node to the sender of `ANIMATION_ITEM`. */
  getTargetNode(callback?: (node: Node) => void): void {
    callback?.(this.node);
  }

  /** Shows or hides a part. Returns the changes that take time. */
  private showPart(part: taskPartInfo, options: TaskAnimationOptions): Promise<void>[] {
    const { taskPartNodes, requiredTaskId, reversed } = part;
    const isShown = this.isTaskComplete(options, part) !== reversed;
    if (options.taskId !== requiredTaskId || options.skipAnimation) {
      for (const node of taskPartNodes) node.active = isShown;
      return [];
    }
    return taskPartNodes.map(async (node) => {
      node.active = true;
      node.opacity = reversed ? 255 : 0;
      await tween(node)
        .to(0.5, { opacity: reversed ? 0 : 255 })
        .start().finished;
      node.active = isShown;
      this.animateParticle();
    });
  }
}
