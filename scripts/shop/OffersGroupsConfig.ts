// What the offers of the shop's changing categories may sell. In the lists, "design-tool 1-3" stands for the
// items "design-tool-1" to "design-tool-3".

import { DI } from '@quorvane/corebits';
import { OffersGroupCreator } from './OffersGroup';
import { always, forOrders, fromList } from './offerRecipes';

const group = (offers: Readonly<Record<string, readonly [maxPurchaseCount: number, creator: object]>>) =>
  DI.instance(
    OffersGroupCreator,
    Object.entries(offers).map(([id, [maxPurchaseCount, creator]]) => ({
      id,
      creator,
      slot: { maxPurchaseCount },
    })),
  );

const lowLevels = { levels: [1, 3], includeBaseItem: true, searchInCompletedTasks: true } as const;

/** Categories whose offers are put together anew at each refresh. */
export const OffersGroupsConfig = {
  flashSale: group({
    flashoffer1: [
      5,
      forOrders(
        lowLevels,
        'design-tool 1-3, design-food 1-3, garden-tool 1-3, plant-flower 1-3, tree-apple 1-3, garden-statue 1-3, cleaning-tool 1-3, cleaning-detergent 1-3',
      ),
    ],
    flashoffer2: [
      2,
      fromList('plant-box 1-3, plant-tree 1-3, shop-crane 1-3, cabinet-sewing 1-3, pinata 1-3'),
    ],
    flashoffer3: [
      2,
      forOrders(
        { levels: [4, 5] },
        'design-tool 4-5, design-food 4-6, garden-tool 4-5, plant-flower 4-5, tree-apple 4-5, garden-statue 4-5, cleaning-tool 4-5, cleaning-detergent 4-5',
      ),
    ],
    flashoffer4: [
      2,
      forOrders(
        { levels: [4, 5], notSameLineAsInOffer: 'flashoffer3' },
        'shop-furniture 4-5, shop-storage 4-5, crane-plumbing 4-5, repair-lighting 4-5, repair-tool 4-5, cabinet-transport 4-5, sewing-curtains 4-5, pinata-candy 4-5, toilet-paper 4-5',
      ),
    ],
    flashoffer5: [
      5,
      forOrders(
        lowLevels,
        'shop-furniture 1-3, shop-storage 1-3, crane-plumbing 1-3, repair-lighting 1-3, repair-tool 1-3, cabinet-transport 1-3, sewing-curtains 1-3, pinata-candy 1-3, toilet-paper 1-3',
      ),
    ],
    flashoffer6: [
      1,
      fromList('design-box 1-3, garden-box 1-3, cleaning-box 1-3, shop-box 1-3, repair-box 1-3, cabinet 1-3'),
    ],
    flashoffer7: [
      1,
      fromList(
        'design-web-box, garden-web-box, cleaning-web-box, repair-web-box, cabinet-web-box, shop-web-box',
      ),
    ],
    flashoffer8: [1, fromList('designer-pack, tools-pack, shopping-pack')],
  }),
  newYearFlashSale: group({
    newyearflashoffer1: [
      6,
      forOrders(lowLevels, 'ny-dough 1-3, ny-cookies 1-3, ny-cocoa 1-3, ny-decor 1-3, ny-light 1-3'),
    ],
    newyearflashoffer2: [
      6,
      forOrders(
        lowLevels,
        'ny-socks 1-3, ny-lollipop 1-3, ny-clothes 1-3, ny-sleigh 1-3, ny-postcards 1-3, ny-snowglobe 1-3',
      ),
    ],
    newyearflashoffer3: [
      4,
      forOrders(
        { levels: [4, 6] },
        'ny-dough 4-5, ny-cookies 4, ny-cocoa 4-6, ny-decor 4-6, ny-lollipop 4-5',
      ),
    ],
    newyearflashoffer4: [
      4,
      forOrders(
        { levels: [4, 6], notSameLineAsInOffer: 'newyearflashoffer3' },
        'ny-lollipop 6, ny-clothes 4-5, ny-sleigh 4, ny-postcards 4-6, ny-snowglobe 4, ny-light 4-6',
      ),
    ],
    newyearflashoffer5: [2, forOrders({ levels: [7, 10], includeBaseItem: true }, 'ny-decor 7-9')],
    newyearflashoffer6: [
      2,
      forOrders({ levels: [7, 10], includeBaseItem: true }, 'ny-decor 10, ny-lollipop 7, ny-light 7'),
    ],
  }),
  boosters: group({
    boosteroffer1: [1, always('booster-scissors-4')],
    boosteroffer2: [1, always('booster-mirror-4')],
    boosteroffer3: [1, always('booster-alarm-4')],
    boosteroffer4: [1, always('booster-scissors-6, booster-mirror-6, booster-alarm-6')],
  }),
};
