import { definePrefab, make, node } from '@quorvane/stage';
import { speakingBust } from '#assets/kit/windows/speakingBust';
import { RatingWindowCharacterLayoutComponent } from '#scripts/meta/windows/player/RatingWindowCharacterLayoutComponent';

/** Doravi is happy or sad about the rating. */
export default definePrefab(() => {
  const [happy, sad] = (['happy', 'sad'] as const).map((mood) => {
    const bust = speakingBust('Doravi');
    bust.defaultAnimation = mood;
    return node({ name: mood, x: 250, scale: 1.1, active: mood === 'happy', components: [bust] });
  });
  return node({
    name: 'character',
    components: [make(RatingWindowCharacterLayoutComponent, { _happy: happy, _sad: sad })],
    children: [happy!, sad!],
  });
});
