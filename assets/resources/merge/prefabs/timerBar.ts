import { definePrefab, make, node, ProgressBar } from '@quorvane/stage';
import { RadialTimerViewComponent } from '@quorvane/tesselix/view';
import { bar } from '../../../kit/bars';
import { picture } from '../../../kit/pictures';

const WIDTH = 196;

/** Not used: on the board, `whole/timerBar` replaces it. */
export default definePrefab(() => {
  const track = bar('timerBar', 'green', WIDTH);
  const _progressBar = track.getComponent(ProgressBar);
  const clock = node({ name: 'clock', x: -WIDTH / 2 - 8, scale: 0.8, components: [picture('icons/clock')] });
  return track.attach(make(RadialTimerViewComponent, { _progressBar })).addChild(clock);
});
