import { definePrefab, Mask, make, node, ProgressBar, Sprite } from '@quorvane/stage';
import { bar } from '#assets/kit/bars';
import { frameOf, picture } from '#assets/kit/pictures';
import { TimerBarViewComponent } from '#scripts/merge-game/presentation/locks/TimerBarViewComponent';

const WIDTH = 196;
/** The area of the stripes: as long as the filling of a full bar, but less high. */
const FILL = { width: 182, height: 32 };
/** On a full bar the stripes' mask is as wide as the whole track, so it begins this much further left. */
const MASK_OFFSET = WIDTH - FILL.width;
/** How far the stripes slide before they start again: four times their picture, so that they don't jump. */
const SLIDE_WIDTH = 4 * 64;

/** Fills up until a lock opens by itself; stripes run over the filled part. */
export default definePrefab(() => {
  const track = bar('timerBar', 'green', WIDTH);
  const pattern = make(Sprite, { spriteFrame: frameOf('bars/stripes'), type: 'tiled' });
  const tiles = node({
    x: SLIDE_WIDTH,
    anchorX: 1,
    height: FILL.height,
    width: 2 * SLIDE_WIDTH,
    components: [pattern],
  });
  const _progressBarStripes = node({
    name: 'stripes',
    width: SLIDE_WIDTH,
    height: FILL.height,
    children: [tiles],
  });
  const _progressBarMask = node({
    name: 'mask',
    x: -FILL.width / 2 - MASK_OFFSET,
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
