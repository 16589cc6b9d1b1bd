import type { Skeleton } from '@quorvane/stage';
import type { DialogCharacter } from '#scripts/configs/general/dialogCharacters';
import { bustPicture } from '../bust';
import { skeletonOf } from '../skeletonOf';

/** The mood for each animation. */
const MOODS = { idle: 'calm', happy: 'happy', sad: 'sad', approve: 'happy' } as const;
/** The height of the whole picture. */
const HEIGHT = 490;

/** A character who breathes and blinks, and hops for joy. The picture's lower edge is at the node. */
export function speakingBust(character: DialogCharacter): Skeleton {
  const faces = Object.entries(MOODS).map(
    ([name, mood]) => [name, bustPicture(character, mood, HEIGHT)] as const,
  );
  const breath = (length: number, depth: number) => ({
    scaleY: [
      [0, 1],
      [length / 2, 1 + depth, 'sineInOut'],
      [length, 1, 'sineInOut'],
    ] as const,
  });
  /** Shows one of the faces, which blinks shortly before the animation ends. */
  const showing = (picture: keyof typeof MOODS, length: number) => ({
    face: { picture: [[0, picture]] as const },
    lids: {
      opacity: [
        [0, 0],
        [length - 0.16, 0],
        [length - 0.15, 255],
        [length - 0.02, 255],
        [length - 0.01, 0],
      ] as const,
    },
  });
  const hop = [
    [0, 0],
    [0.25, 26, 'sineOut'],
    [0.5, 0, 'sineIn'],
    [2.2, 0],
  ] as const;
  const cheer = [
    [0, 0],
    [0.2, 34, 'sineOut'],
    [0.4, 0, 'sineIn'],
    [0.6, 24, 'sineOut'],
    [0.8, 0, 'sineIn'],
    [1.3, 0],
  ] as const;
  return skeletonOf(
    {
      bones: [{ name: 'body' }],
      slots: [
        { name: 'bust', bone: 'body', picture: 'body' },
        { name: 'face', bone: 'body', picture: 'idle' },
        { name: 'lids', bone: 'body', picture: 'blink', opacity: 0 },
      ],
      skins: {
        default: {
          bust: { body: bustPicture(character, 'body', HEIGHT) },
          face: Object.fromEntries(faces),
          lids: { blink: bustPicture(character, 'blink', HEIGHT) },
        },
      },
      animations: {
        idle: { length: 3, bones: { body: breath(3, 0.02) }, slots: showing('idle', 3) },
        happy: {
          length: 2.2,
          bones: { body: { ...breath(2.2, 0.02), y: hop } },
          slots: showing('happy', 2.2),
        },
        approve: { length: 1.3, bones: { body: { y: cheer } }, slots: showing('approve', 1.3) },
        sad: { length: 4, bones: { body: breath(4, 0.012) }, slots: showing('sad', 4) },
      },
    },
    'idle',
  );
}
