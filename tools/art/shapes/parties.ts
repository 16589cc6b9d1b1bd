import { ball, box, contents, cream, deep, line, path, type Shape, shine } from './pen';

/** Things for Easter, Halloween and birthdays. */
export const parties: Record<string, Shape> = {
  egg: (paint) =>
    path('M16 2.5c6 0 10 8.5 10 15.5S22 29.5 16 29.5 6 25 6 18 10 2.5 16 2.5z', paint) +
    contents +
    shine('M10 14c.6-3 1.8-5 3.5-6.5', 1.7, 0.65),
  /** Like `spots`, a pattern for eggs and baubles. */
  stripes: (paint) =>
    line('M6.5 14c3-3 4 2 6.3 0s4 2 6.3 0 4 2 6.3 0M6.5 21c3-3 4 2 6.3 0s4 2 6.3 0 4 2 6.3 0', paint, 2.4),
  spots: (paint) =>
    [
      [11, 11, 2],
      [19, 9, 1.7],
      [15, 16, 2.3],
      [22, 16, 2],
      [9, 19, 1.8],
      [18, 23, 2.3],
      [12, 25, 1.7],
    ]
      .map(([x, y, r]) => ball(x!, y!, r!, paint))
      .join(''),
  /** A spider's, for an upper left corner. */
  web: (paint) =>
    line('M1 1l18 18M1 1l25 6M1 1l6 25M1 1v30M1 1h30', paint, 0.8) +
    line(
      'M1 9c3 0 4-1 5.5-2.5S9 4 9 1M1 16c6 0 8-1.5 10.5-4S16 7 16 1M1 23.5c8 0 12-3 15.5-6.5S23 9 23.5 1',
      paint,
      0.8,
    ),
  lantern: (paint) =>
    `<circle cx="16" cy="4" r="2.6" fill="none" stroke="${deep(paint, 0.3)}" stroke-width="1.6"/>` +
    path('M16 5c5 0 8 2.5 9 6H7c1-3.5 4-6 9-6z', paint) +
    box(8.5, 11, 15, 14, 1, '#ffe9a0') +
    box(13.5, 17, 5, 8, 1, cream) +
    path('M16 11.5c2 2.2 2.4 3.2 2.4 4.3a2.4 2.4 0 0 1-4.8 0c0-1.1.4-2.1 2.4-4.3z', '#ff8a2b') +
    box(7.8, 10.5, 2.4, 15, 0.8, paint) +
    box(21.8, 10.5, 2.4, 15, 0.8, paint) +
    box(5.5, 24.5, 21, 4.8, 1.6, paint) +
    shine('M12 13.5v8', 1.2, 0.7),
  confetti: () =>
    [
      [5, 6, '#ff5f7e'],
      [13, 3, '#ffc533'],
      [22, 5, '#4cb7ff'],
      [28, 10, '#7ad15b'],
      [3, 14, '#b06bff'],
      [26, 2, '#ff9f43'],
    ]
      .map(
        ([x, y, colour], i) =>
          `<rect x="${x}" y="${y}" width="2.6" height="1.6" rx=".5" fill="${colour}" transform="rotate(${i * 37} ${x} ${y})"/>`,
      )
      .join(''),
};
