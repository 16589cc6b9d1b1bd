import type { OffersGroup } from './OffersGroup';

export interface MergeOrder {
  type: string;
  /** Item name to count. */
  parts: Readonly<Record<string, number>>;
}

export interface TasksInfo {
  waves: readonly (readonly MergeOrder[])[];
  currentWaveIndex: number;
  /** Types of orders. */
  currentWaveCompletedTasks: ReadonlySet<string>;
}

/** What is known of a merge item when it is to be sold. */
export interface SoldItem {
  level?: number;
  entityType?: string;
  buyCost?: { type: number; amount: number };
}

/** How whoever thinks up offers sees the game. */
export class ShopAdapter {
  getTasksInfo(): TasksInfo {
    throw new Error('Not implemented');
  }
  getMergeItemConfig(_id: number): SoldItem | undefined {
    throw new Error('Not implemented');
  }
  /** In the order of its levels. */
  getMergeItemLine(_id: number): readonly number[] {
    throw new Error('Not implemented');
  }
  getMergeItemResourceType(): number {
    throw new Error('Not implemented');
  }
  getMergeItemId(_name: string): number | undefined {
    throw new Error('Not implemented');
  }
  getMergeItemLineName(_id: number): string | undefined {
    throw new Error('Not implemented');
  }
  /** What the category offers until now. */
  getOffersGroupFromStorage(_name: string): OffersGroup {
    throw new Error('Not implemented');
  }
  preserveLogs(): boolean {
    return false;
  }
}
