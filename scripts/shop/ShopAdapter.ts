import type { OffersGroup } from './OffersGroup';

export interface MergeOrder {
  type: string;
  /** Number of items, keyed by item name. */
  parts: Readonly<Record<string, number>>;
}

export interface TasksInfo {
  /** The groups of orders. The next group comes when the current one is done. */
  waves: readonly (readonly MergeOrder[])[];
  currentWaveIndex: number;
  /** Types of orders. */
  currentWaveCompletedTasks: ReadonlySet<string>;
}

/** What the shop knows of a merge item that it may sell. */
export interface SoldItem {
  level?: number;
  entityType?: string;
  buyCost?: { type: number; amount: number };
}

/** The game as seen by the code that creates offers. */
export class ShopAdapter {
  getTasksInfo(): TasksInfo {
    throw new Error('Not implemented');
  }
  getMergeItemConfig(_id: number): SoldItem | undefined {
    throw new Error('Not implemented');
  }
  /** The item's line in the order of the levels, or only the first item if the game hides the rest. */
  getMergeItemLine(_id: number): readonly number[] {
    throw new Error('Not implemented');
  }
  /** Returns the resource type of rewards and offers that give a merge item. */
  getMergeItemResourceType(): number {
    throw new Error('Not implemented');
  }
  getMergeItemId(_name: string): number | undefined {
    throw new Error('Not implemented');
  }
  getMergeItemLineName(_id: number): string | undefined {
    throw new Error('Not implemented');
  }
  /** Returns the current offers of the category. */
  getOffersGroupFromStorage(_name: string): OffersGroup {
    throw new Error('Not implemented');
  }
  /** Whether to log each group of offers that is created. */
  preserveLogs(): boolean {
    return false;
  }
}
