import { definePrefab, make, node } from '@quorvane/stage';
import { EventStartWithTimerLayoutComponent } from '#scripts/meta/windows/events/EventWordsLayoutComponent';
import { emblemAndWords } from '../../../../../kit/windows/emblemAndWords';
import { PAPER, placeTimer } from '../../../../../kit/windows/eventWindow';

/** A season begins, and lasts so long. */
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
