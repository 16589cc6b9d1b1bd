import { definePrefab, Layout, Mask, make, node, ScrollView } from '@quorvane/stage';
import { ShopWindowLayoutComponent } from '#scripts/meta/windows/shop/components/ShopWindowLayoutComponent';
import { filling } from '../../../../../kit/place';
import { GrowToHeightComponent } from '../../../../../kit/shop/GrowToHeightComponent';
import { GROUP_HEIGHT } from '../../../../../kit/shop/offerGroup';

/** Groups of offers in a row that runs to the side. */
export default definePrefab(() => {
  const groups = node({
    name: 'groups',
    anchorX: 0,
    height: GROUP_HEIGHT,
    components: [
      make(Layout, { type: 'row', resize: 'container', spacingX: 44, paddingLeft: 28, paddingRight: 28 }),
      make(GrowToHeightComponent),
    ],
  });
  const view = node({ name: 'view', components: [filling(), make(Mask)], children: [groups] });
  const scroll = make(ScrollView, { content: groups, horizontal: true, vertical: false });
  const list = node({
    name: 'list',
    components: [filling({ left: -28, right: -28 }), scroll],
    children: [view],
  });
  const layout = make(ShopWindowLayoutComponent, { _groupsRoot: groups, _groupsScrollView: scroll });
  return node({ name: 'shop', components: [filling(), layout], children: [list] });
});
