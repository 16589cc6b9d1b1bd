import { definePrefab, Layout, make, type Node, node, ScrollView } from '@quorvane/stage';
import { localText } from '#assets/kit/localText';
import { sheet } from '#assets/kit/pictures';
import { filling } from '#assets/kit/place';
import { RowsComponent } from '#assets/kit/shop/RowsComponent';
import { scrollArea } from '#assets/kit/windows/scrollArea';
import type { TextKey } from '#assets/locales/TextKey';
import { MergeItemLineWindowLayoutComponent } from '#scripts/meta/windows/merge-item-line/MergeItemLineWindowLayoutComponent';

const LINE = { width: 958, height: 680 };
const SIDE = { width: 430, height: 330 };
const TITLE = 76;
/** How far a number reaches above its card. */
const NUMBER = 24;

/** Items of other lines under a heading; they scroll when there are many. */
function section(name: string, key: TextKey): { node: Node; items: Node } {
  const title = localText('body', {
    name: 'title',
    key,
    y: SIDE.height / 2 - TITLE / 2 - 8,
    width: SIDE.width - 60,
    height: TITLE,
    label: { fontSize: 42, overflow: 'shrink', wrap: false },
  });
  const items = node({
    name: 'items',
    components: [make(RowsComponent, { columns: 3, spacing: 12, resizes: true })],
  });
  const rows = node({
    name: 'rows',
    components: [make(Layout, { type: 'column', resize: 'container', paddingTop: 6 })],
    children: [items],
  });
  const area = { width: SIDE.width - 40, height: SIDE.height - TITLE - 36, y: -TITLE / 2 };
  const list = scrollArea({ name: 'list', ...area }, rows);
  const root = node({
    name,
    ...SIDE,
    active: false,
    components: [sheet('panels/cream')],
    children: [title.node, list],
  });
  return { node: root, items };
}

/** The line on the left; on the right the items that drop it, and what the item itself makes. */
export default definePrefab(() => {
  // All steps are visible, as large as possible, so that nobody has to search for one.
  const steps = make(RowsComponent, { fills: true, spacing: 12, maxScale: 1.7 });
  const cards = node({ name: 'cards', components: [steps] });
  // Leaves room for the arrow beside the last card of a row.
  const width = LINE.width - 42;
  // `scrollArea` hangs its content from the upper edge, so the middle is half a height below it.
  const space = node({ width, height: LINE.height - 2 * NUMBER, y: -LINE.height / 2, children: [cards] });
  const list = node({ name: 'list', width, height: LINE.height, children: [space] });
  // Never scrolls, because all steps fit.
  const line = scrollArea({ name: 'line', ...LINE }, list);
  const drops = section('dropsFrom', 'mergeItemLineDropsFrom');
  const made = section('generates', 'mergeItemLineGenerates');
  const right = node({
    name: 'right',
    ...SIDE,
    components: [make(Layout, { type: 'column', resize: 'container', spacingY: 20 })],
    children: [drops.node, made.node],
  });
  const layout = make(MergeItemLineWindowLayoutComponent, {
    _lineScrollView: line.getComponent(ScrollView),
    _lineRoot: cards,
    _rightPart: right,
    _dropsFromContainer: drops.node,
    _dropsFromRoot: drops.items,
    _generateContainer: made.node,
    _generateRoot: made.items,
  });
  const row = node({
    name: 'row',
    ...LINE,
    components: [make(Layout, { type: 'row', resize: 'container', spacingX: 22 })],
    children: [line, right],
  });
  return node({ name: 'content', components: [filling(), layout], children: [row] });
});
