import { DI } from '@quorvane/corebits';
import { test } from 'vitest';
import { MockShopAdapter } from './MockShopAdapter';
import { OffersGroupFactory } from './OffersGroupFactory';
import { OffersGroupsConfig } from './OffersGroupsConfig';

test('x', () => {
  const di = new DI({
    ShopAdapter: DI.instance(MockShopAdapter),
    F: DI.instance(OffersGroupFactory, { shopAdapter: DI.cfg('ShopAdapter'), groups: OffersGroupsConfig }),
  });
  const f = di.create<OffersGroupFactory>('F');
  console.log(
    JSON.stringify(f.create('flashSale').toShopState()),
    JSON.stringify(f.create('newYearFlashSale').toShopState()),
    JSON.stringify(f.create('boosters').toShopState()),
  );
});
