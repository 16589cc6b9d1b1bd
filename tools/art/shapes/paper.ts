import { ball, deep, facet, ink, line, oval, pale, path, type Shape } from './pen';

/** Paper: crumpled, rolled and folded. */
export const paper: Record<string, Shape> = {
  /** A crumpled page from a ruled notebook. */
  paperball: (paint) =>
    facet(
      'M8 4l5 1.5L18 2l4 3.5 5-.5 1 6 3 4-2.5 5 .5 5.5-6 1.5-3 4-5-2-5 1-3-4-5.5-2 1-5.5L1 13l4.5-3.5z',
      deep(paint, 0.12),
    ) +
    facet('M8 4l5 1.5L18 2l2 8-8 3-6.5-3.5z', pale(paint, 0.45)) +
    facet('M20 10l7-5 1 6 3 4-8 4-6-4z', paint) +
    facet('M12 13l5 2 6 4-3 8-5 2-8-9z', pale(paint, 0.25)) +
    facet('M1 13l4.5-3.5L12 13l-5 7-5 1z', paint) +
    line('M9.5 7l7.5-1.5M10.5 10l7-1.5M13 18l6 4M11.5 21l6 4', '#3f8fe8', 1.3) +
    line('M22 12.5l5-2.5M24 15.5l4-2', '#3f8fe8', 1.2) +
    line('M4 15.5l5-1', '#ff5f7e', 1.2) +
    line('M12 13l8-3M12 13l-5 7M17 15l6 4M20 10l3 9-3 8', deep(paint, 0.4), 0.7, 0.6),
  /** A roll of toilet paper with a coloured stripe. */
  roll: (paint) =>
    path('M10.5 3.5h12V21.5H3.5V12.5c0-5.5 3-9 7-9z', pale(paint, 0.78)) +
    path('M3.5 18h12.5v10.5c-2 1.3-4 .2-6.2.2s-4.3 1-6.3 0z', pale(paint, 0.78)) +
    path('M11.8 3.5h6.4c-3.2.6-5.2 4.2-5.2 9v16.2c-1.6 0-3 .3-4.6.1V12.5c0-4.8 1-8.2 3.4-9z', paint) +
    oval(22.5, 12.5, 6.8, 9, pale(paint, 0.88)) +
    `<ellipse cx="22.5" cy="12.5" rx="4.6" ry="6.4" fill="none" stroke="${pale(paint, 0.5)}" stroke-width=".8"/>` +
    oval(22.5, 12.5, 2.6, 3.6, '#9a5f38'),
  sheet: (paint) => facet('M4 8 24 4l4 19-20 5z', paint) + facet('M4 8 24 4 8 28z', pale(paint, 0.25)),
  kite: (paint) =>
    facet('M16 3 27 16 16 29 5 16z', paint) +
    facet('M16 3 5 16h11z', pale(paint, 0.45)) +
    facet('M16 3l11 13H16z', pale(paint, 0.2)) +
    facet('M5 16h11v13z', deep(paint, 0.05)) +
    facet('M27 16H16v13z', deep(paint, 0.22)),
  plane: (paint) =>
    facet('M2 17 30 4 21 27z', paint) +
    facet('M2 17 30 4 12 20z', pale(paint, 0.45)) +
    facet('M12 20 30 4 14 28z', deep(paint, 0.25)) +
    facet('M14 28l3-6.5L30 4z', pale(paint, 0.15)),
  boat: (paint) =>
    facet('M2 18h28l-6 10H8z', paint) +
    facet('M16 4l9 14H7z', pale(paint, 0.4)) +
    facet('M16 4l9 14h-9z', deep(paint, 0.06)) +
    facet('M2 18l6 10h8L9 18z', pale(paint, 0.2)) +
    facet('M30 18l-6 10h-8l7-10z', deep(paint, 0.2)),
  fish: (paint) =>
    facet('M3 16 14 6l10 10-10 10z', paint) +
    facet('M3 16 14 6v10z', pale(paint, 0.45)) +
    facet('M14 6l10 10H14z', pale(paint, 0.2)) +
    facet('M14 26l10-10H14z', deep(paint, 0.18)) +
    facet('M22 16l8-8v16z', deep(paint, 0.06)) +
    facet('M22 16l8-8v8z', pale(paint, 0.3)) +
    ball(9, 14.5, 1.2, ink),
  bunny: (paint) =>
    facet('M9 2l5 11H8zM22 2l-4 11h6z', pale(paint, 0.25)) +
    facet('M6 14 16 10l10 4-2 11-8 4-8-4z', paint) +
    facet('M6 14 16 10v19l-8-4z', pale(paint, 0.4)) +
    ball(12, 18, 1.1, ink) +
    ball(20, 18, 1.1, ink) +
    facet('M14.5 21h3L16 23z', '#ff6f91'),
  crane: (paint) =>
    facet('M12 17 4 4l13 9z', pale(paint, 0.45)) +
    facet('M18 16 29 3l-5 17z', paint) +
    facet('M12 17l6-4 6 7-8 7z', deep(paint, 0.1)) +
    facet('M13 18 2 24l12 2z', pale(paint, 0.2)) +
    facet('M2 24l-1-5 4 3z', deep(paint, 0.2)) +
    facet('M16 27l8-7 7 4z', deep(paint, 0.24)) +
    facet('M12 17l6-4-2 14z', pale(paint, 0.3)),
};
