import {
  ball,
  box,
  contents,
  darkWood,
  deep,
  gold,
  ink,
  line,
  oval,
  pale,
  path,
  rod,
  type Shape,
  shine,
  steel,
  times,
} from './pen';

const wheel = (x: number, radius = 2.7) => ball(x, 28.3, radius, ink) + ball(x, 28.3, radius * 0.42, steel);

/** Things on wheels that carry others. */
export const carts: Record<string, Shape> = {
  barrow: (paint) =>
    contents +
    path('M5 12.5h22l-3.5 9.5H10.5z', paint) +
    box(3.8, 11, 24.6, 2.8, 1.4, pale(paint, 0.25)) +
    rod('M30 13.5 20.5 22.5H11', darkWood, 1.9) +
    rod('M21.5 22l1.5 6', darkWood, 1.7) +
    ball(9.5, 25, 4.2, '#4d4660') +
    ball(9.5, 25, 2, steel),
  /** A shopping trolley with its handle on the left. */
  cart: (paint) =>
    rod('M1.6 7.5h3.6l4 17h18', steel, 2) +
    contents +
    path('M5.6 13h25l-3.4 9.5H8z', paint) +
    times(5, (i) => line(`M${10 + i * 3.9} 15.4l${0.9 - i * 0.45} 5.2`, pale(paint, 0.6), 1.1)) +
    rod('M5.4 13.2h25', pale(paint, 0.35), 2.4) +
    wheel(11.5) +
    wheel(24.5),
  /** Flat and low, for heavy loads. */
  platform: (paint) =>
    rod('M3.2 25V5.5H7', steel, 2.4) + contents + box(1.2, 23, 29.6, 4, 1.8, paint) + wheel(7) + wheel(25),
  /** For cleaning, with a bag for rubbish. */
  trolley: (paint) =>
    contents +
    box(1.8, 13.5, 20.5, 4.4, 1.6, paint) +
    box(3.4, 17, 2.2, 9, 0.8, steel) +
    box(18.4, 17, 2.2, 9, 0.8, steel) +
    box(7, 19.2, 4.2, 5, 1, '#ff86ac') +
    box(12.4, 18.4, 4.4, 5.8, 1, '#7ad15b') +
    box(1.8, 23.4, 20.5, 3.6, 1.5, paint) +
    path('M20.5 13h10.3l-1.3 12.4c-1.6 2-6 2-7.6 0z', '#ffc92e') +
    rod('M20.2 13h10.8', deep(paint, 0.1), 2.2) +
    shine('M23.2 16.5l.6 6', 1.2, 0.6) +
    wheel(6) +
    wheel(25.5),
  /** The press for the mop sits on the rim. */
  'mop-bucket': (paint) =>
    contents +
    path('M4 14.5h24l-2.6 11c-.2 1-1 1.6-2 1.6H8.6c-1 0-1.8-.6-2-1.6z', paint) +
    oval(16, 14.5, 12, 2.6, '#bfe9fb') +
    path('M17 9.5h12.5l-2.4 9.5h-7.7z', gold) +
    times(3, (i) => line(`M${20.4 + i * 2.8} 12l-.2 4.6`, deep(gold, 0.45), 1.2)) +
    shine('M7.5 18.5l1.2 5', 1.3, 0.45) +
    wheel(9) +
    wheel(23),
};
