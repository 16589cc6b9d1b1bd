import { definePrefab, make, node } from '@quorvane/stage';
import { at, filling } from '#assets/kit/place';
import { ToyShopWindowLayoutComponent } from '#scripts/meta/windows/toy-shop/ToyShopWindowLayoutComponent';

/** The toys of a group on the wall, and the groups as tabs on the counter. */
export default definePrefab(() => {
  const filters = node({ name: 'filters', components: [at({ bottom: -32, horizontalCenter: 0 })] });
  const items = node({ name: 'items', components: [filling({ top: 18, bottom: 36 })] });
  const shop = make(ToyShopWindowLayoutComponent, {
    _filtersGridHolder: filters,
    _itemsContainerHolder: items,
  });
  return node({ name: 'content', components: [filling(), shop], children: [items, filters] });
});
