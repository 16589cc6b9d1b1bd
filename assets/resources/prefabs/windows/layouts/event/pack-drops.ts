import { definePrefab, Layout, make, node } from '@quorvane/stage';
import { FitGroupComponent } from '#assets/kit/shop/FitGroupComponent';
import { MergeItemDropsLayoutComponent } from '#scripts/meta/windows/shop/components/MergeItemDropsLayoutComponent';

/** Room for two rows of three; more things are shown smaller. */
const AREA = { width: 258, height: 195 };
/** Negative, because the tiles are shown smaller, but the layout counts their full size. */
const SPACING = -50;

/** What may come out of a chest, in small rows below it. */
export default definePrefab(() => {
  const tiles = node({
    name: 'tiles',
    // Three tiles of 150 and the two gaps between them.
    width: 350,
    components: [
      make(Layout, { type: 'grid', resize: 'container', spacingX: SPACING, spacingY: SPACING }),
      make(FitGroupComponent, { maxScale: 1 }),
    ],
  });
  return node({
    name: 'drops',
    ...AREA,
    components: [make(MergeItemDropsLayoutComponent, { _tilesRoot: tiles })],
    children: [tiles],
  });
});
