import type { OffersGroup } from './OffersGroup';
import type { OffersGroupCreator } from './OffersGroupCreator';
import type { ShopAdapter } from './ShopAdapter';

interface Options {
  shopAdapter: Pick<ShopAdapter, 'getOffersGroupFromStorage' | 'preserveLogs'>;
  groups: Readonly<Record<string, OffersGroupCreator>>;
}

/** Puts the offers of a category together, by its name. */
export class OffersGroupFactory {
  constructor(private readonly options: Options) {}

  /** Thin: only which offers there are. */
  create(name: string, thin = false): OffersGroup {
    const { shopAdapter, groups } = this.options;
    const creator = Object.hasOwn(groups, name) ? groups[name] : undefined;
    if (!creator) throw new Error(`Unknown offers group: '${name}'`);
    const group = creator.create(shopAdapter.getOffersGroupFromStorage(name), thin);
    if (!thin && shopAdapter.preserveLogs()) console.log(`[SHOP] Create group: ${name}`, group.toShopState());
    return group;
  }
}

declare module '#scripts/common/services' {
  interface Services {
    OffersGroupFactory: OffersGroupFactory;
  }
}
