import { OffersGroup } from './OffersGroup';
import { ShopAdapter, type SoldItem, type TasksInfo } from './ShopAdapter';

interface MockItem extends SoldItem {
  numberId: number;
  line?: string;
}

interface Options {
  tasksInfo?: TasksInfo;
  /** Keyed by name. */
  itemsConfig?: Readonly<Record<string, MockItem>>;
  /** Names of the items, keyed by line. */
  itemsLines?: Readonly<Record<string, readonly string[]>>;
  storageGroup?: OffersGroup;
}

/** Stands for a game whose state is given by the options. */
export class MockShopAdapter extends ShopAdapter {
  constructor(private readonly options: Options = {}) {
    super();
  }

  override getTasksInfo(): TasksInfo {
    const none = { waves: [], currentWaveIndex: 0, currentWaveCompletedTasks: new Set<string>() };
    return this.options.tasksInfo ?? none;
  }

  override getMergeItemConfig(id: number): MockItem | undefined {
    return Object.values(this.options.itemsConfig ?? {}).find(({ numberId }) => numberId === id);
  }

  override getMergeItemLine(id: number): readonly number[] {
    const names = this.options.itemsLines?.[this.getMergeItemLineName(id) ?? ''] ?? [];
    return names.flatMap((name) => this.getMergeItemId(name) ?? []);
  }

  override getMergeItemResourceType(): number {
    return 1;
  }

  override getMergeItemId(name: string): number | undefined {
    return this.options.itemsConfig?.[name]?.numberId;
  }

  override getMergeItemLineName(id: number): string | undefined {
    return this.getMergeItemConfig(id)?.line;
  }

  override getOffersGroupFromStorage(): OffersGroup {
    return this.options.storageGroup ?? new OffersGroup();
  }
}
