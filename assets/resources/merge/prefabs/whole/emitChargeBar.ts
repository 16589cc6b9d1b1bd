import { definePrefab, instantiate, make, ProgressBar } from '@quorvane/stage';
import { EmitChargeBarViewComponent } from '#scripts/merge-game/presentation/marks/chargeBar';
import plain from '../emitChargeBar';

/** How much a generator can still give. No item has this bar yet. */
export default definePrefab(() => {
  const track = instantiate(plain);
  const _progressBar = track.getComponent(ProgressBar);
  track.active = false;
  track.opacity = 0;
  return track.attach(make(EmitChargeBarViewComponent, { _progressBar }));
});
