import { outdoorMess, park } from '#tools/art/rooms/shapes/outdoors';
import { thingPictures } from '#tools/art/rooms/things';
import { group, type Picture, picture } from '#tools/art/ui/draw';
import { things } from './things';

/** Pixels per unit. The garden lies far away, so it needs fewer than the things. */
const FAR = 0.8;

/** Flowers don't grow on the path, which is wider in front than at the house. */
const isBare = (x: number, y: number) => Math.abs(x - 350) < 110 + y * 0.3;

export const pictures = (): Record<string, Picture> => ({
  'scene/garden': picture(2560 * FAR, 1440 * FAR, (ink) =>
    group({ move: `scale(${FAR}) translate(1280 720)` }, ...park(ink, { isBare, stone: 'cream' })),
  ),
  ...outdoorMess(),
  ...thingPictures(things),
});
