import {
  ball,
  box,
  contents,
  cream,
  deep,
  flat,
  gold,
  line,
  mix,
  moved,
  oval,
  pale,
  path,
  rod,
  type Shape,
  shine,
  steel,
  times,
  translucent,
  turned,
  wood,
} from './pen';

const chestBody = (paint: string, metal: string) =>
  box(4, 15, 24, 12.5, 2.2, paint) +
  line('M4.6 21h22.8', deep(paint, 0.35), 0.7, 0.7) +
  box(6.2, 15, 3, 12.5, 0.6, metal) +
  box(22.8, 15, 3, 12.5, 0.6, metal) +
  box(3.4, 14, 25.2, 2.8, 1.3, metal) +
  box(13.2, 13.2, 5.6, 6.6, 1.6, metal) +
  ball(16, 16, 1.1, '#5b3417') +
  line('M16 16v2', '#5b3417', 0.9);

/** A flat wooden board, a little darker at the bottom. */
function board(x: number, y: number, width: number, height: number, corner: number, colour: string) {
  const id = `board${colour.slice(1)}`;
  return `<linearGradient id="${id}" x2="0" y2="1"><stop stop-color="${colour}"/><stop offset="1" stop-color="${mix(colour, '#5a1c18', 0.3)}"/></linearGradient><rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${corner}" fill="url(#${id})"/>`;
}

/**
 * A moving box, seen from above, that covers a whole cell. Its tape and print are faint, as it has to catch the eye
 * less than the items on free cells.
 */
const lid =
  (turn: number, print = ''): Shape =>
  (paint) =>
    board(1.3, 1.3, 29.4, 29.4, 3.6, paint) +
    turned(
      turn,
      flat('M1.3 13.4h29.4v5.2H1.3z', pale(paint, 0.5), 0.55),
      line('M1.3 16h29.4', deep(paint, 0.35), 0.5, 0.5),
    ) +
    line('M3.4 2.2h25.2', pale(paint, 0.25), 0.7, 0.7) +
    flat(print, mix(paint, '#4a2410', 0.7), 0.6);

const openLid = (paint: string, metal: string, inside = deep(paint, 0.5)) =>
  path('M4.8 12C5 5.5 6.5 1.5 10 1.5h12c3.5 0 5 4 5.2 10.5l.8 7H4z', paint) +
  path('M6.6 12.5c.2-5 1.4-8.6 4-8.6h10.8c2.6 0 3.8 3.6 4 8.6l.6 6.5H6z', inside) +
  line('M4.8 12C5 5.5 6.5 1.5 10 1.5h12c3.5 0 5 4 5.2 10.5', metal, 1.5);

const openBody = (paint: string, metal: string) =>
  box(3.6, 18.5, 24.8, 11, 2.2, paint) +
  box(6.6, 18.5, 2.2, 11, 0.6, metal) +
  box(23.2, 18.5, 2.2, 11, 0.6, metal) +
  box(3, 17.8, 26, 2, 1, metal) +
  box(13.4, 17, 5.2, 6, 1.5, metal) +
  ball(16, 19.6, 1, '#5b3417') +
  line('M16 19.6v1.7', '#5b3417', 0.8);

const heart =
  'M16 29.5C6 22 2 17 2 11 2 6.5 5.2 3 9.2 3c3 0 5.4 1.6 6.8 4.2C17.4 4.6 19.8 3 22.8 3 26.8 3 30 6.5 30 11c0 6-4 11-14 18.5z';

const slats = (paint: string, top: number) =>
  times(3, (i) => box(3, top + i * 4.6, 26, 4.1, 1, paint)) +
  box(3.4, top - 0.6, 3.6, 14.8, 1, pale(paint, 0.15)) +
  box(25, top - 0.6, 3.6, 14.8, 1, pale(paint, 0.15)) +
  [5.2, 26.8].map((x) => ball(x, top + 2, 0.6, steel) + ball(x, top + 11, 0.6, steel)).join('');

