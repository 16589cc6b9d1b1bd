import { definePrefab, make, node } from '@quorvane/stage';
import { ResourceAnimViewComponent } from '#scripts/merge-game/presentation/marks/pulsing';
import {
  ForeverActionComponent,
  ForeverActions,
} from '#scripts/merge-game/presentation/toolkit/ForeverActionComponent';
import { picture } from '../../../kit/pictures';

/** Sparkles where something can be collected. */
export default definePrefab(() => {
  const icon = make(ForeverActionComponent, { anims: [ForeverActions.autogeneratorBlink] });
  const sparkle = node({ name: 'sparkle', components: [picture('decorators/resourceAnim'), icon] });
  return node({
    name: 'resourceAnim',
    components: [make(ResourceAnimViewComponent, { icon })],
    children: [sparkle],
  });
});
