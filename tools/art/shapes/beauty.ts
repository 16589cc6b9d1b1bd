import {
  ball,
  box,
  deep,
  facet,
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
  turned,
  wood,
} from './pen';

/** What lies on a dressing table, and a lady's sandal. */
export const beauty: Record<string, Shape> = {
  bottle: (paint) =>
    box(12.5, 3, 7, 6, 1.2, gold) +
    path('M9 14c0-3 2-5 4-5h6c2 0 4 2 4 5v12c0 2-1 3-3 3h-8c-2 0-3-1-3-3z', paint) +
    box(10.8, 16, 10.4, 7, 1.4, pale(paint, 0.65)) +
    shine('M11.5 13c.2-1 .7-1.7 1.5-2', 1.2, 0.8),
  perfume: (paint) =>
    box(13, 4, 6, 5, 1.2, gold) +
    ball(25, 7.5, 3.4, deep(paint, 0.05)) +
    line('M19 7h3', gold, 1.5) +
    path('M11 9h10l6 8-4 12H9L5 17z', paint) +
    facet('M11 9h10l-2 8h-6z', pale(paint, 0.6)) +
    facet('M13 17h6l4 12H9z', pale(paint, 0.3)) +
    shine('M8 17.5l2.5 7', 1.1, 0.6),
  powderbox: (paint) =>
    path('M5 13C5 6 10 2.5 16 2.5S27 6 27 13z', paint) +
    oval(16, 9, 7.5, 5, '#c9f0fd') +
    oval(16, 20, 13, 8.5, paint) +
    oval(16, 19, 10, 6, '#ffdcc2') +
    oval(16, 18.5, 5, 2.8, pale(paint, 0.55)),
  mascara: (paint) =>
    turned(
      40,
      box(12.5, 15, 7, 15, 2, paint),
      box(12.5, 15, 7, 2.4, 0.8, gold),
      rod('M16 15v-3', steel, 1.5),
      path('M13.5 2c1.5-1 3.5-1 5 0l.8 9.5h-6.6z', ink),
    ),
  makeupbrush: (paint) =>
    turned(
      40,
      rod('M16 30.5V18', paint, 4.2),
      box(11.8, 12.5, 8.4, 6.4, 1.2, gold),
      path('M10.8 13C7.5 7.5 11 1 16 .5c5 .5 8.5 7 5.2 12.5z', '#ff8f78'),
      line('M13 11c-1-3-.5-5.5 1-7.5M16 11V3M19 11c1-3 .5-5.5-1-7.5', '#ffd0c0', 0.9),
    ),
  /** Nail polish. */
  polish: (paint) =>
    box(12, 1.5, 8, 14, 2.4, ink) +
    shine('M14 4v8', 1.2, 0.45) +
    box(11.2, 14, 9.6, 3, 0.8, gold) +
    path('M12 16.5h8c5 1 7 4 7 7.2 0 3.6-2 5.8-5.4 5.8H10.4C7 29.5 5 27.3 5 23.7c0-3.2 2-6.2 7-7.2z', paint) +
    shine('M8.6 23.5c0-2 1-3.3 2.8-4', 1.8, 0.75),
  /** A palette of eye shadow. */
  shadows: (paint) =>
    box(2.5, 7, 27, 18, 3, ink) +
    [
      [5, 9.5, paint],
      [13, 9.5, pale(paint, 0.4)],
      [21, 9.5, gold],
      [5, 17, '#b86bff'],
      [13, 17, '#ff8fb3'],
      [21, 17, '#66c8f2'],
    ]
      .map(([x, y, colour]) => box(Number(x), Number(y), 6, 5.5, 1.3, String(colour)))
      .join(''),
  /** A mirror with a handle. */
  handglass: (paint) =>
    turned(
      38,
      rod('M16 20v9', paint, 4) +
        ball(16, 30, 2.2, paint) +
        times(12, (i) => `<g transform="rotate(${i * 30} 16 11)">${ball(16, 1.8, 2.2, paint)}</g>`) +
        ball(16, 11, 10.2, paint) +
        ball(16, 11, 6.4, '#57c3f7') +
        shine('M13.2 12.2l4-4', 2.2, 0.6),
    ),
  sandal: (paint) =>
    path('M3.5 17H10L8 29H4.5z', wood) +
    path('M3 15.5c6-.5 11 7 16 9h10c1.5 0 1.8 4 0 4H18C11 28 9 20.5 3 19z', '#d99a52') +
    line('M21 25c-1-7.5 5.5-8 7 0', paint, 3.2) +
    line('M4.5 16.5C3.5 12 4 9 5 7M14 8c2 5 5 9 8.5 12', paint, 2.4) +
    `<ellipse cx="9.5" cy="7.5" rx="5.5" ry="2.6" fill="none" stroke="${paint}" stroke-width="2.4"/>` +
    ball(14.5, 8.5, 1.6, gold),
  handbag: (paint) =>
    line('M9 15C9 4.5 12 2.5 16 2.5S23 4.5 23 15', deep(paint, 0.35), 2.6) +
    path('M6.5 12h19c3 0 5 13 4 15.5-.5 1.3-1.5 2-3 2h-21c-1.5 0-2.5-.7-3-2C1.5 25 3.5 12 6.5 12z', paint) +
    path(
      'M6.5 12h19c1.2 0 2 2.5 2.4 4.5C25 20.5 20 22 16 22S7 20.5 4.1 16.5C4.5 14.5 5.3 12 6.5 12z',
      pale(paint, 0.35),
    ) +
    line('M4.1 16.5C7 20.5 12 22 16 22s9-1.5 11.9-5.5', gold, 1.3) +
    ball(16, 22, 2.9, gold) +
    shine('M8 14.5h8', 1.2, 0.6),
  curler: (paint) =>
    turned(
      -32,
      box(3, 9, 26, 14, 5, paint) +
        times(5, (i) => times(3, (row) => ball(7.5 + i * 4.2, 12 + row * 4, 1.2, deep(paint, 0.32)))) +
        oval(28, 16, 2.6, 7, pale(paint, 0.5)) +
        oval(28, 16, 1.4, 4, deep(paint, 0.45)),
    ),
  hairdryer: (paint) =>
    path('M15 17h8l-1.5 11c-.2 1.3-1 2-2.2 2H17c-1.4 0-2.2-.9-2-2.3z', deep(paint, 0.2)) +
    path('M2.5 6.5 14 4.5c8-2 15.5 1.5 15.5 7.5S22 21.5 14 18.5L2.5 16.5z', paint) +
    box(1, 5.5, 4, 12, 1.2, ink) +
    ball(22, 11.7, 4.2, pale(paint, 0.5)) +
    line('M20 10.3h4M20 13h4', deep(paint, 0.4), 1) +
    shine('M9 7.8l6-1.2', 1.4, 0.6),
};
