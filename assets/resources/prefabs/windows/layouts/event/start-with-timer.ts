import { definePrefab, make, node } from '@quorvane/stage';
import { EventStartWithTimerLayoutComponent } from '#scripts/meta/windows/events/EventStartWithTimerLayoutComponent';
import { eventWords, PAPER, placeTimer } from '../../../../../kit/windows/eventWindow';

/** A season begins, and lasts so long. */
export default definePrefab(() => {
  const message = eventWords();
  const timer = placeTimer();
  const layout = make(EventStartWithTimerLayoutComponent, {
    _timer: timer.countdown,
    _message: message.label,
  });
  return node({
    name: 'content',
    ...PAPER,
    components: [layout],
    children: [message.node, timer.node],
  });
});
