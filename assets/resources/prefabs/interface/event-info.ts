import { Button, ClickHandler, definePrefab, make, node, ProgressBar } from '@quorvane/stage';
import { BaseAttentionIndicator } from '#scripts/meta/components/attention-indicators/BaseAttentionIndicator';
import { CountdownTimerComponent } from '#scripts/meta/components/CountdownTimerComponent';
import { EventInfoComponent } from '#scripts/meta/components/event-info/EventInfoComponent';
import { ProgressBarValueView } from '#scripts/meta/components/value-views/ProgressBarValueView';
import { bar } from '../../../kit/bars';
import { localText } from '../../../kit/localText';
import { picture, sheet } from '../../../kit/pictures';

const WIDTH = 360;
const HEIGHT = 132;

/** How far the player is in a timed event. Whoever places it names the event. */
export default definePrefab(() => {
  const track = bar('progress', 'pink', 226, '-small');
  Object.assign(track, { x: 48, y: 14 });
  const view = make(ProgressBarValueView, { _progressBar: track.getComponent(ProgressBar) });
  const words = (name: string, fontSize: number, x: number, y: number) =>
    localText('amount', { name, x, y, label: { fontSize, wrap: false } });
  const points = words('points', 28, 48, 16);
  const left = words('left', 26, 48, -32);
  const level = words('level', 46, 0, 2);
  const icon = node({
    name: 'icon',
    x: -118,
    y: 4,
    components: [picture('counters/level')],
    children: [level.node],
  });
  const timer = make(CountdownTimerComponent, { _label: left.label });
  const alert = node({
    name: 'alert',
    x: WIDTH / 2 - 14,
    y: HEIGHT / 2 - 14,
    active: false,
    components: [picture('marks/alert')],
  });
  const indicator = make(BaseAttentionIndicator, { _indicator: alert });
  const info = make(EventInfoComponent, {
    _icon: icon,
    _progressLabel: points.label,
    _eventLevelLabel: level.label,
    _progressView: view,
    _attentionIndicator: indicator,
    _timer: timer,
  });
  left.node.attach(timer);
  const button = make(Button, { transition: 'scale' });
  const root = node({
    name: 'eventInfo',
    width: WIDTH,
    height: HEIGHT,
    components: [sheet('panels/parchment'), button, view, indicator, info],
    children: [track, points.node, left.node, icon, alert],
  });
  button.clickEvents = [
    new ClickHandler({ target: root, component: 'EventInfoComponent', handler: 'onClick' }),
  ];
  return root;
});
