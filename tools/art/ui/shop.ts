import { type Picture, path, picture } from './draw';

const STRIPE = 122;
/** Two stripes, and a little of the next ones, so that no gap is seen where pieces meet. */
const [WIDTH, OVERLAP, HEIGHT] = [2 * STRIPE, 2, 176];
const EDGE = '#6b2440';

/** Of cloth above the counter: pieces stand side by side, each as wide as two stripes. */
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

export const shopPictures = (): Record<string, Picture> => ({ 'shop/awning': awning() });
