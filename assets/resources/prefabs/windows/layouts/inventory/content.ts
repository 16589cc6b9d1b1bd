import { definePrefab, Layout, make, node, ScrollView } from '@quorvane/stage';
import { InventoryWindowLayoutComponent } from '#scripts/meta/windows/inventory/InventoryWindowLayoutComponent';
import { filling } from '../../../../../kit/place';
import { ShortListComponent } from '../../../../../kit/windows/ShortListComponent';
import { scrollArea } from '../../../../../kit/windows/scrollArea';

const AREA = { width: 1400, height: 680 };
const COLUMNS = 6;
const CARD = 206;
const GAP = 22;

/** The slots in rows. */
export default definePrefab(() => {
  const side = (AREA.width - COLUMNS * CARD - (COLUMNS - 1) * GAP) / 2;
  const cards = node({
    name: 'cards',
    width: AREA.width,
    components: [
      make(Layout, {
        type: 'grid',
        resize: 'container',
        spacingX: GAP,
        spacingY: GAP,
        paddingLeft: side,
        paddingRight: side,
        paddingTop: 10,
        paddingBottom: 20,
      }),
    ],
  });
  const list = scrollArea({ name: 'slots', ...AREA }, cards);
  list.attach(make(ShortListComponent, { rows: cards }));
  const layout = make(InventoryWindowLayoutComponent, {
    _root: cards,
    _scrollView: list.getComponent(ScrollView),
  });
  return node({ name: 'content', components: [filling(), layout], children: [list] });
});
