import type { Ruin } from '#assets/rooms/art/design';
import type { Paint } from '#assets/rooms/art/paints';
import { mix } from '../../shapes/pen';
import { disc, type Ink, oval, path, round } from '../../ui/draw';
import { foliage } from '../shapes/plants';
import { dice, times } from '../shapes/scatter';

interface Kind {
  /** The colour towards which all old things fade. */
  cast: string;
  /** Colour of the stains on floor and walls. */
  stain: string;
  /** What the room's last layer of dirt consists of. */
  marks: 'cobwebs' | 'ivy' | 'icicles' | 'soot' | 'drifts' | 'waterline';
}

export const ruins: Record<Ruin, Kind> = {
  // Such rooms show nothing old or dirty. Only old looks that nobody sees are drawn with this.
  lived: { cast: '#a3917c', stain: '#6b5442', marks: 'cobwebs' },
  dust: { cast: '#a3917c', stain: '#6b5442', marks: 'cobwebs' },
  flood: { cast: '#7f938c', stain: '#4b6560', marks: 'waterline' },
  soot: { cast: '#7a6f72', stain: '#2c2528', marks: 'soot' },
  ivy: { cast: '#8d977c', stain: '#55663c', marks: 'ivy' },
  frost: { cast: '#9fb0bd', stain: '#dcecf5', marks: 'icicles' },
  sand: { cast: '#c0a67c', stain: '#d9b877', marks: 'drifts' },
};

/** Returns the paint of an old wall, floor or ceiling. */
export const aged = (paint: Paint, ruin: Ruin): Paint =>
  paint.map((tone) => mix(mix(tone, ruins[ruin].cast, 0.4), '#4a3840', 0.1)) as unknown as Paint;

/**
 * Returns the layers of a room's dirt, in the order in which they disappear. The origin is the middle of the
 * room's 1280 × 720 units, with y down.
 */
export const dirt = (ruin: Ruin, isOutdoors: boolean): ((ink: Ink) => string)[] => {
  if (ruin === 'lived') return [];
  const { stain, marks } = ruins[ruin];
  const blots = (ink: Ink) => {
    const { between } = dice(5);
    return times(13, () => {
      const y = between(40, 320);
      const size = 0.5 + ((y + 100) / 400) * 0.8;
      return oval(between(-520, 520), y, round(between(50, 120) * size), round(between(12, 26) * size), {
        fill: ink.round(`${stain}/0.42`, `${stain}/0.26`, `${stain}/0`),
      });
    }).join('');
  };
  const litter = () => {
    const { between, one } = dice(29);
    return times(60, () => {
      const y = between(60, 330);
      const size = 0.6 + y / 350;
      return path('M-7 0Q0 -6 7 0Q0 5 -7 0Z', {
        fill: one([mix(stain, '#d99b4a', 0.6), mix(stain, '#b5763a', 0.5), mix(stain, '#e8d4a8', 0.6)]),
        move: `translate(${between(-600, 600)} ${y}) rotate(${between(0, 180)}) scale(${round(size * 1.3)})`,
      });
    }).join('');
  };
  const web = (x: number, y: number, scaleX: number) =>
    path(
      `M0 0L90 10M0 0L74 46M0 0L46 74M0 0L10 90M30 3Q28 16 25 15Q18 18 15 25Q10 28 3 30M60 7Q54 28 49 31Q38 38 31 49Q26 54 7 60M86 10Q74 38 70 43Q52 52 43 70Q38 76 10 86`,
      {
        stroke: '#fff8ea',
        thick: 2.2,
        opacity: 0.7,
        move: `translate(${x} ${y}) scale(${scaleX} 1)`,
      },
    );
  const ivy = () => {
    const { between } = dice(12);
    return times(isOutdoors ? 9 : 16, (i) => {
      const side = i % 2 ? 1 : -1;
      return foliage(
        side * between(isOutdoors ? 420 : 330, 610),
        isOutdoors ? between(30, 200) : between(-230, 60),
        between(22, 44),
        { light: '#a8c06a', base: '#748f48', deep: '#4d6638' },
        i + 3,
      );
    }).join('');
  };
  const puddles = (fill: string) =>
    times(
      5,
      (i) =>
        oval(-420 + i * 210, 130 + ((i * 71) % 130), 100, 18, { fill, opacity: 0.7 }) +
        disc(-450 + i * 210, 126 + ((i * 71) % 130), 5, { fill: '#fff', opacity: 0.8 }),
    ).join('');
  /** Icicles along the ceiling, which rises beside the back wall. */
  const icicles = () =>
    times(34, (i) =>
      path(`M-9 0Q0 6 9 0L0 ${24 + ((i * 17) % 40)}Z`, {
        fill: '#eaf7ff',
        opacity: 0.85,
        move: `translate(${-600 + i * 36} ${-206 - Math.max(0, Math.abs(-600 + i * 36) - 440) * 0.4})`,
      }),
    ).join('');
  const own: Record<Kind['marks'], (ink: Ink) => string> = {
    // In the upper corners of the back wall, and in those of the screen.
    cobwebs: () =>
      (isOutdoors ? '' : web(-440, -228, 1) + web(420, -228, -1)) +
      web(-590, -265, 1.2) +
      web(590, -265, -1.2),
    ivy,
    // There is nothing for icicles to hang from under the open sky.
    icicles: () => (isOutdoors ? puddles('#bfe0f2') : icicles()),
    soot: (ink) =>
      [-380, -90, 260, 500]
        .map((x, i) =>
          oval(x, -90 - (i % 2) * 70, 130, 110, {
            fill: ink.round(`${stain}/0.6`, `${stain}/0.35`, `${stain}/0`),
          }),
        )
        .join(''),
    drifts: (ink) =>
      [-520, -240, 120, 460]
        .map((x, i) =>
          path(
            `M${x - 190} ${60 + i * 12}Q${x - 60} ${-20 + i * 14} ${x + 40} ${30 + i * 12}T${x + 210} ${66 + i * 10}Q${x} ${96 + i * 12} ${x - 190} ${60 + i * 12}Z`,
            { fill: ink.down('#f3d9a0', '#d2ab68') },
          ),
        )
        .join(''),
    waterline: (ink) =>
      path('M-640 -30Q-520 -44 -400 -34T-160 -38T80 -32T320 -40T640 -30V60H-640Z', {
        fill: ink.down(`${stain}/0.5`, `${stain}/0.1`),
      }) + puddles('#a9d0cf'),
  };
  return [litter, blots, own[marks]];
};
