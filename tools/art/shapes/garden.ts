import {
  ball,
  box,
  contents,
  cream,
  deep,
  facet,
  gold,
  handle,
  ink,
  leaf,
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

const moss = ball(8, 28, 2.4, '#6fae4a') + ball(11.5, 28.8, 1.8, '#86c45c') + ball(25, 28.2, 2.2, '#6fae4a');

/** Garden tools, statues and what grows. */
export const garden: Record<string, Shape> = {
  trowel: (paint) =>
    turned(
      40,
      box(13.2, 19, 5.6, 11.5, 2.6, paint),
      rod('M16 19v-4', steel, 2.6),
      path('M16 .5c5.4 4 6.6 8.5 5.4 15H10.6C9.4 9 10.6 4.5 16 .5z', steel),
      shine('M13.6 8c.4-1.6 1-2.6 2-3.8', 1.3),
    ),
  'hand-fork': (paint) =>
    turned(
      40,
      box(13.2, 19, 5.6, 11.5, 2.6, paint),
      rod('M16 19v-5', steel, 2.6),
      rod('M9.5 3v7.5c0 2 1.4 3.5 3.5 3.5h6c2.1 0 3.5-1.5 3.5-3.5V3M16 1.5V14', steel, 2.7),
    ),
  rake: (paint) =>
    turned(
      35,
      handle(19, wood),
      rod('M7 8h18', paint, 2.8),
      rod('M7.5 8V3.5M11.8 8V3M16 8V3M20.2 8V3M24.5 8V3.5', paint, 1.7),
    ),
  spade: (paint) =>
    turned(
      35,
      rod('M16 27V13', wood, 3),
      rod('M12 30.2h8M12.4 30l3.6-4M19.6 30 16 26', paint, 2.2),
      path('M9 3.5 16 .5l7 3v9c0 1.7-1 2.5-2.5 2.5h-9C10 15 9 14.2 9 12.5z', steel),
      shine('M12 6v5', 1.5),
    ),
  can: (paint) =>
    rod('M23 13 30 6', deep(paint, 0.1), 2.8) +
    path('M26.5 4.5 31.5 9l1-3.5-3-2.5z', pale(paint, 0.2)) +
    line('M8 12C2 10 1 24 8 23', deep(paint, 0.15), 2.3) +
    rod('M10 11c1-7 11-7 12 0', deep(paint, 0.1), 2) +
    path('M7.5 11h17l1.3 15c.1 1.6-.8 2.5-2.3 2.5h-15c-1.5 0-2.4-.9-2.3-2.5z', paint) +
    shine('M10.5 15l-.6 8', 1.5, 0.5),
  shears: (paint) =>
    path('M14.5 15 6 3c-2 3 1 10 6.5 14z', steel) +
    path('M17.5 15 26 3c2 3-1 10-6.5 14z', steel) +
    rod('M13.5 17c5 2 9 6 8.5 11', paint, 3.2) +
    rod('M18.5 17c-5 2-9 6-8.5 11', paint, 3.2) +
    ball(16, 16.5, 1.7, gold),
  hose: (paint) =>
    [10.5, 7, 3.8]
      .map(
        (r) =>
          `<circle cx="14.5" cy="18" r="${r}" fill="none" stroke="${deep(paint, 0.12)}" stroke-width="3.2"/><circle cx="14.5" cy="18" r="${r}" fill="none" stroke="${pale(paint, 0.12)}" stroke-width="1.7"/>`,
      )
      .join('') +
    rod('M18 8c3-2 5-3 7.5-3', paint, 2.8) +
    box(24, 2.8, 6.5, 4.4, 1.2, gold),
  mower: (paint) =>
    rod('M18 18 28 4M26 3.5h4.5', '#5a5470', 2) +
    path('M3 23c0-5 3-8 8-8h7c3.5 0 5.5 3 5.5 8z', paint) +
    box(8, 11.5, 8, 5, 1.5, ink) +
    ball(7, 25, 4, ink) +
    ball(21, 25, 4, ink) +
    ball(7, 25, 1.7, gold) +
    ball(21, 25, 1.7, gold) +
    shine('M7 19c.8-1.3 2-2 3.5-2', 1.3, 0.5),
  seeds: (paint) =>
    turned(
      -8,
      box(7, 3, 18, 26, 1.5, cream),
      box(7, 3, 18, 5, 1, leaf),
      ball(16, 18, 5.5, paint),
      times(
        6,
        (i) => `<g transform="rotate(${i * 60} 16 18)">${oval(16, 12.5, 2.4, 3.4, pale(paint, 0.3))}</g>`,
      ),
      ball(16, 18, 2.4, gold),
    ),
  /** Carries the figure of a statue. */
  pedestal: (paint) =>
    contents +
    box(8.5, 22, 15, 6, 0.8, paint) +
    line('M12 23v4M16 23v4M20 23v4', deep(paint, 0.35), 1, 0.6) +
    box(6.5, 19.5, 19, 3.4, 1.2, pale(paint, 0.25)) +
    box(5, 27, 22, 3, 1.2, pale(paint, 0.1)) +
    moss,
  column: (paint) =>
    box(10, 8, 12, 19, 0.8, paint) +
    line('M13 9v17M16 9v17M19 9v17', deep(paint, 0.35), 1.1, 0.6) +
    box(6.5, 2.5, 19, 3.4, 1.2, pale(paint, 0.25)) +
    box(8.5, 5.4, 15, 3, 1.2, paint) +
    box(5, 26.5, 22, 3.5, 1.2, pale(paint, 0.1)) +
    moss,
  boulder: (paint) =>
    facet('M8 7l9-4.5 8 4 5 10-3 10-10 3-11-1-4-9z', paint) +
    facet('M8 7l9-4.5 8 4-8 5z', pale(paint, 0.4)) +
    facet('M8 7l9 4.5-3 9-12-1z', pale(paint, 0.18)) +
    facet('M25 6.5l5 10-9 3-4-8z', deep(paint, 0.1)) +
    facet('M14 20.5l7-1-4 10-11-1-4-9z', deep(paint, 0.22)) +
    facet('M21 19.5l9-3-3 10-10 3z', deep(paint, 0.36)) +
    moss,
  wreath: (paint) =>
    times(
      16,
      (i) =>
        `<g transform="rotate(${i * 22.5} 16 16)">${path('M16 1c3 1.8 4 5.6 2.8 9.6-3.2.4-6.6-.4-8.4-2.6C12 5.2 13.6 2.6 16 1z', i % 2 ? paint : deep(paint, 0.2))}</g>`,
    ) + contents,
  tree: (paint) =>
    rod('M16 30V18M16 22l-5-4M16 21l5-4', wood, 3.2) +
    ball(8.5, 14, 7, paint) +
    ball(23.5, 14, 7, paint) +
    ball(16, 9, 8, pale(paint, 0.08)) +
    ball(16, 16, 6, paint) +
    contents,
  soil: (paint) => path('M2 27c1-5 7-8 14-8s13 3 14 8c0 2-28 2-28 0z', paint) + contents,
  pumpkin: (paint) =>
    rod('M16 9c0-3 1-4.5 3-5.5', '#6a9a45', 2.6) +
    oval(8, 19, 6, 9, deep(paint, 0.1)) +
    oval(24, 19, 6, 9, deep(paint, 0.1)) +
    oval(12, 19, 6, 10, paint) +
    oval(20, 19, 6, 10, paint) +
    oval(16, 19, 5, 10.5, pale(paint, 0.12)) +
    contents,
};
