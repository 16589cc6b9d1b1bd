import { definePrefab, Layout, make, node } from '@quorvane/stage';
import { MergeItemDropsLayoutComponent } from '#scripts/meta/windows/shop/components/MergeItemDropsLayoutComponent';

/** What may come out of a chest, in a small row below it. */
export default definePrefab(() => {
  const tiles = node({
    name: 'tiles',
    height: 90,
    scale: 0.6,
    components: [make(Layout, { type: 'row', resize: 'container', spacingX: 4 })],
  });
  return node({
    name: 'drops',
    components: [make(MergeItemDropsLayoutComponent, { _tilesRoot: tiles })],
    children: [tiles],
  });
});
