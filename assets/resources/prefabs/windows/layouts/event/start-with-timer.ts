import { definePrefab, make, node } from '@quorvane/stage';
import { CountdownTimerComponent } from '#scripts/meta/components/CountdownTimerComponent';
import { EventStartWithTimerLayoutComponent } from '#scripts/meta/windows/events/EventStartWithTimerLayoutComponent';
import { localText } from '../../../../../kit/localText';
import { filling } from '../../../../../kit/place';
import { timerPill } from '../../../../../kit/windows/timerPill';

/** A season begins. */
export default definePrefab(() => {
  const message = localText('body', {
    name: 'message',
    ...{ y: 90, width: 1100, height: 260 },
    label: { fontSize: 60, overflow: 'shrink' },
  });
  const timer = timerPill('timer');
  Object.assign(timer.node, { y: -130, scale: 1.3 });
  const countdown = make(CountdownTimerComponent, { _label: timer.label });
  timer.node.attach(countdown);
  const layout = make(EventStartWithTimerLayoutComponent, { _timer: countdown, _message: message.label });
  return node({ name: 'content', components: [filling(), layout], children: [message.node, timer.node] });
});
