import { definePrefab, Layout, make, type Node, node, ScrollView } from '@quorvane/stage';
import { MergeItemLineWindowLayoutComponent } from '#scripts/meta/windows/merge-item-line/MergeItemLineWindowLayoutComponent';
import { localText } from '../../../../../kit/localText';
import { sheet } from '../../../../../kit/pictures';
import { filling } from '../../../../../kit/place';
import { scrollArea } from '../../../../../kit/windows/scrollArea';

const LINE = { width: 916, height: 680 };
const SIDE = { width: 470, height: 330 };
/** Twenty fit, the longest line: nobody has to look for the step that he came for. */
const CARD = { width: 152, gap: 24, rowGap: 10, columns: 5 };
const TITLE = 76;

const grid = (name: string, width: number, side: number, gap: number, rowGap = gap): Node =>
  node({
    name,
    width,
    components: [
      make(Layout, {
        type: 'grid',
        resize: 'container',
        spacingX: gap,
        spacingY: rowGap,
        paddingLeft: side,
        paddingRight: side,
        paddingTop: 12,
        paddingBottom: 14,
      }),
    ],
  });

/** Items of other lines under a heading; they run when there are many. */
function section(name: string, key: string): { node: Node; items: Node } {
  const title = localText('body', {
    name: 'title',
    key,
    y: SIDE.height / 2 - TITLE / 2 - 8,
    width: SIDE.width - 60,
    height: TITLE,
    label: { fontSize: 42, overflow: 'shrink', wrap: false },
  });
  const items = grid('items', SIDE.width - 40, 20, 12);
  const area = { width: SIDE.width - 40, height: SIDE.height - TITLE - 36, y: -TITLE / 2 };
  const list = scrollArea({ name: 'list', ...area }, items);
  const root = node({
    name,
    ...SIDE,
    active: false,
    components: [sheet('panels/cream')],
    children: [title.node, list],
  });
  return { node: root, items };
}

/** The line on the left; on the right who drops it, and what the item itself makes. */
export default definePrefab(() => {
  const used = CARD.columns * CARD.width + (CARD.columns - 1) * CARD.gap;
  const cards = grid('cards', LINE.width, (LINE.width - used) / 2, CARD.gap, CARD.rowGap);
  const line = scrollArea({ name: 'line', ...LINE }, cards);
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
    components: [make(Layout, { type: 'row', resize: 'container', spacingX: 24 })],
    children: [line, right],
  });
  return node({ name: 'content', components: [filling(), layout], children: [row] });
});
