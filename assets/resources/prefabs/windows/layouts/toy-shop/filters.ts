import { definePrefab, make, node } from '@quorvane/stage';
import { ToyShopFiltersGridComponent } from '#scripts/meta/windows/toy-shop/ToyShopFiltersGridComponent';

/** Three tabs side by side. */
export default definePrefab(() => {
  const holders = [-250, 0, 250].map((x, index) => node({ name: `filter${index}`, x }));
  return node({
    name: 'filters',
    components: [make(ToyShopFiltersGridComponent, { _holders: holders })],
    children: holders,
  });
});
