import type { Paint } from '#assets/rooms/art/paints';
import type { Spot } from '#assets/rooms/art/space';
import { box, disc, oval, path, polygon } from '../../ui/draw';
import { along, type Builds, ball, block, card, drum, glow, prop, type Solid } from './kit';

const bulb: Paint = ['#fffef0', '#fff0b0', '#ffd873'];
const glass: Paint = ['#f4fdff', '#d6eef6', '#9cc4d6'];

/** A cloth that falls in folds from a round table, below a square one whose corners hang down. */
const draped = (cloth: Paint, square: Paint): Solid => {
  const [hem, edge, low, high] = [61, 56, 12, 58];
  const skirt = drum([0, low, 0], hem, high, cloth, edge);
  return {
    ...skirt,
    draw(pen) {
      /** A place on the cloth: `up` is 0 at its hem and 1 at the table's edge. */
      const on = (turn: number, up: number): Spot => {
        const level = low + high * up;
        const radius = hem + (edge - hem) * up;
        const [x, y] = pen.to(0, level, 0);
        const near = pen.to(0, level, 1)[1] - y;
        return [x + Math.sin(turn) * radius * pen.scale(0, level, 0), y + Math.cos(turn) * radius * near];
      };
      const fold = (turn: number) =>
        path(polygon([on(turn, 0.8), on(turn + 0.12, 0.01), on(turn - 0.12, 0.01)]), {
          fill: cloth[2],
          opacity: 0.45,
        });
      const corner = (turn: number) =>
        path(polygon([...[-0.75, -0.4, 0, 0.4, 0.75].map((side) => on(turn + side, 1)), on(turn, 0.5)]), {
          fill: square[1],
          stroke: square[0],
          thick: 2,
        });
      return skirt.draw(pen) + along(7, 3).map(fold).join('') + [-0.75, 0.75].map(corner).join('');
    },
  };
};

