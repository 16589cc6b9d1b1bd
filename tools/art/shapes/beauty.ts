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
  turned,
} from './pen';

/** What lies on a dressing table. */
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
      rod('M16 30V17', paint, 3),
      box(13, 12, 6, 6, 1, gold),
      path('M11.5 12.5C10 7 13 2 16 1.5c3 .5 6 5.5 4.5 11z', '#ffb3a0'),
    ),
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
};
