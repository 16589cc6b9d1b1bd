import { definePrefab, make, node } from '@quorvane/stage';
import { decorator } from '#assets/kit/boardParts';
import { GlowMergeHintAnimComponent } from '#scripts/merge-game/presentation/marks/mergeHint';

/** Shines brighter as the dragged item comes nearer, if that can be used on this one. */
export default definePrefab(() => {
  const _spineAnim = decorator('mergeHintGlowAnim', { active: false, scale: 0 });
  return node({
    name: 'mergeHintGlowAnim',
    components: [make(GlowMergeHintAnimComponent, { _spineAnim })],
    children: [_spineAnim],
  });
});
