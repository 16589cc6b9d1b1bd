import {
  ball,
  box,
  contents,
  cream,
  ink,
  line,
  pale,
  path,
  rod,
  type Shape,
  shine,
  steel,
  times,
  wood,
} from './pen';

/** Toys, and things for trips and for pets. */
export const toys: Record<string, Shape> = {
  /** A swimming ring. */
  ring: (paint) =>
    `<path fill-rule="evenodd" d="M16 9c8 0 14 4 14 9.5S24 28.5 16 28.5 2 24 2 18.5 8 9 16 9zm0 5.5c-4.5 0-7 1.6-7 3.7s2.5 3.6 7 3.6 7-1.5 7-3.6-2.5-3.7-7-3.7z" fill="${paint}"/>` +
    ['M5 13.5l5 2.5', 'M27 13.5l-5 2.5', 'M9 26.5l2-4.5', 'M23 26.5l-2-4.5']
      .map((d) => line(d, '#ffffff', 3, 0.9))
      .join('') +
    shine('M6 17c.8-3 4-5 8-5.5', 1.2, 0.6),
  ball: (paint) => ball(16, 16, 12.5, paint) + contents,
  umbrella: (paint) =>
    rod('M16 14v11c0 3.5-5 3.5-5 .5', wood, 2) +
    path('M2 16C3 8 9 3.5 16 3.5S29 8 30 16c-3-2.3-6-2.3-9 0-3-2.3-7-2.3-10 0-3-2.3-6-2.3-9 0z', paint) +
    path('M11 16c0-6 2-10.5 5-12.5 3 2 5 6.5 5 12.5-3-2.3-7-2.3-10 0z', pale(paint, 0.4)),
  fishrod: (paint) =>
    rod('M4 29 20 4', paint, 3.4) + line('M20 4c6 1.5 5.5 6 4.5 11', '#6b6288', 1.3) + contents,
  /** A roll of film for a camera. */
  film: (paint) =>
    rod('M16 4V2.5', ink, 3) +
    box(8, 4, 13, 23, 2, paint) +
    box(8, 4, 13, 3, 1, ink) +
    box(8, 24, 13, 3, 1, ink) +
    box(20, 8, 10, 15, 0.5, '#5d5476') +
    times(
      4,
      (i) => box(21.5 + i * 2.1, 9, 1.2, 1.6, 0.3, cream) + box(21.5 + i * 2.1, 20.4, 1.2, 1.6, 0.3, cream),
    ) +
    contents,
  scratcher: (paint) =>
    box(5, 25.5, 22, 4, 1.6, paint) +
    rod('M16 25V9', '#e2b77f', 5.6) +
    line('M13.5 12l5 1.5M13.5 15.5l5 1.5M13.5 19l5 1.5M13.5 22.5l5 1', '#b98a55', 0.9) +
    box(7, 5, 18, 4.4, 2, paint) +
    line('M24 9v4', steel, 0.8) +
    ball(24, 14.5, 2.2, '#ff6b8a'),
  house: (paint) =>
    path('M5 14h22v13.5c0 1-.5 1.5-1.5 1.5h-19c-1 0-1.5-.5-1.5-1.5z', cream) +
    path('M16 2.5 30 14.5c.6.7.1 1.5-.7 1.5H2.7c-.8 0-1.3-.8-.7-1.5z', paint) +
    path('M11.5 29v-6a4.5 4.5 0 0 1 9 0v6z', '#5b3b52') +
    contents,
};
