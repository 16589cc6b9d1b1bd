import { ScrollViewStickyItemComponent } from '@quorvane/playrig';
import { definePrefab, Layout, Mask, make, node, ScrollView } from '@quorvane/stage';
import { infoButton } from '#assets/kit/infoButton';
import { localText } from '#assets/kit/localText';
import { callOnTap } from '#assets/kit/merge/callOnTap';
import { picture, sheet } from '#assets/kit/pictures';
import { at, filling } from '#assets/kit/place';
import { spinnerOf } from '#assets/kit/spinner';
import { CountdownTimerComponent } from '#scripts/meta/components/CountdownTimerComponent';
import { ChampionshipLeaderboardWindowLayoutComponent } from '#scripts/meta/windows/championship/ChampionshipLeaderboardWindowLayoutComponent';

const WIDTH = 1420;
/** Fills the height below the clock, `margin` away from the upper and lower edge of the paper. */
const area = (margin: number) => at({ top: 70 + margin, bottom: margin - 14 });

/** The time left, and everybody's place. */
export default definePrefab(() => {
  const time = localText('body', { name: 'time', x: 30, label: { fontSize: 44, wrap: false } });
  const clock = node({ name: 'clock', x: -130, scale: 0.8, components: [picture('icons/clock')] });
  const timer = make(CountdownTimerComponent, { _label: time.label, _hideWhenOver: true });
  const left = node({
    name: 'left',
    components: [timer, at({ top: 24 })],
    children: [clock, time.node],
  });
  const info = infoButton({ x: WIDTH / 2 - 60, sign: 1.2, components: [at({ top: -37 })] });

  const rows = node({
    name: 'rows',
    width: WIDTH,
    anchorY: 1,
    components: [
      at({ top: 0 }),
      make(Layout, {
        type: 'column',
        resize: 'container',
        spacingY: 12,
        paddingTop: 6,
      }),
    ],
  });
  // The player's own row covers the lowest one, except where its corners are rounded.
  const view = node({ name: 'view', components: [filling({ bottom: 24 }), make(Mask)], children: [rows] });
  const scrollView = make(ScrollView, { content: rows });
  const list = node({
    name: 'places',
    width: WIDTH,
    components: [area(20), scrollView],
    children: [view],
  });
  const sticky = make(ScrollViewStickyItemComponent, { _scrollView: scrollView, _visibleArea: list });
  list.attach(sticky);

  const spinner = spinnerOf(1.4);
  const layout = make(ChampionshipLeaderboardWindowLayoutComponent, {
    _itemsNode: rows,
    _timer: timer,
    _spinner: spinner,
    _scrollView: scrollView,
    _stickyItemComponent: sticky,
  });
  const paper = node({
    name: 'paper',
    width: WIDTH + 60,
    components: [sheet('panels/cream'), area(0)],
  });
  const content = node({
    name: 'content',
    components: [filling(), layout],
    children: [paper, left, info, list, spinner],
  });
  callOnTap(info, layout, 'onInfoButtonClick');
  return content;
});
