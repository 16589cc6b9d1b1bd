import type { Picture } from '../ui/draw';
import { bustPictures, roundPortrait } from './bust';
import { cast, castNames } from './cast';
import type { Emotion } from './moods';
import type { Person } from './Person';

/** The moods of somebody's numbered round portraits, first to last. */
const roundMoods: readonly Emotion[] = ['calm', 'happy', 'thinking'];

/** The edge would cut off all but a corner of what she holds. */
const emptyHanded = (person: Person): Person => ({
  ...person,
  draw: (ink, at) => ({ ...person.draw(ink, at), hand: '' }),
});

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
  // Loaded with the frames of the windows, as nothing more can be fetched when it is needed.
  'ui/windows/worried': roundPortrait(emptyHanded(cast.Doravi), 'sad', 216),
  ...bustPictures(),
});
