import {
  type ComponentKey,
  ComponentKeys,
  type Goal,
  GoalCollectorComponent,
  type GoalRecord,
  GridComponent,
  type SavedGrid,
  SizeComponent,
} from '@quorvane/tesselix/engine';

/** The toys that a level asks for, with how many have been found. */
export class SerializableGoalCollectorComponent extends GoalCollectorComponent {
  static override readonly KEY: ComponentKey<SerializableGoalCollectorComponent> = ComponentKeys.goals;

  resetGoals(): void {
    this.goals.length = 0;
  }

  override serialize(): GoalRecord[] {
    return this.goals.map(({ entityTypes, total, count }: Goal) => ({
      options: { entityTypes, total, count },
    }));
  }
}

/** A toy over several cells is saved once, with the cell from which it is placed again. */
export class SerializableSizeGridComponent extends GridComponent {
  static override readonly KEY: ComponentKey<SerializableSizeGridComponent> = ComponentKeys.tiles;

  override serialize(): SavedGrid {
    const { rows, cols } = this.grid;
    const cells: SavedGrid['cells'] = [];
    this.grid.forEachEntities((entity, cell) => {
      const size = entity.getEnabledComponent(SizeComponent.KEY);
      if (size && size.head !== cell) return;
      const { row, col, state } = cell;
      cells.push({ row, col, state, entity: entity.serialize() });
    });
    return { rows, cols, cells };
  }
}
