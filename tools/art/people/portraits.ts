import type { Picture } from '../ui/draw';
import { bustPictures, roundPortrait } from './bust';
import { cast, castNames } from './cast';
import type { Emotion } from './moods';
import type { Person } from './Person';

/** The moods of somebody's numbered round portraits, first to last. */
const roundMoods: readonly Emotion[] = ['calm', 'happy', 'thinking'];

/** Leaves out what the person holds: on a large portrait, the corner that can be seen of it looks odd. */
const emptyHanded = (person: Person): Person => ({
  ...person,
  draw: (ink, at) => ({ ...person.draw(ink, at), hand: '' }),
});

/** Round ones are for order cards, busts for dialogs and windows. */
export const portraitPictures = (): Record<string, Picture> => ({
  ...Object.fromEntries(
    castNames.flatMap((name) =>
      roundMoods.map((mood, i) => [
        `characters/${name}/icons/${name}-${i + 1}`,
        roundPortrait(cast[name], mood),
      ]),
    ),
  ),
  // For the window about a lost connection. It is loaded beforehand, with the frames of windows.
  'ui/windows/worried': roundPortrait(emptyHanded(cast.Doravi), 'sad', 216),
  ...bustPictures(),
});
