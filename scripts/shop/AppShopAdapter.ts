import { service } from '#scripts/common/services';
import { config } from '#scripts/configs/config';
import { mergeHelper } from '#scripts/legacy/components/services/mergeHelper';
import { Offer, type OfferRecord } from './Offer';
import { OffersGroup } from './OffersGroup';
import { type MergeOrder, ShopAdapter, type SoldItem, type TasksInfo } from './ShopAdapter';

interface Options {
  mergeGameManager: {
    getCurrentGameConfig(): object;
    getCurrentGameTasksKey(): string;
  };
}

type StoredCategories = Readonly<
  Record<string, { offers?: Readonly<Record<string, { offer?: Partial<OfferRecord> }>> } | undefined>
>;

/** Gives the shop the state of the real game. */
export class AppShopAdapter extends ShopAdapter {
  constructor(private readonly options: Options) {
    super();
  }

  override getTasksInfo(): TasksInfo {
    const { mergeGameManager } = this.options;
    const key = mergeGameManager.getCurrentGameTasksKey();
    const { tasks } = mergeGameManager.getCurrentGameConfig() as {
      tasks?: Readonly<Record<string, readonly (readonly MergeOrder[])[]>>;
    };
    const stored = service('userStorage').getMergeTasks().collections?.[key];
    return {
      waves: tasks?.[key] ?? [],
      currentWaveIndex: stored?.group ?? 0,
      currentWaveCompletedTasks: new Set(stored?.completed),
    };
  }

  override getMergeItemConfig(id: number): SoldItem | undefined {
    return mergeHelper.getMergeItemConfig(id);
  }

  override getMergeItemLine(id: number): readonly number[] {
    return mergeHelper.getMergeItemLine(id) || [];
  }

  override getMergeItemResourceType(): number {
    return config.general.resources.mergeItem;
  }

  override getMergeItemId(name: string): number | undefined {
    const id = config.merge.items[name];
    return typeof id === 'number' ? id : undefined;
  }

  override getMergeItemLineName(id: number): string | undefined {
    return mergeHelper.getMergeItemLineName(id);
  }

  override getOffersGroupFromStorage(name: string): OffersGroup {
    const group = new OffersGroup();
    const stored = service('userStorage').getParam<StoredCategories>('shopState')?.[name]?.offers ?? {};
    for (const [id, { offer }] of Object.entries(stored)) {
      if (offer?.give) group.addOffer(id, new Offer({ take: offer.take ?? {}, give: offer.give }));
    }
    return group;
  }

  override preserveLogs(): boolean {
    return !config.isProduction;
  }
}
