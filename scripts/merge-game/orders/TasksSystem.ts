import {
  type CellRecord,
  type CompleteTaskRecord,
  type CompleteTaskRequest,
  type Entity,
  type PartCounts,
  type StateKey,
  type TaskCollectionComponent,
  TaskSystem,
} from '@quorvane/tesselix/engine';
import { service } from '../../common/services';
import { config } from '../../configs/config';
import type { SavedMergeItem } from '../../legacy/components/saved-data/SavedData';
import { GroupLimitTaskCollectionComponent } from './GroupLimitTaskCollectionComponent';
import { RoomsTaskRegistry } from './RoomsTaskRegistry';
import { TaskCollectionManagerComponent } from './TaskCollectionManagerComponent';

export interface CompleteOrderRecord extends CompleteTaskRecord {
  /** What was taken out of the inventory for it. */
  inventoryItems: SavedMergeItem[];
}

const typeOf = ({ id }: SavedMergeItem): string => String(config.merge.items[id]);

const getInventoryItems = (): SavedMergeItem[] =>
  Object.values(service('userStorage').getMergeItems()).filter(
    ({ place }) => place === config.merge.places.inventory,
  );

/** The orders of the room or event that is played now. Their parts may also lie in the inventory. */
export class TasksSystem extends TaskSystem {
  /** The shown orders are to come from the registry again, since events or rewards have changed. */
  static readonly STATE_DO_UPDATE_TASKS: StateKey<null> = Symbol('TaskSystem.STATE_DO_UPDATE_TASKS');
  static override readonly STATE_COMPLETE_TASK: StateKey<CompleteOrderRecord> =
    TaskSystem.STATE_COMPLETE_TASK as StateKey<CompleteOrderRecord>;

  protected override _getCollection(): GroupLimitTaskCollectionComponent | null {
    const manager = this._world.getEnabledComponent(TaskCollectionManagerComponent.KEY);
    return manager?.getCurrentTaskCollection() ?? null;
  }

  protected override _completeTask(
    collection: TaskCollectionComponent,
    { grid, task }: CompleteTaskRequest,
  ): boolean {
    const missing = new Map(Object.entries(task.parts));
    const parts = this._findParts(grid, missing);
    const inventoryItems = this._findInInventory(missing);
    if (missing.size > 0) {
      // Windows take items out of the inventory without a word to the board. The card is to show it now.
      this._updateCounts(collection);
      return false;
    }
    this._takeAll(parts, inventoryItems);
    collection.completeTask(task);
    this._applyRewards(task);
    const entities = parts.map(({ entity }) => entity);
    this._world.setState(TasksSystem.STATE_COMPLETE_TASK, { task, entities, inventoryItems });
    return true;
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

  protected override _countParts(wanted: ReadonlySet<string>): { counts: PartCounts; entities: Entity[] } {
    const { counts: onBoard, entities } = super._countParts(wanted);
    const counts: Record<string, number> = { ...onBoard };
    for (const type of getInventoryItems().map(typeOf)) {
      if (wanted.has(type)) counts[type] = (counts[type] ?? 0) + 1;
    }
    return { counts, entities };
  }

  /** Strikes what it finds off the parts that the board lacks. */
  private _findInInventory(missing: Map<string, number>): SavedMergeItem[] {
    if (missing.size === 0) return [];
    return getInventoryItems().filter((item) => {
      const type = typeOf(item);
      const amount = missing.get(type);
      if (!amount) return false;
      if (amount > 1) missing.set(type, amount - 1);
      else missing.delete(type);
      return true;
    });
  }

  private _takeAll(parts: readonly CellRecord[], inventoryItems: readonly SavedMergeItem[]): void {
    this._takeParts(parts);
    for (const { uid } of inventoryItems) {
      service('userStorage').deleteMergeItemFromInventory(uid);
      // A record that stayed would come back as an item on the board.
      service('userStorage').deleteMergeItem(uid);
    }
  }
}
