import { director } from '@quorvane/stage';
import type { shopManagerComponent } from '#scripts/legacy/components/shop/shopManagerComponent';

/** Returns null in a scene without a shop. */
export const findShop = (): shopManagerComponent | null =>
  director.scene?.getComponentInChildren<shopManagerComponent>('shopManagerComponent') ?? null;
