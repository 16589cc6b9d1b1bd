import {
  ball,
  box,
  contents,
  cream,
  deep,
  gold,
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
  translucent,
} from './pen';

const icing = (x: number, y: number, width: number, paint: string) =>
  path(`M${x} ${y}h${width}v3.5${times(4, () => `c0 3-${width / 4} 3-${width / 4} 0`)}z`, paint);

/** Cakes, sweets, drinks and vessels. */
export const treats: Record<string, Shape> = {
  cauldron: (paint) =>
    box(7.5, 26, 4, 4, 1.3, ink) +
    box(20.5, 26, 4, 4, 1.3, ink) +
    path('M4 13c-3 9 2 16 12 16s15-7 12-16z', '#51456b') +
    shine('M6 18c0 2.5.8 4.5 2.2 6', 1.6, 0.35) +
    oval(16, 12.5, 13, 3.6, '#6f6190') +
    oval(16, 12.5, 10.8, 2.5, paint) +
    contents,
  'cauldron-lid': (paint) =>
    path('M3 12.5C4 6 28 6 29 12.5c-4 3.5-22 3.5-26 0z', paint) +
    ball(16, 6.5, 2, gold) +
    shine('M8 10.5c2-1.3 5-2 8-2', 1.2, 0.5),
  bowl: (paint) =>
    oval(16, 13, 13, 3.6, '#eafaff') +
    oval(16, 13.2, 11.5, 2.7, paint) +
    contents +
    translucent(0.92, path('M3 13.5c3 3.5 23 3.5 26 0 0 8-4 13.5-10 13.5h-6C7 27 3 21.5 3 13.5z', paint)) +
    oval(16, 28, 6, 1.7, '#dff3fb') +
    shine('M6.5 18c.6 2.5 1.7 4.2 3.3 5.5', 1.6, 0.7),
  'cake-layer': (paint) =>
    path('M5 16h22v9c0 2-5 4-11 4S5 27 5 25z', '#f6c98a') +
    path('M5 20c5 2.4 17 2.4 22 0v2.4c-5 2.4-17 2.4-22 0z', cream) +
    oval(16, 16, 11, 4, paint) +
    path('M5 16c0 4 3 5 3.5 2.5S12 21.5 13 20s4 3 5.5.5S22 22 23.5 19 27 19 27 16c-5 3-17 3-22 0z', paint) +
    contents,
  'cake-tall': (paint) =>
    box(3, 20, 26, 9, 2.6, pale(paint, 0.5)) +
    icing(3, 19.5, 26, paint) +
    box(7, 11, 18, 9, 2.2, pale(paint, 0.5)) +
    icing(7, 10.5, 18, paint) +
    contents,
  'cake-three': (paint) =>
    box(2.5, 22.5, 27, 7, 2, pale(paint, 0.55)) +
    icing(2.5, 21.5, 27, paint) +
    box(6.5, 15, 19, 7, 2, pale(paint, 0.55)) +
    icing(6.5, 14, 19, paint) +
    box(10.5, 8, 11, 7, 2, pale(paint, 0.55)) +
    icing(10.5, 7, 11, paint) +
    contents,
  pie: (paint) =>
    path('M3 17h26l-3 9c-.6 1.8-1.7 2.6-3.5 2.6h-13C7.7 28.6 6.6 27.8 6 26z', steel) +
    times(9, (i) => ball(4 + i * 3, 16.5, 2.5, '#e8a85a')) +
    oval(16, 14.5, 12, 4.5, '#f3bd72') +
    oval(16, 14, 10, 3.4, paint) +
    contents,
  /** On a board, under a rolling pin. */
  dough: (paint) =>
    box(1.5, 17, 29, 12.5, 3, '#a8683c') +
    oval(16, 20.5, 12.5, 7.5, paint) +
    oval(13.5, 17.5, 7, 3.4, pale(paint, 0.4)) +
    contents +
    rod('M4 10 28 5', '#8a5230', 2.2) +
    rod('M8.6 9 23.4 6', '#d99a5a', 6),
  /** A biscuit with a wavy edge. */
  cookie: (paint) =>
    times(16, (i) => `<g transform="rotate(${i * 22.5} 16 16)">${ball(16, 4.6, 2.6, paint)}</g>`) +
    ball(16, 16, 12, paint) +
    `<circle cx="16" cy="16" r="9.8" fill="none" stroke="${deep(paint, 0.28)}" stroke-width=".8" stroke-dasharray=".1 2.46" stroke-linecap="round"/>` +
    contents,
  gingerbread: (paint) =>
    line('M16 14v8M16 14.5 6.5 13M16 14.5 25.5 13M16 21l-5 7M16 21l5 7', paint, 7) +
    ball(16, 8, 6, paint) +
    line('M5 11v4M27 11v4M9 25l4 2.5M23 25l-4 2.5', '#ffffff', 1.3) +
    ball(13.8, 7.5, 1, ink) +
    ball(18.2, 7.5, 1, ink) +
    line('M13.8 10.5c1.3 1 3 1 4.4 0', '#ffffff', 1) +
    ball(16, 16, 1.2, '#ef5350') +
    ball(16, 20, 1.2, leaf),
  cane: (paint) =>
    line('M12 29V11c0-9 13-9 13 0v2', '#ffffff', 5.6) +
    `<path d="M12 29V11c0-9 13-9 13 0v2" fill="none" stroke="${paint}" stroke-width="5.6" stroke-dasharray="3.2 3.2"/>` +
    shine('M10.8 27V11', 0.9, 0.6),
  mug: (paint) =>
    line('M23 14c8-1 7 10-1 10', deep(paint, 0.1), 2.8) +
    path('M4 10h20v13c0 4-2.5 6-6 6h-8c-3.5 0-6-2-6-6z', paint) +
    oval(14, 10, 10, 3.2, pale(paint, 0.5)) +
    oval(14, 10.2, 8.4, 2.3, '#8a5238') +
    shine('M7 15v8', 1.5, 0.45) +
    contents,
  shake: (paint) =>
    line('M19 10 23 1.5', '#ff4f6d', 2.2) +
    ball(12, 9.5, 4.6, '#fff7ee') +
    ball(19, 9.5, 4.8, '#fff7ee') +
    ball(15.5, 7, 4.4, '#ffffff') +
    contents +
    path('M6.5 11.5h19l-2.8 15.5c-.3 1.7-1.3 2.5-3 2.5h-7.4c-1.7 0-2.7-.8-3-2.5z', paint) +
    path('M6.5 11.5h19l-.7 4c-3 2.5-4.5-1-7 .5s-4 2-6-.3-3 1-4.5-.2z', pale(paint, 0.6)) +
    shine('M10.5 17l1.3 8', 1.7, 0.7),
  lolly: (paint) =>
    rod('M16 31V18', '#f4efe6', 2.6) +
    ball(16, 12, 11.5, paint) +
    times(
      6,
      (i) =>
        `<g transform="rotate(${i * 60} 16 12)"><path d="M16 12C17.5 7.5 21 6.5 24 3.8a11.5 11.5 0 0 1 3 4.7C23 8.5 19.5 9 16 12z" fill="${i % 2 ? '#ffd23d' : '#ffffff'}"/></g>`,
    ) +
    shine('M7.5 10c.8-2.8 2.5-4.6 5-5.4', 1.7, 0.8) +
    path('M16 25c-5.5 2.5-8.5.5-8.5-2.5s4-4 8.5 0zM16 25c5.5 2.5 8.5.5 8.5-2.5s-4-4-8.5 0z', '#ff3f6c') +
    ball(16, 23.8, 2.2, '#ff7f9d'),
  gingerhouse: (paint) =>
    box(22, 3, 4.5, 9, 0.8, '#a8612f') +
    oval(24.2, 3.4, 3, 1.6, '#ffffff') +
    path('M5 14h22v13.5c0 1-.5 1.5-1.5 1.5h-19c-1 0-1.5-.5-1.5-1.5z', '#c27a3e') +
    path('M16 2.5 30.5 15c.8.7.3 2-.8 2H2.3c-1.1 0-1.6-1.3-.8-2z', paint) +
    line(
      'M3 16.5c1.6 3.4 3.6 3.4 5.2 0 1.6 3.4 3.6 3.4 5.2 0 1.6 3.4 3.6 3.4 5.2 0 1.6 3.4 3.6 3.4 5.2 0 1.6 3.4 3.6 3.4 5.2 0',
      '#ffffff',
      2.2,
    ) +
    path('M12.5 29v-6a3.5 3.5 0 0 1 7 0v6z', '#7a3f22') +
    ball(8.6, 23.5, 1.9, '#ffd23d') +
    ball(23.4, 23.5, 1.9, '#ff5f7e') +
    ball(16, 10.5, 2.2, '#ffffff') +
    shine('M8 13l5-4.5', 1.3, 0.5),
};
