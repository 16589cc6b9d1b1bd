import type { ShopWindowLayoutComponent } from '../../windows/shop/components/ShopWindowLayoutComponent';
import type { ShopWindowContentProvider } from '../../windows/shop/content/ShopWindowContentProvider';

export interface ShopWindowGroupsOptions {
  contentProvider: ShopWindowContentProvider;
  /** At least so many groups are shown at first, by default 2; the others wait behind a button. */
  minShownGroups?: number;
  /** These are always shown, even if there are more of them. */
  prioritizedGroups?: readonly string[];
  scrollToGroup?: string;
}

/** Keeps the groups of offers in an open window up to date with the shop. */
export class ShopWindowGroups {
  private layout: ShopWindowLayoutComponent | null = null;
  private all: readonly string[] = [];
  /** Groups that sell for real money. */
  private inApps: readonly string[] = [];
  /** Groups with offers for which the player watches ads. */
  private ads: readonly string[] = [];
  /** Groups that are drawn once and not updated. */
  private legacy: readonly string[] = [];
  private updatesEnabled = true;

  constructor(
    private readonly options: ShopWindowGroupsOptions,
    /** Called when the last offer is gone. */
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

  /**
   * Updates the groups and removes those without offers. `force` also draws their headers and goods again,
   * not only prices and buttons.
   */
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

  /** Updates the other groups after a purchase, which changes what the player can afford. */
  updateOthers(groupId: string): void {
    this.update(this.all.filter((id) => id !== groupId && !this.isBuyingIn(id)));
  }

  updateInApps(): void {
    this.update(this.inApps, true);
  }

  /** Does nothing while an ad is being watched for an offer, which must keep its card. */
  updateAds(): void {
    if (!this.ads.some((id) => this.isBuyingIn(id))) this.update(this.ads);
  }

  /** Updates everything after a change of the shop itself. */
  renewAll(): void {
    if (!this.updatesEnabled || !this.layout?.isValid) return;
    this.options.contentProvider.resetContext();
    this.update(this.all, true);
  }

  /** Stops all updates for the rest of the window's life. */
  stopUpdates(): void {
    this.updatesEnabled = false;
  }

  /** Whether purchases in this group change its cards. */
  canUpdate(groupId: string): boolean {
    return this.layout?.isValid === true && !this.legacy.includes(groupId);
  }

  private isBuyingIn(groupId: string): boolean {
    const offers = this.layout?.getGroup(groupId)?.getOffers() ?? [];
    return offers.some((card) => card.getContent()?.buying);
  }
}
