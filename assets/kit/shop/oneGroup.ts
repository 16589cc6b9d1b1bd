import { Layout, make, type Node, node } from '@quorvane/stage';
import { AlignNodeToContentSize } from '#scripts/meta/components/AlignNodeToContentSize';
import { ShopWindowLayoutComponent } from '#scripts/meta/windows/shop/components/ShopWindowLayoutComponent';
import { filling } from '../place';
import { CompanyComponent } from './CompanyComponent';
import { FitGroupComponent } from './FitGroupComponent';
import { shopkeeper } from './shopkeeper';

/** The distance from the content of a wooden window to the end of its paper. */
const PAPER_BELOW = 84;

/** For a window with a single group of offers, which is shown in its middle. */
export function oneGroup(): Node {
  const groups = node({
    name: 'groups',
    components: [
      make(Layout, { type: 'row', resize: 'container' }),
      make(AlignNodeToContentSize, { isAlignWidth: false }),
      make(FitGroupComponent),
    ],
  });
  const layout = make(ShopWindowLayoutComponent, { _groupsRoot: groups });
  return node({ name: 'shop', components: [filling(), layout], children: [groups] });
}

/** The same for a wooden window. If there is only one card, the seller stands beside it. */
export function fewCards(): Node {
  const shop = oneGroup();
  const seller = shopkeeper({ left: 40, bottom: -PAPER_BELOW }, 640);
  // Keeps the seller's place free, beside the card.
  const space = node({ name: 'space', width: 440 });
  for (const part of [seller, space]) part.active = false;
  shop.insertChild(seller, 0);
  const groups = shop.child('groups')!;
  groups.insertChild(space, 0);
  groups.attach(make(CompanyComponent, { _companion: [seller, space] }));
  return shop;
}
