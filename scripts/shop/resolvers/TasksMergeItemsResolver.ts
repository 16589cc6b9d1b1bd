import type { ShopAdapter } from '../ShopAdapter';
import { isWorth, type WorthOptions } from './itemFilters';
import { MergeItemsResolver } from './MergeItemsResolver';

interface Options extends WorthOptions {
  shopAdapter: Pick<ShopAdapter, 'getTasksInfo' | 'getMergeItemConfig' | 'getMergeItemId'>;
  /** Such as "base" or "generator". */
  itemTypes?: readonly string[];
  /** How many waves of orders after the present one count. */
  searchInNextWavesLimit?: number;
  /** Whether orders that are filled count as well. */
  searchInCompletedTasks?: boolean;
}

/** What the player's orders ask for. */
export class TasksMergeItemsResolver extends MergeItemsResolver {
  constructor(private readonly options: Options) {
    super();
  }

  override getItems(): readonly number[] {
    const { shopAdapter, itemTypes = ['base'] } = this.options;
    const { searchInNextWavesLimit = 1, searchInCompletedTasks = false } = this.options;
    const { waves, currentWaveIndex, currentWaveCompletedTasks } = shopAdapter.getTasksInfo();
    const [current = [], ...next] = waves.slice(
      currentWaveIndex,
      currentWaveIndex + searchInNextWavesLimit + 1,
    );
    const open = current.filter(({ type }) => searchInCompletedTasks || !currentWaveCompletedTasks.has(type));
    const names = [...open, ...next.flat()].flatMap(({ parts }) => Object.keys(parts));
    const isFit = isWorth(this.options);
    const ids = names.flatMap((name) => {
      const id = shopAdapter.getMergeItemId(name);
      const item = id === undefined ? undefined : shopAdapter.getMergeItemConfig(id);
      return id !== undefined && isFit(item) && itemTypes.includes(item.entityType ?? '') ? id : [];
    });
    return [...new Set(ids)];
  }
}
