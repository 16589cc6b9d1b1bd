import { definePrefab, make, node } from '@quorvane/stage';
import { CountdownTimerComponent } from '#scripts/meta/components/CountdownTimerComponent';
import { EventStartWithTimerLayoutComponent } from '#scripts/meta/windows/events/EventStartWithTimerLayoutComponent';
import { STAGE, stageTimer, stageWords } from '../../../../../kit/windows/eventWindow';

const HEIGHT = 212;

/** A season begins. The time that it lasts hangs on the edge of the stage above. */
export default definePrefab(() => {
  const message = stageWords({ y: -24 });
  const timer = stageTimer(HEIGHT);
  const countdown = make(CountdownTimerComponent, { _label: timer.label });
  timer.node.attach(countdown);
  const layout = make(EventStartWithTimerLayoutComponent, { _timer: countdown, _message: message.label });
  return node({
    name: 'content',
    width: STAGE.width,
    height: HEIGHT,
    components: [layout],
    children: [message.node, timer.node],
  });
});
