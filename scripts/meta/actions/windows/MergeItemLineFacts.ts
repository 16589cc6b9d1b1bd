import { RewardHelper } from '#scripts/common/RewardHelper';
import { config } from '#scripts/configs/config';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import type { MergeHelper } from '#scripts/legacy/components/services/mergeHelper';
import type { MetaHelper } from '#scripts/legacy/components/services/metaHelper';
import type { LineItem, RelatedItem } from '../../windows/merge-item-line/MergeItemLineContent';
import type { ShopOfferCardContent } from '../../windows/shop/content/ShopWindowContent';

interface Options {
  itemId: number | string;
  mergeHelper: MergeHelper;
  metaHelper: Pick<MetaHelper, 'getMergeItemView'>;
  userStorage: Pick<UserStorage, 'getAwardedOpenedMergeItems' | 'isOpenedMergeItem'>;
}

/** What there is to know about a merge item and its line. */
export class MergeItemLineFacts {
  /** Item numbers, the simplest item first. Some lines only ever show that one. */
  readonly line: readonly number[];
  readonly lineName: string;
  /** The item that the window is about. */
  private readonly itemName: string;
  /** The names of what produces items of the line, grouped by the producers' own lines. */
  private readonly generatorsByLine: Readonly<Record<string, readonly string[]>>;

  constructor(private readonly options: Options) {
    const { itemId, mergeHelper } = options;
    this.itemName = mergeHelper.getMergeItemName(itemId);
    this.line = mergeHelper.getMergeItemLine(itemId) || [];
    this.lineName = mergeHelper.getMergeItemLineName(itemId) ?? '';
    this.generatorsByLine = mergeHelper.getMergeItemsGenerators(itemId);
  }

  /** Everything that produces items of the line, opened chests too. */
  get generators(): string[] {
    return Object.values(this.generatorsByLine).flat();
  }

  listItems(offerFor: (id: number) => ShopOfferCardContent | undefined): LineItem[] {
    const { mergeHelper, metaHelper, userStorage } = this.options;
    const awarded = userStorage.getAwardedOpenedMergeItems();
    const rewards = mergeHelper.getRewardsForOpenedMergeItems(this.lineName, null, awarded);
    return this.line.map((itemId, index) => {
      const isSubject = config.merge.items[itemId] === this.itemName;
      return {
        itemId,
        image: metaHelper.getMergeItemView(itemId),
        position: index + 1,
        isOpened: userStorage.isOpenedMergeItem(itemId),
        isLast: index === this.line.length - 1,
        showImageIfNoOpened: isSubject,
        rewards: rewards[itemId] ? RewardHelper.fromFlat(rewards[itemId]) : [],
        offer: offerFor(itemId),
        showSelection: isSubject,
      };
    });
  }

  /** What the item itself produces of other lines, as it is or once it is opened. */
  listGenerated(): RelatedItem[] {
    const { mergeHelper } = this.options;
    const opened = mergeHelper.getMergeItemAfterChanging(this.itemName);
    const definition =
      (opened && mergeHelper.getMergeItemConfig(opened)) || mergeHelper.getMergeItemConfig(this.itemName);
    return Object.keys(definition?.generator?.entities ?? {})
      .filter((name) => mergeHelper.getMergeItemLineName(name) !== this.lineName)
      .map((name) => this.toRelatedItem(name));
  }

  /** Returns one generator for each line that drops this one. Chests are listed as closed. */
  listGenerators(): RelatedItem[] {
    const closed = this.options.mergeHelper.removeOpenedChestsFromItemsList({ ...this.generatorsByLine });
    return Object.values(closed).map(([first]) => this.toRelatedItem(first));
  }

  private toRelatedItem(name: string): RelatedItem {
    return { itemId: name, image: this.options.metaHelper.getMergeItemView(name) };
  }
}
