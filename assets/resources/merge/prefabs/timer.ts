import { definePrefab, make, node, ProgressBar, Sprite } from '@quorvane/stage';
import { RadialTimerViewComponent } from '@quorvane/tesselix/view';
import { frameOf, picture } from '#assets/kit/pictures';

/** A dial, used instead of `timerBar` if `showEntityStatusBar` in `mergeConfig.ts` is false. */
export default definePrefab(() => {
  const bar = make(Sprite, {
    spriteFrame: frameOf('decorators/timer-sector'),
    type: 'filled',
    fillType: 'radial',
  });
  const _progressBar = make(ProgressBar, { bar, mode: 'filled' });
  return node({
    name: 'timer',
    components: [
      picture('decorators/timer-dial'),
      _progressBar,
      make(RadialTimerViewComponent, { _progressBar }),
    ],
    children: [
      node({ name: 'sector', components: [bar] }),
      node({ name: 'hands', components: [picture('decorators/timer-hands')] }),
    ],
  });
});
