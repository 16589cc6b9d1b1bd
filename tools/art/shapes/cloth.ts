import {
  ball,
  box,
  cream,
  darkWood,
  deep,
  gold,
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
  turned,
  wood,
} from './pen';

const pleats = (x: number, width: number, top: number, bottom: number, paint: string, folds: number) =>
  times(folds, (i) => {
    const part = width / folds;
    const left = x + i * part;
    return path(
      `M${left} ${top}h${part + 0.2}v${bottom - top - 1}q${-part / 2} 2 ${-part - 0.2} 0z`,
      i % 2 ? deep(paint, 0.1) : pale(paint, 0.12),
    );
  });

const rail = (paint: string) => rod('M3 5h26', paint, 2.2) + ball(3, 5, 1.9, paint) + ball(29, 5, 1.9, paint);

/** Fabrics, curtains, and what they are sewn with. */
export const cloth: Record<string, Shape> = {
  /** Dotted, with a jagged edge and no core, or it would be taken for toilet paper. */
  'cloth-roll': (paint) =>
    turned(
      -30,
      box(2, 8, 28, 12, 6, paint),
      path('M6 14h22v13l-3 2-3-2-3 2-3-2-3 2-3-2-4 2z', pale(paint, 0.18)),
      times(3, (row) => times(4, (i) => ball(9.5 + i * 5 + (row % 2) * 2, 11.5 + row * 5.4, 1.3, '#ffffff'))),
      oval(28.4, 14, 2.8, 6, pale(paint, 0.45)),
      line('M28.6 10.4c2 1 2 6.4 0 7-1.4.2-1.6-4.6-.2-4.8', deep(paint, 0.35), 0.9),
    ),
  /** Folded, with a ribbon around them. */
  cloths: (paint) =>
    [deep(paint, 0.25), '#ffd65c', paint]
      .map((colour, i) => {
        const y = 21.4 - i * 6.8;
        return (
          path(`M7 ${y}h21.5c1 0 1 7 0 7H7c-5 0-5-7 0-7z`, colour) +
          line(`M8 ${y + 2.4}h20.4M8 ${y + 4.7}h20.4`, deep(colour, 0.3), 0.7, 0.5) +
          times(4, (spot) => ball(10 + spot * 5, y + 3.5, 1.1, pale(colour, 0.65)))
        );
      })
      .join('') +
    box(14.8, 7.3, 3.4, 21.5, 0.6, '#ffffff') +
    path('M16.5 8.5c-5 1-8-1-7-3.8s5.5-1.7 7 3.8zM16.5 8.5c5 1 8-1 7-3.8s-5.5-1.7-7 3.8z', '#ffffff') +
    ball(16.5, 7.8, 1.8, pale(paint, 0.5)),
  blinds: (paint) =>
    times(7, (i) => box(4, 6 + i * 3.1, 24, 2.5, 0.9, i % 2 ? paint : pale(paint, 0.3))) +
    line('M25 6v22', cream, 0.8) +
    ball(25, 28.5, 1.3, gold) +
    box(3, 3, 26, 3.6, 1.5, deep(paint, 0.2)),
  'curtain-short': (paint) => pleats(5, 22, 5.5, 18, paint, 6) + rail(wood),
  'curtain-pair': (paint) =>
    box(6, 6, 20, 22, 1, '#aee4fb') +
    translucent(0.7, path('M6 20c5-4 9 0 20-3v11H6z', '#8fd06a')) +
    pleats(4, 9, 5.5, 29, paint, 3) +
    pleats(19, 9, 5.5, 29, paint, 3) +
    rail(wood),
  'curtain-tied': (paint) =>
    box(6, 6, 20, 22, 1, '#ffdf9c') +
    path('M3.5 5h12C15 13 10 17 6 19c2 4 2 7 1.5 10h-4z', paint) +
    path('M28.5 5h-12c.5 8 5.5 12 9.5 14-2 4-2 7-1.5 10h4z', paint) +
    line(
      'M7 7c0 6-1 9-2 11M11 7c-.5 5-2 8-4.5 10.5M25 7c0 6 1 9 2 11M21 7c.5 5 2 8 4.5 10.5',
      deep(paint, 0.25),
      0.8,
      0.7,
    ) +
    rod('M3.5 18.5l4 1M28.5 18.5l-4 1', gold, 1.9) +
    rail(gold),
  'curtain-royal': (paint) =>
    path('M3 8h10.5C13 15 9 18 6.5 20c2 3 2 6 1.5 9H3z', paint) +
    path('M29 8H18.5c.5 7 4.5 10 7 12-2 3-2 6-1.5 9h5z', paint) +
    line(
      'M6 11c0 5-.5 7-1.5 9M10 11c-.5 4-2 6-4 8M26 11c0 5 .5 7 1.5 9M22 11c.5 4 2 6 4 8',
      deep(paint, 0.3),
      0.8,
      0.7,
    ) +
    path('M2 4h28v5c-2.3 4.5-5.7 4.5-7 .5-2 5-5.7 5-7 0-1.3 5-5 5-7 0-1.3 4-4.7 4-7-.5z', deep(paint, 0.06)) +
    line('M2 9c2.3 4.5 5.7 4.5 7 .5 2 5 5.7 5 7 0 1.3 5 5 5 7 0 1.3 4 4.7 4 7-.5', gold, 1.3) +
    rod('M3 20l4.5 1M29 20l-4.5 1', gold, 1.9) +
    box(1.2, 2, 29.6, 3.4, 1.6, gold),
  'sewing-machine': (paint) =>
    box(2, 24.5, 28, 4.5, 1.5, darkWood) +
    path(
      'M4 7c0-1.7 1-2.7 2.7-2.7h17.8c3.2 0 4.5 1.7 4.5 4.7v15.5h-8V13H11v5H5.5v-5C4.5 12.5 4 12 4 11z',
      paint,
    ) +
    ball(27, 11, 3.4, steel) +
    ball(27, 11, 1.5, gold) +
    rod('M8.3 17v6.5', steel, 1.2) +
    box(5.5, 22.6, 12, 2.2, 1, steel) +
    box(16, 1.5, 4, 3.6, 0.8, '#ff6f91') +
    line('M8 8.5h9', gold, 1.2) +
    shine('M7 6.3h8', 0.8, 0.6),
  pincushion: (paint) =>
    oval(16, 20, 12, 8.5, paint) +
    line('M16 11.8c-5 3-6 12-2 16.5M16 11.8c5 3 6 12 2 16.5', deep(paint, 0.35), 0.9, 0.6) +
    [
      [9, 14, 6, 6, '#ffd23d'],
      [15, 12, 15, 3.5, '#4ab8ff'],
      [22, 14, 26, 6.5, '#7ad15b'],
    ]
      .map(
        ([x, y, tipX, tipY, colour]) =>
          line(`M${x} ${y}L${tipX} ${tipY}`, steel, 0.9) +
          ball(Number(tipX), Number(tipY), 1.9, String(colour)),
      )
      .join(''),
  /** A checked napkin over the contents of a basket. */
  cover: (paint) =>
    path('M2.5 19C4 8 10 5.5 16 5.5S28 8 29.5 19l1.5 5-5-2-5 2.5-5-2.5-5 2.5-5-2.5-5 2z', '#ffffff') +
    line('M9 8.5 7 21M16 6v16M23 8.5l2 12.5', paint, 2.4, 0.8) +
    line('M5 12c6-2.4 16-2.4 22 0M3.5 18c8-2.4 17-2.4 25 0', paint, 2.4, 0.5),
  /** Hangs over a corner of a dressing table's mirror until the mirror can be used. */
  drape: (paint) =>
    path(
      'M2 14C2 6 8 1 17 1c3 0 4.5 2 3 4-3 3.5-5.5 5-6 9-.4 3-1 6-3.5 6.5S7.5 19 6 21c-2 1.5-4-2-4-7z',
      paint,
    ) + line('M6 17C5.5 10 9 5 15 3M10 17c-.5-5 2-9 7-12', deep(paint, 0.3), 1, 0.6),
};
