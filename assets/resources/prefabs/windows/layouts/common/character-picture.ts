import { definePrefab, make, node } from '@quorvane/stage';
import { animatedBust } from '#assets/kit/bust';
import { CharacterLayoutComponent } from '#scripts/meta/windows/common/CharacterLayoutComponent';

/** A character beside a window or on a room's card. The content sets the character and the mood. */
export default definePrefab(() => {
  const { view, motion, layers } = animatedBust(560);
  const picture = node({ name: 'picture', x: 250, components: [view, motion], children: layers });
  return node({
    name: 'character',
    components: [make(CharacterLayoutComponent, { _characterView: view })],
    children: [picture],
  });
});
