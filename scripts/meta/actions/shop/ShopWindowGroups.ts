import type { ShopWindowLayoutComponent } from '../../windows/shop/components/ShopWindowLayoutComponent';
import type { ShopWindowContentProvider } from '../../windows/shop/content/ShopWindowContentProvider';

export interface ShopWindowGroupsOptions {
  contentProvider: ShopWindowContentProvider;
  /** So many groups are shown at once; the others wait behind a button. */
  minShownGroups?: number;
  /** These are always shown. */
  prioritizedGroups?: readonly string[];
  scrollToGroup?: string;
}

/** The groups of offers in an open window, which follow what becomes of the shop. */
export class ShopWindowGroups {
  private layout: ShopWindowLayoutComponent | null = null;
  private all: readonly string[] = [];
  private inApps: readonly string[] = [];
  private ads: readonly string[] = [];
  /** They are drawn once. */
  private legacy: readonly string[] = [];
  private updatesEnabled = true;

  constructor(
    private readonly options: ShopWindowGroupsOptions,
    /** The last offer is gone. */
    private readonly onEmpty: () => void,
  ) {}

  fill(layout: ShopWindowLayoutComponent | null): void {
    const { contentProvider, prioritizedGroups = [], minShownGroups, scrollToGroup } = this.options;
    const content = contentProvider.getContent();
    const groups = Object.entries(content.offerGroups);
    const idsWhere = (test: (group: (typeof groups)[number][1]) => boolean): string[] =>
      groups.filter(([, group]) => test(group)).map(([id]) => id);
    this.layout = layout;
    this.all = groups.map(([id]) => id);
    this.inApps = idsWhere(({ isInAppGroup }) => isInAppGroup);
    this.ads = idsWhere(({ isAdvertisingGroup }) => isAdvertisingGroup);
    this.legacy = idsWhere(({ containsLegacyCards }) => containsLegacyCards);
    const shownGroups = this.all.filter((id) => prioritizedGroups.includes(id));
    const others = this.all.filter((id) => !prioritizedGroups.includes(id));
    const missing = Math.max(0, (minShownGroups || 2) - shownGroups.length);
    shownGroups.push(...others.splice(0, missing));
    layout?.setContent({ ...content, shownGroups, hiddenGroups: others, scrollToGroup });
  }

  /** Groups without offers go. */
  update(groupIds: readonly string[], force = false): void {
    const { layout } = this;
    if (!this.updatesEnabled || !layout?.isValid) return;
    for (const id of groupIds) {
      if (this.legacy.includes(id)) continue;
      layout.updateGroup(id, this.options.contentProvider.getOfferGroupContent(id), force);
    }
    if (layout.getGroupIds().length === 0) this.onEmpty();
  }

  updateAll(): void {
    this.update(this.all);
  }

  /** After a purchase: what is left in the purse decides which prices can be paid. */
  updateOthers(groupId: string): void {
    this.update(this.all.filter((id) => id !== groupId && !this.isBuyingIn(id)));
  }

  updateInApps(): void {
    this.update(this.inApps, true);
  }

  /** An ad that is being watched for an offer must not lose its card. */
  updateAds(): void {
    if (!this.ads.some((id) => this.isBuyingIn(id))) this.update(this.ads);
  }

  /** The shop itself has changed. */
  renewAll(): void {
    if (!this.updatesEnabled || !this.layout?.isValid) return;
    this.options.contentProvider.resetContext();
    this.update(this.all, true);
  }

  /** For the rest of the window's life. */
  stopUpdates(): void {
    this.updatesEnabled = false;
  }

  follows(groupId: string): boolean {
    return this.layout?.isValid === true && !this.legacy.includes(groupId);
  }

  private isBuyingIn(groupId: string): boolean {
    const offers = this.layout?.getGroup(groupId)?.getOffers() ?? [];
    return offers.some((card) => card.getContent()?.buying);
  }
}
