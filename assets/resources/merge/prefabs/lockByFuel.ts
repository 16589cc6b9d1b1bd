import { definePrefab, make, node, ProgressBar } from '@quorvane/stage';
import { bar } from '#assets/kit/bars';
import { picture } from '#assets/kit/pictures';
import { UnlockByFuelBarViewComponent } from '#scripts/merge-game/presentation/marks/waiting';
import {
  ForeverActionComponent,
  ForeverActions,
} from '#scripts/merge-game/presentation/toolkit/ForeverActionComponent';

const WIDTH = 180;

/** A bar that fills up with each thing that is burnt in the item. */
export default definePrefab(() => {
  const track = bar('lockByFuel', 'orange', WIDTH);
  const _progressBar = track.getComponent(ProgressBar);
  const _blinkIcon = make(ForeverActionComponent, { anims: [ForeverActions.fuelIconBlink] });
  const fuel = picture('decorators/lockByFuel');
  track.addChild(node({ name: 'fuel', x: -WIDTH / 2, components: [fuel, _blinkIcon] }));
  track.active = false;
  track.opacity = 0;
  return track.attach(make(UnlockByFuelBarViewComponent, { _progressBar, _blinkIcon }));
});
