import type { Picture } from '../ui/draw';
import { bustPictures, roundPortrait } from './bust';
import { cast, castNames } from './cast';
import type { Emotion } from './moods';

/** The moods of somebody's numbered round portraits, first to last. */
const roundMoods: readonly Emotion[] = ['calm', 'happy', 'thinking'];

/** Round ones stand on order cards, busts in talks and beside windows. */
export const portraitPictures = (): Record<string, Picture> => ({
  ...Object.fromEntries(
    castNames.flatMap((name) =>
      roundMoods.map((mood, i) => [
        `characters/${name}/icons/${name}-${i + 1}`,
        roundPortrait(cast[name], mood),
      ]),
    ),
  ),
  ...bustPictures(),
});
