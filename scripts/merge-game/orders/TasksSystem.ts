import {
  type CompleteTaskRecord,
  type StateKey,
  type TaskCollectionComponent,
  TaskSystem,
  type TaskSystemOptions,
  type World,
} from '@quorvane/tesselix/engine';
import type { SavedMergeItem } from '../../legacy/components/saved-data/SavedData';
import { GroupLimitTaskCollectionComponent } from './GroupLimitTaskCollectionComponent';
import { InventoryPartPlace } from './InventoryPartPlace';
import { RoomsTaskRegistry } from './RoomsTaskRegistry';
import { TaskCollectionManagerComponent } from './TaskCollectionManagerComponent';

export interface CompleteOrderRecord extends CompleteTaskRecord {
  /** What was taken out of the inventory for it. */
  inventoryItems: SavedMergeItem[];
}

/** The orders of the room or event that is played now. Their parts may also lie in the inventory. */
export class TasksSystem extends TaskSystem {
  /** The shown orders are to come from the registry again, since events or rewards have changed. */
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
      // Who has restyled a room a lot needs more than all its orders pay.
      if (collection.isOver && this._isMoneyNeeded()) collection.repeatGroup();
    }
    super._refill(collection);
  }

  private _isMoneyNeeded(): boolean {
    return this._taskRegistry instanceof RoomsTaskRegistry && this._taskRegistry.isMoneyNeeded();
  }
}
