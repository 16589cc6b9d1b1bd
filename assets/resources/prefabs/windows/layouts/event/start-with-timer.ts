import { definePrefab, make, node } from '@quorvane/stage';
import { emblemAndWords } from '#assets/kit/windows/emblemAndWords';
import { PAPER, placeTimer } from '#assets/kit/windows/eventWindow';
import { EventStartWithTimerLayoutComponent } from '#scripts/meta/windows/events/EventWordsLayoutComponent';

/** Announces that an event has begun, and shows how long it lasts. */
export default definePrefab(() => {
  const { parts, fields } = emblemAndWords();
  const timer = placeTimer();
  const layout = make(EventStartWithTimerLayoutComponent, { ...fields, _timer: timer.countdown });
  return node({
    name: 'content',
    ...PAPER,
    components: [layout],
    children: [...parts, timer.node],
  });
});
