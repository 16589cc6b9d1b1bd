import { paints } from '#assets/rooms/art/paints';
import { catFace } from '../rooms/shapes/cat';
import { group, oval, type Picture, path, picture } from './draw';

const fur = paints.honey;
const [light, base, deep] = fur;
/** Moves shapes of the rooms to this place, and enlarges them for the interface. */
const place = (x: number, y: number) => `translate(${x} ${y}) scale(1.5)`;

/** The cat that is shown while a window loads, with a picture for each part that moves. */
export const catPictures = (): Record<string, Picture> => ({
  'cat/tail': picture(90, 100, () =>
    group({ move: place(14, 86) }, path('M0 0Q46 4 34 -34Q30 -48 22 -42', { stroke: base, thick: 14 })),
  ),
  'cat/body': picture(130, 124, (ink) =>
    group(
      { move: place(65, 116) },
      path('M-36 0Q-48 -62 -16 -76H16Q48 -62 36 0Z', { fill: ink.across(light, base, deep) }),
      path('M-34 -36H-18M34 -36H18M-34 -20H-20M34 -20H20', { stroke: deep, thick: 5, opacity: 0.55 }),
      path('M-13 0Q-18 -40 0 -58Q18 -40 13 0Z', { fill: '#fff8ea' }),
      ...[-14, 14].map((x) => oval(x, -3, 13, 7, { fill: light })),
    ),
  ),
  'cat/head': picture(132, 112, (ink) => group({ move: place(66, 66) }, catFace(ink, fur))),
  'cat/lids': picture(66, 26, () =>
    group(
      { move: place(33, 13) },
      ...[-13, 13].flatMap((x) => [
        oval(x, 0, 6.5, 7.5, { fill: light }),
        path(`M${x - 6} 1Q${x} 5 ${x + 6} 1`, { stroke: deep, thick: 2.4 }),
      ]),
    ),
  ),
});
