import { ScrollViewStickyItemComponent } from '@quorvane/playrig';
import { Button, definePrefab, Layout, make, node, ScrollView } from '@quorvane/stage';
import { CountdownTimerComponent } from '#scripts/meta/components/CountdownTimerComponent';
import { SpinnerProgressComponent } from '#scripts/meta/components/loaders/SpinnerProgressComponent';
import { ChampionshipLeaderboardWindowLayoutComponent } from '#scripts/meta/windows/championship/ChampionshipLeaderboardWindowLayoutComponent';
import { localText } from '../../../../../kit/localText';
import { callOnTap } from '../../../../../kit/merge/callOnTap';
import { picture, sheet } from '../../../../../kit/pictures';
import { filling } from '../../../../../kit/place';
import { scrollArea } from '../../../../../kit/windows/scrollArea';

const AREA = { width: 1420, height: 530 };
/** Below the clock. */
const Y = -54;

/** How long it still lasts, and who stands where. */
export default definePrefab(() => {
  const time = localText('body', { name: 'time', x: 30, label: { fontSize: 44, wrap: false } });
  const clock = node({ name: 'clock', x: -130, scale: 0.8, components: [picture('icons/clock')] });
  const timer = make(CountdownTimerComponent, { _label: time.label });
  const left = node({ name: 'left', y: 280, components: [timer], children: [clock, time.node] });
  const info = node({
    name: 'info',
    ...{ x: AREA.width / 2 - 60, y: 280, width: 122, height: 122 },
    components: [make(Button, { transition: 'scale' })],
    children: [node({ name: 'sign', scale: 1.2, components: [picture('marks/info')] })],
  });

  const rows = node({
    name: 'rows',
    width: AREA.width,
    components: [
      make(Layout, {
        ...{ type: 'column', resize: 'container', spacingY: 12 },
        ...{ paddingTop: 6, paddingBottom: 20 },
      }),
    ],
  });
  const list = scrollArea({ name: 'places', ...AREA, y: Y }, rows);
  const scrollView = list.getComponent(ScrollView);
  const sticky = make(ScrollViewStickyItemComponent, { _scrollView: scrollView, _visibleArea: list });
  list.attach(sticky);

  const wheel = node({ name: 'wheel', scale: 1.4, components: [picture('buttons/spinner')] });
  const spinner = node({
    name: 'spinner',
    components: [make(SpinnerProgressComponent, { _spinnerNode: wheel, _spinnerDuration: 1 })],
    children: [wheel],
  });
  const layout = make(ChampionshipLeaderboardWindowLayoutComponent, {
    ...{ _itemsNode: rows, _timer: timer, _spinner: spinner },
    ...{ _scrollView: scrollView, _stickyItemComponent: sticky },
  });
  const paper = node({
    name: 'paper',
    y: Y,
    ...{ width: AREA.width + 60, height: AREA.height + 40 },
    components: [sheet('panels/cream')],
  });
  const content = node({
    name: 'content',
    components: [filling(), layout],
    children: [paper, left, info, list, spinner],
  });
  callOnTap(info, layout, 'onInfoButtonClick');
  return content;
});
