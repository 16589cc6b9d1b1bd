import { ball, box, contents, cream, deep, flat, oval, pale, path, type Shape, shine } from './pen';

/** Records and notes. */
export const music: Record<string, Shape> = {
  vinyl: (paint) =>
    ball(16, 16, 13.5, '#3a3350') +
    [11.5, 9.6, 7.7]
      .map((r) => `<circle cx="16" cy="16" r="${r}" fill="none" stroke="#6b6288" stroke-width=".6"/>`)
      .join('') +
    flat('M16 16 6 7.5A13 13 0 0 1 12 3.5zM16 16l10 8.5a13 13 0 0 1-6 4z', '#ffffff', 0.16) +
    ball(16, 16, 5.6, paint) +
    ball(16, 16, 1.2, cream),
  'vinyl-sleeve': (paint) =>
    ball(20, 16, 10.5, '#3a3350') +
    ball(20, 16, 3.5, pale(paint, 0.4)) +
    box(2.5, 5, 20, 22, 1.6, paint) +
    contents +
    shine('M4.8 7.5v14', 1, 0.45),
  note: (paint) =>
    oval(10, 24, 5.5, 4.3, paint) +
    path('M12.7 24V4.5c0-1 .7-1.5 1.7-1.3 6 1.5 10.6 4.5 10.6 12.3-1.5-4-4.5-5.5-9-5.8V24z', paint) +
    shine('M7.5 23c.4-1 1.2-1.6 2.3-1.7', 1.1, 0.6),
  notes: (paint) =>
    oval(7.5, 25, 5, 4, paint) +
    oval(22.5, 22.5, 5, 4, paint) +
    path('M9.5 25V8.5c0-1 .5-1.6 1.5-1.8l14.5-3.5c1.3-.3 2 .3 2 1.5v18H24.7V11L12.3 14v11z', paint) +
    shine('M12.5 10l12-2.8', 1, 0.5),
  /** A silver or golden record in a frame. */
  'vinyl-frame': (paint) =>
    box(1.5, 1.5, 29, 29, 2, deep(paint, 0.12)) +
    box(4.5, 4.5, 23, 23, 1, '#3a3350') +
    ball(16, 15, 10, paint) +
    [8.3, 6.7, 5.1]
      .map(
        (r) =>
          `<circle cx="16" cy="15" r="${r}" fill="none" stroke="${deep(paint, 0.3)}" stroke-width=".6"/>`,
      )
      .join('') +
    flat('M16 15 8.5 8.5A10 10 0 0 1 13 5.5zM16 15l7.5 6.5a10 10 0 0 1-4.5 3z', '#ffffff', 0.45) +
    ball(16, 15, 3.4, '#ee5a5f') +
    ball(16, 15, 0.9, cream) +
    box(10, 26, 12, 3, 0.8, '#ffd23d'),
};
