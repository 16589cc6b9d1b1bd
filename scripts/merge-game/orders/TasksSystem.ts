import {
  type CompleteTaskRecord,
  type StateKey,
  type TaskCollectionComponent,
  TaskSystem,
  type TaskSystemOptions,
  type World,
} from '@quorvane/tesselix/engine';
import type { SavedMergeItem } from '#scripts/legacy/components/saved-data/SavedData';
import { GroupLimitTaskCollectionComponent } from './GroupLimitTaskCollectionComponent';
import { InventoryPartPlace } from './InventoryPartPlace';
import { RoomsTaskRegistry } from './RoomsTaskRegistry';
import { TaskCollectionManagerComponent } from './TaskCollectionManagerComponent';

export interface CompleteOrderRecord extends CompleteTaskRecord {
  /** Items taken out of the inventory for the order. */
  inventoryItems: SavedMergeItem[];
}

/** Handles the orders of the current room or event. Their parts may also be in the inventory. */
export class TasksSystem extends TaskSystem {
  /** A timed event has begun or ended: the shown orders must be fetched from the registry again. */
  static readonly STATE_DO_UPDATE_TASKS: StateKey<null> = Symbol('TaskSystem.STATE_DO_UPDATE_TASKS');
  static override readonly STATE_COMPLETE_TASK: StateKey<CompleteOrderRecord> =
    TaskSystem.STATE_COMPLETE_TASK as StateKey<CompleteOrderRecord>;

  constructor(world: World, options: Omit<TaskSystemOptions, 'places'>) {
    super(world, { ...options, places: [new InventoryPartPlace()] });
  }

  protected override _getCollection(): GroupLimitTaskCollectionComponent | null {
    const manager = this._world.getEnabledComponent(TaskCollectionManagerComponent.KEY);
    return manager?.getCurrentTaskCollection() ?? null;
  }

  protected override _refill(collection: TaskCollectionComponent): void {
    if (collection instanceof GroupLimitTaskCollectionComponent) {
      if (this._world.hasState(TasksSystem.STATE_DO_UPDATE_TASKS)) collection.forgetTasks();
      // A player who has restyled a room many times needs more money than all its orders pay.
      if (collection.isOver && this._isMoneyNeeded()) collection.repeatGroup();
    }
    super._refill(collection);
  }

  private _isMoneyNeeded(): boolean {
    return this._taskRegistry instanceof RoomsTaskRegistry && this._taskRegistry.isMoneyNeeded();
  }
}
