import { definePrefab, Layout, Mask, make, node, ScrollView } from '@quorvane/stage';
import { edge, filling } from '#assets/kit/place';
import { CardRowsLayout, ShelvesComponent } from '#assets/kit/shop/ShelvesComponent';
import { TOY_HEIGHT } from '#assets/kit/shop/toyCard';
import { ToyShopItemsContainerComponent } from '#scripts/meta/windows/toy-shop/ToyShopItemsContainerComponent';

/** The cards scroll sideways, up to the edges of the screen, but come to rest clear of the notch. */
export default definePrefab(() => {
  const row = TOY_HEIGHT + 24;
  const cards = node({ name: 'cards', components: [make(CardRowsLayout, { height: row, spacingX: 24 })] });
  const shelves = node({
    name: 'shelves',
    anchorX: 0,
    components: [
      make(Layout, { type: 'row', resize: 'container', paddingLeft: 36, paddingRight: 36 }),
      make(ShelvesComponent, { rowHeight: row }),
    ],
    children: [cards],
  });
  const list = make(ScrollView, { content: shelves, horizontal: true, vertical: false });
  const wall = node({ name: 'wall', components: [list, filling(edge())], children: [shelves] });
  const view = node({ name: 'view', components: [make(Mask), filling()], children: [wall] });
  const toys = make(ToyShopItemsContainerComponent, { _root: cards, _scrollView: list });
  return node({ name: 'items', components: [filling(), toys], children: [view] });
});