/** Containers, closed or open. */
export const boxes: Record<string, Shape> = {
  'closed-cell': lid(0),
  'closed-cell-up': lid(0, 'M24.2 3.6l2.9 3.4h-1.7v3h-2.4V7h-1.7zM20.6 10.8h7.2v.9h-7.2z'),
  'closed-cell-home': lid(90, 'M21 25l4-3.6 4 3.6h-1.3v3.6h-5.4V25z'),
  carton: (paint) =>
    path('M6.4 5h19.2l3.2 8H3.2z', pale(paint, 0.3)) +
    box(3, 12, 26, 16.5, 2, paint) +
    path('M13.4 5h5.2l.9 7.4v4.4l-1.8-1.2-1.7 1.2-1.7-1.2-1.8 1.2v-4.4z', cream) +
    line('M5 26h5M5 23.8h3', deep(paint, 0.4), 0.8, 0.6),
  'carton-open': (paint) =>
    path('M6 8.5h20l2.6 6.5H3.4z', deep(paint, 0.45)) +
    contents +
    box(3.4, 14.5, 25.2, 14, 1.8, paint) +
    path('M3.6 14.6h11.6l-2.4 5H.8z', pale(paint, 0.3)) +
    path('M16.8 14.6h11.6l2.8 5h-12z', pale(paint, 0.3)) +
    line('M5.6 26h5', deep(paint, 0.4), 0.8, 0.6),
  crate: (paint) => box(4, 10.8, 24, 6, 1, deep(paint, 0.45)) + contents + slats(paint, 15),
  chest: (paint) =>
    path('M4 15.5v-3C4 7.4 7 5 11.2 5h9.6C25 5 28 7.4 28 12.5v3z', paint) +
    path('M6.2 15V9.7C7 7.8 8 6.3 9.2 5.3V15z', gold) +
    path('M25.8 15V9.7c-.8-1.9-1.8-3.4-3-4.4V15z', gold) +
    shine('M12 7.3h7', 1, 0.4) +
    chestBody(paint, gold),
  /** Its front is low, so it holds its things a little lower and smaller. */
  'chest-open': (paint) => openLid(paint, gold) + moved(0.3, 2.2, 0.98, contents) + openBody(paint, gold),
  /** Golden, with rays in the lid. Its bands, feet and jewel have the given colour. */
  'chest-royal': (paint) =>
    openLid(gold, paint, '#fff0b0') +
    times(5, (i) => line(`M16 17 ${5.6 + i * 5.2} ${[9, 5, 3.6, 5, 9][i]}`, gold, 0.9, 0.7)) +
    moved(0.8, 1.8, 0.95, contents) +
    ball(5.6, 29, 2.2, paint) +
    ball(26.4, 29, 2.2, paint) +
    openBody(gold, paint) +
    ball(16, 24, 4, cream) +
    ball(16, 24, 2.9, paint),
  heartbox: (paint) =>
    path(heart, deep(paint, 0.12)) +
    moved(2.2, 1.4, 0.86, path(heart, pale(paint, 0.25))) +
    line('M4.6 17c7 3.4 15.8 3.4 22.8 0', gold, 3) +
    ball(16, 19.4, 3.6, gold) +
    ball(16, 18.7, 1.1, '#5b3417') +
    line('M16 19v2', '#5b3417', 1) +
    shine('M7.5 11c.2-1.8 1.2-3 2.8-3.2', 1.6, 0.7),
  'heartbox-open': (paint) =>
    path(heart, gold) +
    moved(1.5, 1, 0.906, path(heart, paint)) +
    moved(4, 2.5, 0.75, path(heart, deep(paint, 0.4))) +
    moved(0.8, 2.8, 0.95, contents) +
    path('M2.5 19.5h27c0 6-5 10.5-13.5 10.5S2.5 25.5 2.5 19.5z', paint) +
    rod('M3 19.8h26', gold, 2.4) +
    moved(11, 20.6, 0.31, path(heart, '#ffffff')),
  case: (paint) =>
    rod('M11.5 10V7.2c0-1.4.8-2.2 2.2-2.2h4.6c1.4 0 2.2.8 2.2 2.2V10', deep(paint, 0.3), 2) +
    box(2.8, 9, 26.4, 18.5, 3.4, paint) +
    box(2.8, 16, 26.4, 2.2, 0.4, deep(paint, 0.25)) +
    box(7, 14.5, 3.6, 5, 1, gold) +
    box(21.4, 14.5, 3.6, 5, 1, gold) +
    shine('M6 11.5h14', 1, 0.35),
  'case-open': (paint) =>
    box(3.5, 3.5, 25, 14, 2.6, paint) +
    box(5.2, 5.2, 21.6, 12, 1.6, deep(paint, 0.5)) +
    contents +
    box(2.8, 17.5, 26.4, 10.5, 2.6, paint) +
    box(7, 16.6, 3.4, 4, 0.9, gold) +
    box(21.6, 16.6, 3.4, 4, 0.9, gold) +
    rod('M12.5 24h7', deep(paint, 0.35), 1.6),
  safe: (paint) =>
    box(4.5, 26, 4.5, 3.5, 1, deep(paint, 0.5)) +
    box(23, 26, 4.5, 3.5, 1, deep(paint, 0.5)) +
    box(3, 3, 26, 24.5, 3.4, paint) +
    box(5.8, 5.8, 20.4, 19, 2, pale(paint, 0.16)) +
    ball(16, 15.3, 5.6, steel) +
    ball(16, 15.3, 3.9, pale(steel, 0.4)) +
    times(3, (i) => `<g transform="rotate(${i * 60} 16 15.3)">${rod('M12.2 15.3h7.6', gold, 1.3)}</g>`) +
    ball(16, 15.3, 1.3, gold),
  basket: (paint) =>
    line('M6 16C6 5.5 10.5 3 16 3s10 2.5 10 13', deep(paint, 0.3), 2.3) +
    line('M6 16C6 5.5 10.5 3 16 3s10 2.5 10 13', paint, 1.4) +
    contents +
    path('M4 16h24l-2.6 11c-.4 1.6-1.3 2.3-2.9 2.3H9.5c-1.6 0-2.5-.7-2.9-2.3z', paint) +
    times(4, (row) =>
      times(6, (i) =>
        box(
          5.9 + row * 0.5 + i * (3.5 - row * 0.17),
          18.8 + row * 2.6,
          2.5,
          1.5,
          0.7,
          row % 2 === i % 2 ? pale(paint, 0.4) : deep(paint, 0.18),
        ),
      ),
    ) +
    box(2.8, 14.6, 26.4, 3.4, 1.7, pale(paint, 0.2)),
  /** An open toolbox, carried by the pole over it. */
  tray: (paint) =>
    path('M2.6 20 5.6 5.4c.3-1.4 3-1.4 3.3 0L10 20z', deep(paint, 0.25)) +
    path('M29.4 20 26.4 5.4c-.3-1.4-3-1.4-3.3 0L22 20z', deep(paint, 0.25)) +
    contents +
    rod('M4.6 7h22.8', wood, 3) +
    box(1.6, 18.5, 28.8, 10.5, 1.8, paint) +
    box(1.6, 18.5, 28.8, 2.8, 1.4, pale(paint, 0.35)) +
    ball(5, 25, 0.9, gold) +
    ball(27, 25, 0.9, gold) +
    shine('M9 25h10', 1.1, 0.35),
  sack: (paint) =>
    path('M12 8 9 4.2C11 3 13 4.4 16 3.3c3 1.1 5-.3 7 .9L20 8z', paint) +
    path(
      'M12.3 8.5h7.4c5.3 4.5 8.3 8.7 8.3 13.3 0 4.7-3.7 7.2-12 7.2S4 26.5 4 21.8c0-4.6 3-8.8 8.3-13.3z',
      paint,
    ) +
    rod('M11.8 8.7h8.4', gold, 2) +
    shine('M8.5 19c.5-2 1.4-3.8 2.7-5.4', 1.3, 0.35) +
    contents,
  'sack-open': (paint) =>
    oval(16, 12, 9.5, 3.4, deep(paint, 0.5)) +
    contents +
    path(
      'M5.8 11.5c3 2.6 17.4 2.6 20.4 0 1.5 4 2.3 7.5 2.3 11 0 4.5-4 6.5-12.5 6.5S3.5 27 3.5 22.5c0-3.5.8-7 2.3-11z',
      paint,
    ) +
    line('M6 12.3c4.5 2.8 15.5 2.8 20 0', pale(paint, 0.45), 2.4) +
    shine('M7.5 22c0-2 .3-3.6.8-5', 1.3, 0.35),
  pot: (paint) =>
    contents +
    path('M7.3 17h17.4l-2 10c-.3 1.4-1 2-2.4 2h-8.6c-1.4 0-2.1-.6-2.4-2z', paint) +
    box(5.5, 13.8, 21, 4.6, 1.6, pale(paint, 0.15)) +
    shine('M10.5 21l.8 4.5', 1.2, 0.3),
  planter: (paint) =>
    box(4, 14, 24, 5, 1.5, '#6a4027') +
    contents +
    box(2.5, 17, 27, 5.4, 1.2, paint) +
    box(2.5, 22.6, 27, 5.4, 1.2, paint) +
    box(4.5, 16.3, 3, 12.7, 0.8, pale(paint, 0.25)) +
    box(24.5, 16.3, 3, 12.7, 0.8, pale(paint, 0.25)),
  jar: (paint) =>
    box(6, 8, 20, 21, 5, '#d8f1fb') +
    contents +
    translucent(0.2, box(6, 8, 20, 21, 5, '#bfe6f7')) +
    box(8, 3.5, 16, 5.5, 1.8, paint) +
    line('M8.5 6.3h15', deep(paint, 0.25), 0.7, 0.6) +
    shine('M9 13v9', 1.6, 0.8),
  gift: (paint) =>
    box(4.5, 13, 23, 16, 2, paint) +
    box(3, 9.5, 26, 6, 1.8, pale(paint, 0.2)) +
    box(13.7, 9.5, 4.6, 19.5, 0.3, gold) +
    path('M16 9.8C10 10.5 7 8.5 7.5 5.8 8 3 13 3.5 16 9.8z', gold) +
    path('M16 9.8c6 .7 9-1.3 8.5-4C24 3 19 3.5 16 9.8z', gold) +
    ball(16, 9, 2, gold),
  'gift-open': (paint) =>
    box(5, 12, 22, 5, 1.2, deep(paint, 0.5)) +
    contents +
    box(4.5, 15.5, 23, 13.5, 2, paint) +
    box(13.7, 15.5, 4.6, 13.5, 0.3, gold) +
    box(3.5, 14.5, 25, 3, 1.4, pale(paint, 0.25)),
  bag: (paint) =>
    contents +
    path('M5.2 14.5h21.6l1.8 12.3c.2 1.5-.6 2.2-2 2.2H5.4c-1.4 0-2.2-.7-2-2.2z', paint) +
    box(4.8, 13.5, 22.4, 2.8, 1, pale(paint, 0.3)) +
    line('M11 16.5c0 7 10 7 10 0', cream, 1.9) +
    shine('M7.6 18.5l-.8 7', 1.3, 0.35),
  /** A tin of paint, with a drop that runs down. */
  tin: (paint) =>
    line('M5.5 11C5 3.5 27 3.5 26.5 11', steel, 1.3) +
    path('M5 10.5h22v15c0 2-5 3.7-11 3.7S5 27.5 5 25.5z', steel) +
    path('M5 14.5c5 2 17 2 22 0v8c-5 2-17 2-22 0z', paint) +
    oval(16, 10.5, 11, 3.5, pale(steel, 0.4)) +
    oval(16, 10.7, 9, 2.5, paint) +
    path('M9 12.5c1 .6 2.4.9 4 1.1v4c0 2.2-2.4 2.2-2.4 0v-1.5c0-1-1.6-1-1.6-2.2z', paint),
  /** A wrapped packet that shows what is in it. */
  pack: (paint) =>
    path(
      'M5 8c1.5-1 3 .6 4.5 0s3 .6 4.5 0 3 .6 4.5 0 3 .6 4.5 0 3 .6 4 0v19c-1.5 1-2.5-.6-4 0s-3-.6-4.5 0-3-.6-4.5 0-3-.6-4.5 0-3-.6-4.5 0z',
      paint,
    ) +
    box(7.5, 11, 17, 13, 3, pale(paint, 0.55)) +
    contents +
    shine('M7.2 10.5v13', 1, 0.4),
};
