import { director } from '@quorvane/stage';
import type { shopManagerComponent } from '#scripts/legacy/components/shop/shopManagerComponent';

/** Not every scene has one. */
export const findShop = (): shopManagerComponent | null =>
  director.scene?.getComponentInChildren<shopManagerComponent>('shopManagerComponent') ?? null;
