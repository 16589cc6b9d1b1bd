import { definePrefab, make, node, Widget } from '@quorvane/stage';
import { ToyShopWindowLayoutComponent } from '#scripts/meta/windows/toy-shop/ToyShopWindowLayoutComponent';
import { purse } from '../../../../../kit/hud/counter';
import { at, filling } from '../../../../../kit/place';

/** Tabs along the upper edge, and the toys of the open one. */
export default definePrefab(() => {
  const filters = node({ name: 'filters', components: [at({ top: 14, horizontalCenter: 0 })] });
  const items = node({
    name: 'items',
    components: [filling({ left: -40, right: -40, top: 96, bottom: -30 })],
  });
  const shop = make(ToyShopWindowLayoutComponent, {
    _filtersGridHolder: filters,
    _itemsContainerHolder: items,
  });
  // There is no frame on whose corner it could stand.
  const money = purse('crystal');
  Object.assign(money.getComponent(Widget)!, { left: -10, top: -40 });
  return node({
    name: 'content',
    components: [filling(), shop],
    children: [items, filters, money],
  });
});
