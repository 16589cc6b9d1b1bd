import { ball, box, deep, gold, line, oval, pale, path, rod, type Shape, shine, steel, turned } from './pen';

/** Taps, pipes, a washbasin and a shower. */
export const plumbing: Record<string, Shape> = {
  faucet: (paint) =>
    rod('M15 27V12c0-4 2-5.5 5-5.5s5.5 1.5 5.5 5.5v3', paint, 4.2) +
    box(9, 25.5, 12, 3.5, 1.5, deep(paint, 0.1)) +
    rod('M7 17.5h7', paint, 2.2) +
    ball(6.5, 17.5, 2.5, pale(paint, 0.2)) +
    box(23, 14.5, 5, 2.2, 1, deep(paint, 0.15)),
  'faucet-old': (paint) =>
    rod('M4 16h16c4 0 5.5 2 5.5 6v1', paint, 5) +
    box(2, 12, 3.5, 8, 1.2, deep(paint, 0.15)) +
    rod('M14 15V9', paint, 2.6) +
    rod('M8.5 8h11', '#ef5350', 2.8) +
    box(22.5, 22, 6, 2.4, 1, deep(paint, 0.15)),
  'faucet-pair': (paint) =>
    rod('M6 25h20', paint, 4) +
    rod('M16 24V11c0-3 1.5-4.5 3.5-4.5S23 8 23 11v2', paint, 3.6) +
    rod('M7 24v-5M25 24v-5', paint, 2.4) +
    rod('M4 17.5h6', '#ef5350', 2.8) +
    rod('M22 17.5h6', '#3f9bf0', 2.8) +
    box(20.8, 12.5, 4.4, 2, 0.9, deep(paint, 0.15)) +
    box(4.5, 25.5, 23, 3, 1.4, deep(paint, 0.1)),
  'faucet-shower': (paint) =>
    rod('M10 28V8c0-3 1.5-4.5 4-4.5h5c2.5 0 3.5 1.5 3.5 4', paint, 2.6) +
    path('M16 12c0-3 3-5 6.5-5s6.5 2 6.5 5z', paint) +
    line('M18.5 14.5v3M22.5 14.5v4.5M26.5 14.5v3M20.5 20v3M24.5 20.5v3', '#58c4ff', 1.5) +
    box(6, 19.5, 8, 4, 2, paint) +
    rod('M3.5 21.5h3', gold, 2.6),
  /** A crack and two drops, drawn over a tap. */
  leak: () =>
    [
      'M26 19c2 3 3 4.2 3 6a3 3 0 0 1-6 0c0-1.8 1-3 3-6z',
      'M5 20c1.3 2 2 3 2 4.2a2 2 0 0 1-4 0c0-1.2.7-2.2 2-4.2z',
    ]
      .map((d) => path(d, '#4cb7ff'))
      .join('') + line('M14 9l2.5 3-2 2.5 2.5 3', '#3a2a44', 1.1, 0.8),
  puddle: (paint) => oval(16, 27.5, 15, 3.6, deep(paint, 0.05)) + oval(13, 26.8, 8, 1.6, pale(paint, 0.45)),
  gasket: (paint) =>
    `<path fill-rule="evenodd" d="M16 5a11 11 0 1 0 0 22 11 11 0 0 0 0-22zm0 6a5 5 0 1 1 0 10 5 5 0 0 1 0-10z" fill="${deep(paint, 0.1)}"/>` +
    line('M8.5 13c1.2-3 4-5 7.5-5', pale(paint, 0.5), 1.4),
  /** One sees into its upper end. */
  pipe: (paint) =>
    turned(
      45,
      rod('M16 27V6', paint, 7.4),
      box(9.5, 24.5, 13, 4, 1.5, deep(paint, 0.1)),
      box(9.5, 4, 13, 4.5, 1.5, deep(paint, 0.05)),
      oval(16, 4.3, 6.5, 2.6, pale(paint, 0.35)),
      oval(16, 4.3, 4.2, 1.6, deep(paint, 0.75)),
    ),
  elbow: (paint) =>
    rod('M8 27V16c0-5 3-8 8-8h11', paint, 7.4) + rod('M3.5 25h9M24.5 3.5v9', deep(paint, 0.08), 3.6),
  valve: (paint) =>
    rod('M3 23h26', steel, 6) +
    rod('M4 19v8M28 19v8', steel, 3) +
    rod('M16 22V12', steel, 3) +
    `<circle cx="16" cy="10" r="7" fill="none" stroke="${deep(paint, 0.1)}" stroke-width="2.8"/>` +
    rod('M10 10h12M16 4v12', paint, 1.8) +
    ball(16, 10, 2, gold),
  siphon: (paint) =>
    rod('M10 3v15c0 4 2 6.5 5.5 6.5S21 22 21 18v-4h8', paint, 4.6) +
    box(6, 5.5, 8, 3.4, 1.2, deep(paint, 0.12)) +
    box(17, 14.5, 8, 3.4, 1.2, deep(paint, 0.12)) +
    box(11, 24.5, 9, 4, 1.5, deep(paint, 0.12)),
  washbasin: (paint) =>
    path('M12 19h8l1.5 10h-11z', deep(paint, 0.08)) +
    rod('M16 12V7c0-2 3.5-2 3.5 0v1', steel, 2) +
    path('M3 12h26c0 6-4 9.5-9 9.5h-8C7 21.5 3 18 3 12z', paint) +
    oval(16, 12, 13.5, 2.8, pale(paint, 0.3)) +
    oval(16, 12.2, 10, 1.7, '#6cc6f5'),
  /** A shower cubicle. */
  cabin: (paint) =>
    box(4, 2.5, 24, 24, 1.4, '#cdeffc') +
    rod('M9 12V7.5c0-1.6 1-2.5 2.6-2.5H16', steel, 1.9) +
    path('M11 10.5c0-3 2-4.5 5-4.5s5 1.5 5 4.5z', gold) +
    line('M12.5 13v3M16 13v4.5M19.5 13v3M14 19v3M18 19.5v3', '#3fa9f5', 1.6) +
    shine('M24 6v14M21.8 7v4', 1.4, 0.9) +
    `<rect x="4" y="2.5" width="24" height="24" rx="1.4" fill="none" stroke="${paint}" stroke-width="2.2"/>` +
    box(1.8, 25, 28.4, 4.8, 1.6, paint),
};
