import { definePrefab, Layout, Mask, make, node, ScrollView } from '@quorvane/stage';
import { ToyShopItemsContainerComponent } from '#scripts/meta/windows/toy-shop/ToyShopItemsContainerComponent';
import { filling } from '../../../../../kit/place';

/** The cards run sideways. */
export default definePrefab(() => {
  const cards = node({
    name: 'cards',
    anchorX: 0,
    components: [
      make(Layout, {
        type: 'row',
        resize: 'container',
        spacingX: 24,
        paddingLeft: 30,
        paddingRight: 30,
      }),
    ],
  });
  const list = make(ScrollView, { content: cards, horizontal: true, vertical: false });
  const view = node({ name: 'view', components: [make(Mask), list, filling()], children: [cards] });
  const toys = make(ToyShopItemsContainerComponent, { _root: cards, _scrollView: list });
  return node({ name: 'items', components: [filling(), toys], children: [view] });
});
