import { Component, component, globalEvents, globals, record } from '@quorvane/stage';
import { FadeToAnimation } from '#scripts/animations/simpleMotions';
import { RoomSceneEvents, SCENERY_UPDATE } from '#scripts/common/RoomSceneEvents';
import { itemGroups } from '#scripts/configs/meta/itemGroups';
import type { baseItemMetaComponent } from '../../meta/items/baseItemMetaComponent';
import type { itemsManagerMetaComponent } from '../../meta/items/itemsManagerMetaComponent';
import { RoomEvents } from '../../meta/RoomEvents';

@record
export class taskNeutralInfo {
  /** This many tasks must be done. */
  requiredTaskId = 0;
  /** This very task must be done, however many others are: the open ones can be done in any order. */
  isExact = false;
  /** The scenery appears instead of disappearing. */
  reversed = false;
  /** Furniture of this group must be in the room. With `default`, none is needed. */
  groupTaskId: number = itemGroups.default;

  constructor(fields: Partial<taskNeutralInfo> = {}) {
    Object.assign(this, fields);
  }
}

interface TaskRequest {
  taskId?: number;
  onEnd?(): void;
}

/** Seconds. */
const FADE = 1;

/** Scenery that appears or disappears, step by step, with the tasks of the room. */
@component('roomNeutralHidderTaskMetaComponent', {
  menu: 'Ruzid/Main/Rooms/roomNeutralHidderTaskMetaComponent',
})
export class roomNeutralHidderTaskMetaComponent extends Component {
  /** If true, `stateActiveOnLoad` also sets whether the node is active. */
  isPlacesBlock = false;
  /** Whether the scenery is visible before the first step. */
  stateActiveOnLoad = false;
  /** The steps. Each counts only if all those before it have been reached. */
  hideIfHasNextGroups: taskNeutralInfo[] = [];
  #itemsManager: itemsManagerMetaComponent | null = null;
  /** The tasks that were carried out here; some are not saved yet. */
  readonly #seenTasks = new Set<number>();

  override onLoad(): void {
    this.node.opacity = this.restingOpacity;
    globalEvents.on(RoomEvents.ITEMS_UPDATED, this.onItems, this);
    globalEvents.on(RoomEvents.BEFORE_UPDATE_ITEMS, this.onItems, this);
    // For parts of furniture on trial: they load after the event above.
    globalEvents.on(RoomEvents.FITTING_START, this.onTrial, this);
    globalEvents.on(SCENERY_UPDATE, this.onTask, this);
    // For tasks without a scene that updates the scenery.
    globalEvents.on(RoomSceneEvents.FLY_TASK_REWARDS, this.onTask, this);
  }

  private get restingOpacity(): number {
    return this.stateActiveOnLoad ? 255 : 0;
  }

  private onItems(itemsManager?: itemsManagerMetaComponent): void {
    if (!this.#itemsManager && itemsManager) {
      this.#itemsManager = itemsManager;
      if (this.isPlacesBlock) this.node.active = this.stateActiveOnLoad;
    }
    if (this.#itemsManager) void this.updateState({});
  }

  private onTrial(item?: baseItemMetaComponent): void {
    this.onItems(item?.itemControl?.itemsManager ?? undefined);
  }

  private onTask(task?: TaskRequest): void {
    if (this.#itemsManager) void this.updateState(task ?? {});
  }

  private async updateState({ taskId, onEnd }: TaskRequest): Promise<void> {
    if (taskId) this.#seenTasks.add(taskId);
    const step = this.findStep();
    const { node } = this;
    if (!step) {
      node.opacity = this.restingOpacity;
      return;
    }
    const opacity = step.reversed ? 255 : 0;
    if (taskId) {
      // A node that isn't shown can't fade, and the caller waits for the end.
      if (step.reversed && !node.active) Object.assign(node, { opacity: 0, active: true });
      if (node.isLive) await new FadeToAnimation({ targetNode: node, duration: FADE, fadeTo: opacity }).run();
      onEnd?.();
    }
    if (!node.isValid) return;
    node.opacity = opacity;
    node.active = step.reversed;
  }

  private findStep(): taskNeutralInfo | undefined {
    const tasks = Object.entries(globals.currentRoom?.tasks ?? {});
    const done = tasks.flatMap(([id, { completed }]) => (completed ? [Number(id)] : []));
    // A task that isn't saved yet counts as if all those before it were done, too.
    const progress = Math.max(done.length, ...this.#seenTasks);
    const isReached = ({ requiredTaskId: id, isExact }: taskNeutralInfo): boolean =>
      isExact ? done.includes(id) || this.#seenTasks.has(id) : id <= progress;
    const steps = this.hideIfHasNextGroups;
    const failing = steps.findIndex((step) => !isReached(step) || !this.hasGroup(step.groupTaskId));
    return failing < 0 ? steps.at(-1) : steps[failing - 1];
  }

  private hasGroup(group: number): boolean {
    if (group === itemGroups.default) return true;
    return Object.values(this.#itemsManager?.placedItems ?? {}).some(({ config }) => config?.group === group);
  }
}
