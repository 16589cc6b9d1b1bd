import { definePrefab, Layout, Mask, make, node, ScrollView } from '@quorvane/stage';
import { edge, filling } from '#assets/kit/place';
import { CARDS_HEIGHT, HEADER_HEIGHT } from '#assets/kit/shop/offerGroup';
import { ShelvesComponent } from '#assets/kit/shop/ShelvesComponent';
import { shopkeeper } from '#assets/kit/shop/shopkeeper';
import { ShopWindowLayoutComponent } from '#scripts/meta/windows/shop/components/ShopWindowLayoutComponent';

/** Groups of offers in a row that scrolls sideways, up to the edges of the screen. The seller comes first. */
export default definePrefab(() => {
  const _shopkeeper = shopkeeper({ bottom: 0 }, 710);
  const groups = node({
    name: 'groups',
    anchorX: 0,
    components: [
      make(Layout, { type: 'row', resize: 'container', spacingX: 44, paddingRight: 36 }),
      make(ShelvesComponent, { headerHeight: HEADER_HEIGHT, rowHeight: CARDS_HEIGHT, _shopkeeper }),
    ],
    children: [_shopkeeper],
  });
  const scroll = make(ScrollView, { content: groups, horizontal: true, vertical: false });
  const list = node({ name: 'list', components: [filling(edge()), scroll], children: [groups] });
  const view = node({ name: 'view', components: [filling(), make(Mask)], children: [list] });
  const layout = make(ShopWindowLayoutComponent, { _groupsRoot: groups, _groupsScrollView: scroll });
  return node({ name: 'shop', components: [filling(), layout], children: [view] });
});
