import { Layout, Mask, make, type Node, node, ScrollView, type Widget } from '@quorvane/stage';
import { BattlePassRewardsComponent } from '#scripts/meta/windows/battle-pass/BattlePassRewardsComponent';
import { BattlePassRewardsWindowLayoutComponent } from '#scripts/meta/windows/battle-pass/BattlePassRewardsWindowLayoutComponent';
import { TRACK_MARGIN } from '../bars';
import { localText } from '../localText';
import { picture, sheet } from '../pictures';
import { at, filling } from '../place';
import { SizeOfComponent } from '../SizeOfComponent';
import { ZoomComponent } from './ZoomComponent';

/** The strip with all levels. `heads` is the width of the rows' names, left of it. */
export const STRIP = { height: 664, heads: 300 };
export const LEVEL = { width: 236, height: STRIP.height };
/** One of the two rewards of a level. */
export const CELL = { width: 216, height: 270 };
/** How far the middle of a cell lies above or below that of the strip. */
export const CELL_Y = (STRIP.height - CELL.height) / 2;

const TRACK_HEIGHT = 56;
/** The track ends this far from the end of the strip, behind the safe or the number of the last level. */
const TRACK_END = 60;

/** Levels that scroll sideways, next to the names of both rows. */
export function rewardStrip(): Node {
  const levels = node({
    name: 'levels',
    anchorX: 0,
    height: STRIP.height,
    components: [make(Layout, { type: 'row', resize: 'container' })],
  });
  const track = node({
    name: 'track',
    height: TRACK_HEIGHT,
    components: [sheet('bars/track'), at({ left: 0, right: TRACK_END, verticalCenter: 0 })],
  });
  const reach: Widget = at({ left: TRACK_MARGIN, right: TRACK_END + TRACK_MARGIN, verticalCenter: 0 });
  const reached = node({
    name: 'reached',
    anchorX: 0,
    height: TRACK_HEIGHT - 2 * TRACK_MARGIN,
    components: [sheet('bars/yellow'), reach],
  });
  const mark = node({ name: 'mark' });
  // The layout component counts positions from the strip's left edge.
  const strip = node({
    name: 'strip',
    anchorX: 0,
    height: STRIP.height,
    components: [make(SizeOfComponent, { _source: levels })],
    children: [track, reached, levels, mark],
  });
  const scroll = make(ScrollView, { content: strip, horizontal: true, vertical: false });
  const place = filling({ left: STRIP.heads });
  const list = node({ name: 'list', components: [scroll, place, make(Mask)], children: [strip] });
  const heads = (name: string): Node =>
    node({
      name,
      width: STRIP.heads,
      height: STRIP.height,
      components: [at({ left: 0, verticalCenter: 0 })],
    });
  // At most one of them is filled: `ticket` sells the pass, `pointers` are for its owners.
  const [pointers, ticket] = [heads('pointers'), heads('ticket')];
  const layout = make(BattlePassRewardsWindowLayoutComponent, {
    _scrollLayout: levels,
    _scrollView: scroll,
    _delimiterNode: mark,
    _staticPointersNode: pointers,
    _specialTicketNode: ticket,
    _progressBarWidget: reach,
    _battlePassDependWidgets: [place],
  });
  const zoom = make(ZoomComponent, { _height: STRIP.height });
  const content = node({ name: 'zoom', components: [zoom], children: [list, pointers, ticket] });
  return node({ name: 'rewards', components: [filling(), layout], children: [content] });
}

/** A level of the pass, with a place for each of its rewards. */
export function levelColumn(): Node {
  const [extra, free] = [1, -1].map((side) =>
    node({ name: side > 0 ? 'extra' : 'free', y: side * CELL_Y, ...CELL }),
  ) as [Node, Node];
  const number = localText('amount', { name: 'number', y: 2, label: { fontSize: 42, wrap: false } });
  const star = node({ name: 'star', components: [picture('passes/level-reached')] });
  const pad = node({
    name: 'pad',
    width: 120,
    height: 120,
    components: [picture('passes/level')],
    children: [star, number.node],
  });
  const layout = make(BattlePassRewardsComponent, {
    _defaultRewardRoot: free,
    _extraRewardRoot: extra,
    _levelLabel: number.label,
    _star: star,
  });
  return node({ name: 'level', ...LEVEL, components: [layout], children: [extra, free, pad] });
}
