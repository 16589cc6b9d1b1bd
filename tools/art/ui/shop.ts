import { box, type Picture, path, picture } from './draw';
import { colours, type Tone, tones } from './palette';

const STRIPE = 122;
/** Two stripes, with a little of the next ones so that no gap shows between pieces. */
const [WIDTH, OVERLAP, HEIGHT] = [2 * STRIPE, 2, 176];
const EDGE = '#6b2440';

/** A cloth awning above the counter. Its pieces stand side by side, each as wide as two stripes. */
const awning = (): Picture =>
  picture(WIDTH + 2 * OVERLAP, HEIGHT, (ink) => {
    const stripe = (index: number, light: string, deep: string) => {
      const x = OVERLAP + index * STRIPE;
      const cloth = `M${x} -10V118C${x} 176 ${x + STRIPE} 176 ${x + STRIPE} 118V-10Z`;
      return [
        path(cloth, { fill: EDGE, opacity: 0.3, move: 'translate(0 10)' }),
        path(cloth, { fill: ink.down(light, light, deep), stroke: EDGE, thick: 5 }),
        path(`M${x + 4} 112H${x + STRIPE - 4}`, { stroke: EDGE, thick: 4, opacity: 0.22 }),
      ];
    };
    return [-1, 0, 1, 2].flatMap((index) =>
      index % 2 ? stripe(index, '#fffaf0', '#f3dcc0') : stripe(index, '#ee6673', '#cf3f54'),
    );
  });

/** A framed sheet of paper that hangs freely in front of the wall. */
const card = (rim: Tone, paper: readonly string[]): Picture => {
  const size = 176;
  const frame = (at: number, corner: number, bottom = at) =>
    [at, at, size - 2 * at, size - at - bottom, corner] as const;
  return picture(
    size,
    size,
    (ink) => [
      box(...frame(9, 50, 2), { fill: colours.bark, opacity: 0.32, filter: ink.blur(4) }),
      box(...frame(5, 50, 8), { fill: rim.line }),
      box(...frame(10, 45, 13), { fill: ink.down(rim.light, rim.base, rim.deep) }),
      box(...frame(22, 33, 25), { fill: ink.down(...paper), stroke: rim.lip, thick: 3 }),
      box(...frame(26, 29, 29), { stroke: '#fff', thick: 5, opacity: 0.9 }),
    ],
    [62, 62, 62, 62],
  );
};

/** For words on the upper edge of a card. */
const tag = (): Picture => {
  const { light, base, deep, lip, line } = tones.red;
  return picture(
    120,
    88,
    (ink) => [
      box(4, 8, 112, 78, 39, { fill: colours.bark, opacity: 0.3, filter: ink.blur(3) }),
      box(4, 4, 112, 76, 38, { fill: lip, stroke: line, thick: 5 }),
      box(8, 7, 104, 64, 32, { fill: ink.down(light, base, base, deep) }),
      box(20, 12, 80, 16, 8, { fill: '#fff', opacity: 0.45 }),
    ],
    [43, 43, 43, 44],
  );
};

export const shopPictures = (): Record<string, Picture> => ({
  'shop/awning': awning(),
  'shop/card': card(tones.wood, ['#fffaf0', '#fff1d8', '#fbdcae']),
  'shop/tag': tag(),
  'shop/best': card(tones.yellow, ['#fffbe2', '#ffeaa0', '#ffcf5c']),
});
