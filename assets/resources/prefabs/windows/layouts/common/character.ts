import { definePrefab, make, node } from '@quorvane/stage';
import { speakingBust } from '#assets/kit/windows/speakingBust';
import { AnimatedCharacterLayoutComponent } from '#scripts/meta/windows/common/AnimatedCharacterLayoutComponent';

/** Doravi beside the window, which names her animation: "idle", "happy" or "sad". */
export default definePrefab(() => {
  const character = speakingBust('Doravi');
  return node({
    name: 'character',
    components: [make(AnimatedCharacterLayoutComponent, { _character: character })],
    children: [node({ name: 'bust', x: 290, scale: 1.35, components: [character] })],
  });
});