/** Furniture of rooms in which people get ready: rails of clothes, mirrors with bulbs, tables for two. */
export const boudoir = {
  'mirror/bulbs': ({ main, trim, isOld }) => [
    block([0, 0, 0], [140, 10, 40], trim, 3),
    block([0, 10, 0], [130, 200, 10], main, 8),
    card(
      [0, 20, 6],
      110,
      182,
      (ink) =>
        box(-54, -180, 108, 180, 8, { fill: ink.down('#f8feff', '#c4dfe8') }) +
        path('M-34 -24L4 -160M-14 -18L20 -142', { stroke: '#ffffff', thick: 8, opacity: 0.8 }),
    ),
    ...[-60, 60].flatMap((x) =>
      [32, 74, 116, 158, 196].flatMap((y) => [
        ball([x, y - 6, 8], 6, isOld ? main : bulb),
        ...(isOld ? [] : [glow([x, y, 12], 30)]),
      ]),
    ),
  ],
  'rail/clothes': ({ main, trim, accent }) => [
    ...[-96, 96].map((x) => block([x, 0, 0], [6, 176, 6], trim, 1)),
    block([0, 172, 0], [204, 6, 6], trim, 2),
    ...along(13, 182).map((x, i) => {
      const high = 70 + ((i * 29) % 50);
      return card([x, 172 - high, (i % 2) * 3], 30, 120, (ink) => {
        const paint = [main, accent, trim, main, ['#ffffff', '#f8eedf', '#d8c5ae'] as const][i % 5]!;
        return (
          path(`M0 ${-high - 2}v6`, { stroke: '#8a7a80', thick: 2 }) +
          path(
            `M-4 ${-high + 4}L-13 ${-high + 16}L-${10 + (i % 3) * 3} 0H${10 + (i % 3) * 3}L13 ${-high + 16}L4 ${-high + 4}Z`,
            { fill: ink.across(...paint) },
          ) +
          (i % 3
            ? ''
            : [0.3, 0.5, 0.7].map((share) => disc(0, -high * share, 2, { fill: '#ffffff' })).join(''))
        );
      });
    }),
    ...along(5, 170).map((x, i) =>
      prop(
        ['high-heeled-shoe', 'womans-boot', 'running-shoe', 'ballet-shoes', 'flat-shoe'][i]!,
        x,
        0,
        18,
        26,
      ),
    ),
  ],
  'shelves/hats': ({ main, trim, accent }) => [
    block([0, 0, -16], [150, 190, 6], main, 3),
    ...[-74, 74].map((x) => block([x, 0, 0], [6, 190, 38], trim, 1)),
    ...[0, 46, 92, 138, 186].map((y) => block([0, y, 0], [150, 5, 38], trim, 1)),
    ...['womans-hat', 'top-hat', 'handbag', 'purse', 'clutch-bag', 'scarf', 'gloves', 'billed-cap'].map(
      (name, i) => prop(name, -46 + (i % 3) * 46, 5 + Math.floor(i / 3) * 46, 8, 36),
    ),
    ...[-40, 0, 40].map((x, i) => block([x, 143, 4], [34, 26 + i * 4, 28], [accent, main, accent][i]!, 3)),
  ],
  /** Its cloth almost reaches the floor. */
  'table/two': ({ main, trim, accent }) => [
    drum([0, 0, 0], 30, 5, trim),
    drum([0, 5, 0], 5, 10, trim),
    draped(main, accent),
    drum([0, 70, 0], 57, 4, accent),
  ],
  'chair/dining': ({ main, trim }) => [
    ...[-17, 17].flatMap((x) => [-15, 15].map((z) => block([x, 0, z], [4, 44, 4], trim, 1))),
    block([0, 42, 0], [42, 9, 38], main, 5),
    block([0, 52, -17], [40, 56, 6], main, 9),
  ],
  'meal/dinner': () => [
    ...[-28, 28].flatMap((x) => [drum([x, 0, 4], 17, 2, ['#ffffff', '#f8f0e6', '#d8c8b8'])]),
    prop('spaghetti', -28, 0, 8, 26),
    prop('cut-of-meat', 28, 1, 8, 24),
  ],
  'meal/drinks': () => [
    prop('wine-glass', -10, 0, -6, 30),
    prop('wine-glass', 12, 0, -8, 30),
    drum([0, 0, -22], 7, 28, ['#6aa67a', '#3c7d50', '#24523a'], 7),
    drum([0, 28, -22], 3, 14, ['#6aa67a', '#3c7d50', '#24523a']),
  ],
  'candles/three': ({ main, accent }) =>
    [-12, 0, 12].flatMap((x, i) => [
      drum([x, 0, 0], 4, 18 + (i % 2) * 10, accent),
      ball([x, 18 + (i % 2) * 10, 0], 3, main, 1.8),
      glow([x, 24 + (i % 2) * 10, 2], 42),
    ]),
  'candles/jars': ({ main, accent }) =>
    along(5, 150).flatMap((x, i) => [
      drum([x, 0, (i % 2) * 10], 9, 18, glass),
      drum([x, 1, (i % 2) * 10], 6, 8, accent),
      ball([x, 9, (i % 2) * 10], 3, main, 1.7),
      glow([x, 12, (i % 2) * 10 + 2], 36),
    ]),
  // Photos on a string, for a wall.
  'screen/polaroids': ({ main, trim, accent }) => [
    card(
      [0, 0, 0],
      230,
      90,
      () =>
        path('M-112 -84Q0 -50 112 -84', { stroke: trim[1], thick: 2.4 }) +
        along(6, 200)
          .map((x, i) => {
            const y = -60 - (x / 100) ** 2 * 16;
            return (
              box(x - 14, y - 4, 28, 34, 2, { fill: '#fffaf2' }) +
              box(x - 11, y - 1, 22, 22, 1, { fill: [main, accent, trim][i % 3]![1] }) +
              disc(x, y + 10, 5, { fill: [accent, trim, main][i % 3]![0] }) +
              oval(x, y + 20, 8, 4, { fill: [accent, trim, main][i % 3]![0] })
            );
          })
          .join(''),
    ),
  ],
} satisfies Builds;
