import {
  ball,
  box,
  contents,
  deep,
  facet,
  line,
  oval,
  pale,
  path,
  rod,
  type Shape,
  shine,
  starPath,
  times,
  turned,
} from './pen';

/** Gems, coins, prizes and signs. */
export const treasure: Record<string, Shape> = {
  gem: (paint) =>
    facet('M10 6h12l7 8-13 14L3 14z', paint) +
    facet('M10 6h12l-3 8h-6z', pale(paint, 0.55)) +
    facet('M10 6 3 14h10z', pale(paint, 0.25)) +
    facet('M22 6l7 8H19z', pale(paint, 0.1)) +
    facet('M13 14h6l-3 14z', pale(paint, 0.3)) +
    facet('M3 14h10l3 14z', deep(paint, 0.1)) +
    facet('M29 14H19l-3 14z', deep(paint, 0.3)),
  shard: (paint) =>
    facet('M16 4l6 9-3 15h-6l-3-15z', paint) +
    facet('M16 4l-6 9 6 2z', pale(paint, 0.4)) +
    facet('M16 4l6 9-6 2z', pale(paint, 0.15)) +
    facet('M10 13l6 2v13h-3z', deep(paint, 0.06)) +
    facet('M22 13l-6 2v13h3z', deep(paint, 0.28)),
  /** An energy bar in its wrapper. */
  bar: (paint) =>
    turned(
      -28,
      path(
        'M3 9l2 1.5L3 12l2 1.5L3 15l2 1.5L3 18l2 1.5L3 21l2 2h22l2-2-2-1.5 2-1.5-2-1.5 2-1.5-2-1.5 2-1.5-2-1.5 2-1.5-2-1H5z',
        paint,
      ),
      box(8, 10.5, 16, 11, 1.5, pale(paint, 0.6)),
      path('M17 10.5l-5 6.3h3.5L14.5 22l5.5-7h-3.5z', '#ffb300'),
    ),
  bolt: (paint) => path('M20 1.5 4.5 18h8.7L9.8 30.5 27.5 12.8h-9.2z', paint) + shine('M17 6l-6 8', 1.3, 0.7),
  goblet: (paint) =>
    path('M9 4h14c.5 8-2 13-7 13S8.5 12 9 4z', paint) +
    rod('M16 16v8', paint, 2.6) +
    oval(16, 26.5, 6.5, 2.4, paint) +
    oval(16, 4.5, 7, 1.8, pale(paint, 0.4)) +
    shine('M11.5 8c.1 2 .6 3.5 1.5 5', 1.3, 0.6),
  /** A pair, for something that is drawn between them. */
  wings: (paint) =>
    [1, -1]
      .map(
        (side) =>
          `<g transform="translate(16 0) scale(${side} 1)">${path('M1 25c6 2 10.5-.5 12-4.5-4 1-7-.5-9-3.5z', deep(paint, 0.14))}${path('M1 22c7 2 12.5-1.5 14-7.5-4.5 2-9 .5-12-2.5z', paint)}${path('M1 19C9 20 16 15.5 16.5 4.5 10.5 10 4 8 1 12z', pale(paint, 0.35))}</g>`,
      )
      .join(''),
  /** A round badge. */
  stamp: (paint) => ball(16, 16, 10, paint) + ball(16, 16, 7.8, pale(paint, 0.3)) + contents,
  question: (paint) =>
    `<text x="16" y="25.5" text-anchor="middle" font-family="Nunito" font-weight="800" font-size="27" fill="${paint}" stroke="#ffffff" stroke-width="2.4" paint-order="stroke" stroke-linejoin="round">?</text>`,
  star: (paint) => `${path(starPath(16, 17, 14, 7), paint)}${shine('M12.5 12.5l2-4.5', 1.3, 0.6)}`,
  medal: (paint) =>
    path('M7 2h7l3 11h-5z', '#4c8df0') +
    path('M25 2h-7l-3 11h5z', '#ef5a6f') +
    path(starPath(16, 20, 10.5, 9, 12), paint) +
    ball(16, 20, 7, pale(paint, 0.25)) +
    contents,
  heart: (paint) =>
    path(
      'M16 28C6 21 3 16.5 3 11.5 3 7.5 6 5 9.5 5c3 0 5 1.5 6.5 4 1.5-2.5 3.5-4 6.5-4C26 5 29 7.5 29 11.5 29 16.5 26 21 16 28z',
      paint,
    ) + shine('M7 12c0-2 1-3.3 2.8-3.6', 1.7, 0.7),
  playcard: (paint) =>
    turned(6, box(6.5, 2.5, 19, 27, 2.4, '#ffffff'), box(8.3, 4.3, 15.4, 23.4, 1.5, paint), contents),
  coal: (paint) =>
    facet('M9 8l9-4 8 6 3 9-7 9-12 1-7-8 1-8z', paint) +
    facet('M9 8l9-4 2 8-8 4z', pale(paint, 0.3)) +
    facet('M20 12l6-2 3 9-7 2z', pale(paint, 0.14)) +
    facet('M12 16l8-4 2 9-6 8-6-1z', deep(paint, 0.2)) +
    facet('M9 8l3 8-2 12-7-8 1-8z', pale(paint, 0.06)),
  /** Three piles of them. */
  coins: (paint) =>
    [
      [9, 13, 4],
      [22.5, 8, 5],
      [15.5, 19.5, 3],
    ]
      .map(
        ([x, top, amount]) =>
          times(amount!, (i) => {
            const y = top! + (amount! - 1 - i) * 3.4;
            return (
              path(`M${x! - 7.5} ${y}v2.8c0 4 15 4 15 0V${y}z`, deep(paint, 0.14)) +
              line(`M${x! - 7.3} ${y + 3}c.8 3.4 13.8 3.4 14.6 0`, deep(paint, 0.45), 0.8, 0.7) +
              oval(x!, y, 7.5, 3.2, paint)
            );
          }) +
          `<ellipse cx="${x}" cy="${top}" rx="5" ry="1.9" fill="none" stroke="${pale(paint, 0.6)}" stroke-width="1.1"/>`,
      )
      .join(''),
};
