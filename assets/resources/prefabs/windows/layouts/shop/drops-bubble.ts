import { Button, definePrefab, Layout, make, node } from '@quorvane/stage';
import { localText } from '#assets/kit/localText';
import { callOnTap } from '#assets/kit/merge/callOnTap';
import { sheet } from '#assets/kit/pictures';
import { FitGroupComponent } from '#assets/kit/shop/FitGroupComponent';
import type { TextKey } from '#assets/locales/TextKey';
import { MergeItemDropsLayoutComponent } from '#scripts/meta/windows/shop/components/MergeItemDropsLayoutComponent';

const WIDTH = 620;

/** Everything that may come out of an item. A tap closes it. */
export default definePrefab(() => {
  const words = (name: string, key: TextKey | '', y: number, fontSize: number) =>
    localText('body', {
      name,
      key,
      y,
      width: WIDTH - 60,
      height: 50,
      label: { fontSize, overflow: 'shrink', wrap: false },
    });
  const title = words('title', 'canContainItems', 118, 38);
  const count = words('count', '', -122, 32);
  const tiles = node({
    name: 'tiles',
    height: 150,
    components: [
      // Negative, because the tiles are shown smaller, but the layout counts their full size.
      make(Layout, { type: 'row', resize: 'container', spacingX: -50 }),
      make(FitGroupComponent, { maxScale: 1 }),
    ],
  });
  const row = node({ name: 'row', width: WIDTH, height: 150, children: [tiles] });
  const drops = make(MergeItemDropsLayoutComponent, { _tilesRoot: tiles, _countLabel: count.label });
  const bubble = node({
    name: 'bubble',
    width: WIDTH,
    height: 340,
    active: false,
    // Its button adds it to the window, where it has to lie over everything else.
    zIndex: 10,
    components: [sheet('panels/cream'), make(Button), drops],
    children: [title.node, row, count.node],
  });
  callOnTap(bubble, drops, 'hide');
  return bubble;
});
