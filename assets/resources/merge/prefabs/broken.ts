import { definePrefab, make, node } from '@quorvane/stage';
import { picture } from '#assets/kit/pictures';
import { BrokenViewComponent } from '#scripts/merge-game/presentation/marks/pulsing';
import {
  ForeverActionComponent,
  ForeverActions,
} from '#scripts/merge-game/presentation/toolkit/ForeverActionComponent';

/** Shows that the item needs a repair. */
export default definePrefab(() => {
  const icon = make(ForeverActionComponent, { anims: [ForeverActions.blink] });
  const wrench = node({ name: 'wrench', components: [picture('decorators/broken'), icon] });
  return node({ name: 'broken', components: [make(BrokenViewComponent, { icon })], children: [wrench] });
});
