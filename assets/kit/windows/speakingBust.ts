import { getAsset, make, Skeleton, SkeletonData, SpriteFrame } from '@quorvane/stage';
import type { DialogCharacter } from '#scripts/configs/general/dialogCharacters';

/** Animation to mood. */
const MOODS = { idle: 'calm', happy: 'happy', sad: 'sad', approve: 'happy' } as const;
const HEIGHT = 448;

/** Somebody who breathes, and jumps for joy. The lower edge stands on the node. */
export function speakingBust(character: DialogCharacter): Skeleton {
  const frameAt = (path: string) => getAsset(SpriteFrame, `resources/${path}`);
  const pictures = Object.entries(MOODS).map(([name, mood]) => {
    const frame = `characters/${character}/sprite/${character}_${mood}`;
    // Asked for here, it is loaded together with the prefab.
    frameAt(frame);
    return [name, { frame, y: HEIGHT / 2 }] as const;
  });
  const breath = (length: number, depth: number) => ({
    scaleY: [
      [0, 1],
      [length / 2, 1 + depth, 'sineInOut'],
      [length, 1, 'sineInOut'],
    ] as const,
  });
  const showing = (picture: keyof typeof MOODS) => ({ bust: { picture: [[0, picture]] as const } });
  const hop = [
    [0, 0],
    [0.25, 26, 'sineOut'],
    [0.5, 0, 'sineIn'],
    [2.2, 0],
  ] as const;
  /** Two small hops, once. */
  const cheer = [
    [0, 0],
    [0.2, 34, 'sineOut'],
    [0.4, 0, 'sineIn'],
    [0.6, 24, 'sineOut'],
    [0.8, 0, 'sineIn'],
    [1.3, 0],
  ] as const;
  const skeletonData = new SkeletonData(
    {
      bones: [{ name: 'body' }],
      slots: [{ name: 'bust', bone: 'body', picture: 'idle' }],
      skins: { default: { bust: Object.fromEntries(pictures) } },
      animations: {
        idle: { length: 3, bones: { body: breath(3, 0.02) }, slots: showing('idle') },
        happy: { length: 2.2, bones: { body: { ...breath(2.2, 0.02), y: hop } }, slots: showing('happy') },
        approve: { length: 1.3, bones: { body: { y: cheer } }, slots: showing('approve') },
        sad: { length: 4, bones: { body: breath(4, 0.012) }, slots: showing('sad') },
      },
    },
    frameAt,
  );
  return make(Skeleton, { skeletonData, defaultAnimation: 'idle' });
}
