import { definePrefab, Mask, make, node, ProgressBar, Sprite } from '@quorvane/stage';
import { TimerBarViewComponent } from '#scripts/merge-game/presentation/locks/TimerBarViewComponent';
import { bar } from '../../../../kit/bars';
import { frameOf, picture } from '../../../../kit/pictures';

const WIDTH = 196;
/** The area of the stripes, which keep away from the round end of the filling. */
const FILL = { width: 182, height: 32 };
const FILL_OFFSET = 14;

/** Fills up until a lock opens by itself; stripes run over the full part. */
export default definePrefab(() => {
  const track = bar('timerBar', 'green', WIDTH);
  const pattern = make(Sprite, { spriteFrame: frameOf('bars/stripes'), type: 'tiled' });
  const tiles = node({ x: FILL.width, anchorX: 1, ...FILL, width: 2 * FILL.width, components: [pattern] });
  const _progressBarStripes = node({ name: 'stripes', ...FILL, children: [tiles] });
  const _progressBarMask = node({
    name: 'mask',
    x: -FILL.width / 2 - FILL_OFFSET,
    anchorX: 0,
    ...FILL,
    components: [make(Mask)],
    children: [_progressBarStripes],
  });
  const _timerIcon = node({
    name: 'clock',
    x: -WIDTH / 2 - 8,
    children: [node({ name: 'face', scale: 0.8, components: [picture('icons/clock')] })],
  });
  track.addChild(_progressBarMask).addChild(_timerIcon);
  const _progressBar = track.getComponent(ProgressBar);
  return track.attach(
    make(TimerBarViewComponent, { _progressBar, _progressBarMask, _progressBarStripes, _timerIcon }),
  );
});
