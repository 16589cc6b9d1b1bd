import { ball, deep, facet, ink, line, pale, type Shape } from './pen';

/** Folded paper. */
export const paper: Record<string, Shape> = {
  paperball: (paint) =>
    facet('M10 5l9-1 8 6 2 9-6 8-10 2-9-6-1-9z', paint) +
    facet('M10 5l9-1-3 9-9 1z', pale(paint, 0.5)) +
    facet('M16 13l11-3 2 9-8 3z', deep(paint, 0.07)) +
    facet('M16 13l5 9-8 7-6-15z', deep(paint, 0.14)) +
    facet('M21 22l8-3-6 8-10 2z', deep(paint, 0.22)) +
    line('M10 5l6 8 5 9M7 14l9-1 11-3', deep(paint, 0.3), 0.6, 0.5),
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
