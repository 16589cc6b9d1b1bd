import { definePrefab, make, node } from '@quorvane/stage';
import { picture } from '#assets/kit/pictures';
import { ResourceAnimViewComponent } from '#scripts/merge-game/presentation/marks/pulsing';
import {
  ForeverActionComponent,
  ForeverActions,
} from '#scripts/merge-game/presentation/toolkit/ForeverActionComponent';

/** Sparkles on an item that can be collected. No item has this mark yet. */
export default definePrefab(() => {
  const icon = make(ForeverActionComponent, { anims: [ForeverActions.autogeneratorBlink] });
  const sparkle = node({ name: 'sparkle', components: [picture('decorators/resourceAnim'), icon] });
  return node({
    name: 'resourceAnim',
    components: [make(ResourceAnimViewComponent, { icon })],
    children: [sparkle],
  });
});
