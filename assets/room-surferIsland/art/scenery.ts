import type { SkeletonFile } from '@quorvane/stage';
import { flicker, hover, movingPart } from '#assets/rooms/art/motion';
import { disc, type Picture, picture } from '#tools/art/ui/draw';
import { FIRE, LANTERNS } from './design';

const [WIDE, HIGH] = [1280, 720];

export const skeletons: Record<string, SkeletonFile> = {
  'scene/fire': movingPart('flame', { idle: flicker }),
  'scene/fireflies': movingPart('sparks', { idle: hover }, 'additive'),
  'scene/crumbling': movingPart('castle', {
    idle: { length: 1 },
    // The room plays the sound of the collapse when this ends.
    play: {
      length: 1.2,
      bones: {
        part: {
          x: [
            [0, 0],
            [0.15, 3],
            [0.3, -3],
            [0.45, 3],
            [0.6, -3],
            [0.75, 0],
          ],
          scaleY: [
            [0.75, 1, 'quadIn'],
            [1.2, 0.12],
          ],
          scaleX: [
            [0.75, 1, 'quadIn'],
            [1.2, 1.35],
          ],
        },
      },
      slots: {
        part: {
          opacity: [
            [1.05, 255],
            [1.2, 0],
          ],
        },
      },
    },
  }),
};

/**
 * Darkness with holes where there is light, and a sky with the moon and stars. Drawn at half the room's
 * detail, as hardly anything in it has sharp edges.
 */
const night = (): Picture =>
  picture(WIDE / 2, HIGH / 2, (ink) => {
    const hole = ink.round('#000', '#000/0.75', '#000/0');
    const small = ink.round('#000/0.8', '#000/0.35', '#000/0');
    const dark = ink.mask(
      `<rect width="${WIDE}" height="${HIGH}" fill="#fff"/>${disc(WIDE / 2 + FIRE[0], HIGH / 2 - FIRE[1] - 20, 230, { fill: hole })}${LANTERNS.map(([x, y]) => disc(WIDE / 2 + x, HIGH / 2 - y, 60, { fill: small })).join('')}`,
    );
    const stars = Array.from({ length: 46 }, (_, i) =>
      disc(40 + ((i * 197) % 1200), 92 + ((i * i * 37) % 113), 1.3 + (i % 3) * 0.8, { fill: '#fff6d8' }),
    );
    return `<g transform="scale(0.5)"><rect width="${WIDE}" height="${HIGH}" fill="${ink.down('#151a4e', '#1d2458', '#1a1c48')}" opacity="0.66" mask="${dark}"/>${stars.join('')}${disc(790, 130, 24, { fill: '#fff7d0' })}${disc(790, 130, 80, { fill: ink.round('#fff7d0/0.5', '#fff7d0/0') })}${disc(WIDE / 2 + FIRE[0], HIGH / 2 - FIRE[1], 250, { fill: ink.round('#ffb45a/0.4', '#ff9a4a/0.16', '#ff9a4a/0') })}</g>`;
  });

export const pictures = (): Record<string, Picture> => ({
  'scene/night': night(),
  'scene/glow': picture(110, 110, (ink) =>
    disc(55, 55, 55, { fill: ink.round('#fff3b8/0.95', '#ffd070/0.4', '#ffc060/0') }),
  ),
});
