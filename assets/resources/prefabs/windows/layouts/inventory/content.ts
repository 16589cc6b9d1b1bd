import { definePrefab, make, node, ScrollView } from '@quorvane/stage';
import { localText } from '#assets/kit/localText';
import { filling } from '#assets/kit/place';
import { BagRowsComponent } from '#assets/kit/windows/BagRowsComponent';
import { ShortListComponent } from '#assets/kit/windows/ShortListComponent';
import { scrollArea } from '#assets/kit/windows/scrollArea';
import { InventoryWindowLayoutComponent } from '#scripts/meta/windows/inventory/InventoryWindowLayoutComponent';

const AREA = { width: 1400, height: 700 };

/** The slots in rows. */
export default definePrefab(() => {
  const cards = node({
    name: 'cards',
    width: AREA.width,
    components: [make(BagRowsComponent, { _width: AREA.width, _height: AREA.height })],
  });
  const list = scrollArea({ name: 'slots', ...AREA, y: -20 }, cards);
  list.attach(make(ShortListComponent, { rows: cards }));
  const words = localText('body', {
    name: 'empty',
    key: 'bagEmpty',
    y: -374,
    width: 1200,
    height: 60,
    active: false,
    label: { fontSize: 46, overflow: 'shrink', wrap: false },
  });
  const layout = make(InventoryWindowLayoutComponent, {
    _root: cards,
    _scrollView: list.getComponent(ScrollView),
    _emptyWords: words.node,
  });
  return node({ name: 'content', components: [filling(), layout], children: [list, words.node] });
});
