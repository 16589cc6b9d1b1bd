import { box, disc, group, type Ink, oval, path, round } from '../../ui/draw';
import { bush, rose } from './plants';
import { times } from './scatter';

export type Paint = readonly [light: string, deep: string];

/** Boards that overlap, with the origin at the lower left corner. */
export const siding = (ink: Ink, width: number, height: number, [light, deep]: Paint) =>
  [
    box(0, -height, width, height, 0, { fill: ink.down(light, deep) }),
    ...times(Math.floor(height / 27), (i) => {
      const y = -height + (i + 1) * 27;
      return path(`M0 ${y}H${width}`, { stroke: '#7a4a30', thick: 3, opacity: 0.16 });
    }),
    ...times(Math.floor(height / 27), (i) =>
      path(`M0 ${-height + (i + 1) * 27 + 3}H${width}`, { stroke: '#fff', thick: 2, opacity: 0.35 }),
    ),
  ].join('');

/** Rows of round tiles within an outline, which lies in the given rectangle. */
export function tiles(
  ink: Ink,
  outline: string,
  [x, y, width, height]: readonly [x: number, y: number, width: number, height: number],
  paint: Paint,
) {
  const rows = times(Math.ceil(height / 30), (row) => {
    const top = y + row * 30;
    const shift = row % 2 ? -19 : 0;
    const arcs = times(Math.ceil(width / 38) + 1, () => 'q19 22 38 0').join('');
    return [
      path(`M${x + shift} ${top + 14}${arcs}`, { stroke: '#3f1732', thick: 5, opacity: 0.22 }),
      path(`M${x + shift} ${top + 9}${arcs}`, { stroke: '#fff', thick: 3, opacity: 0.16 }),
    ].join('');
  });
  return [
    path(outline, { fill: ink.down(...paint) }),
    group({ clip: ink.clip(`<path d="${outline}"/>`) }, ...rows),
  ].join('');
}

interface WindowLook {
  width: number;
  height: number;
  shutters?: Paint;
  /** A box of flowers on the sill. */
  box?: boolean;
}

/** A window with the origin at the middle of its sill. */
export function houseWindow(ink: Ink, { width: w, height: h, shutters, box: hasBox }: WindowLook) {
  const glass = ink.down('#bfe9f7', '#8cc9e6', '#d8f2ee');
  const side = (x: number) =>
    shutters
      ? [
          box(x, -h - 4, 36, h + 8, 5, { fill: ink.across(...shutters) }),
          ...times(Math.floor((h - 8) / 17), (i) =>
            box(x + 7, -h + 8 + i * 17, 22, 9, 3, { fill: '#10352f', opacity: 0.24 }),
          ),
        ].join('')
      : '';
  const flowers = ['#ff7f9c', '#ffd35c', '#ff9fb8', '#fff', '#ff7f9c'];
  return [
    side(-w / 2 - 46),
    side(w / 2 + 10),
    box(-w / 2 - 11, -h - 11, w + 22, h + 22, 9, { fill: '#fffaf0' }),
    box(-w / 2 - 11, -h - 11, w + 22, 6, 3, { fill: '#7a4a30', opacity: 0.16 }),
    box(-w / 2, -h, w, h, 4, { fill: glass }),
    path(
      `M${-w / 2 + 8} ${round(-h * 0.3)}L${round(w * 0.02)} ${-h + 6}H${round(w * 0.24)}L${-w / 2 + 8} ${round(-h * 0.08)}Z`,
      {
        fill: '#fff',
        opacity: 0.4,
      },
    ),
    path(
      `M${-w / 2} ${-h}H${w / 2}Q${round(w * 0.3)} ${round(-h * 0.78)} ${round(w * 0.4)} ${round(-h * 0.42)}L${w / 2} ${round(-h * 0.4)}V${-h}Q0 ${round(-h * 0.84)} ${-w / 2} ${-h}V${round(-h * 0.4)}L${round(-w * 0.4)} ${round(-h * 0.42)}Q${round(-w * 0.3)} ${round(-h * 0.78)} ${-w / 2} ${-h}Z`,
      {
        fill: '#fff6e6',
        opacity: 0.75,
      },
    ),
    path(`M0 ${-h}V0M${-w / 2} ${round(-h * 0.52)}H${w / 2}`, { stroke: '#fffaf0', thick: 7 }),
    box(-w / 2 - 20, 8, w + 40, 14, 6, { fill: '#fffaf0' }),
    box(-w / 2 - 20, 17, w + 40, 6, 3, { fill: '#b98a64', opacity: 0.5 }),
    hasBox
      ? [
          ...times(5, (i) =>
            bush(
              -w / 2 + 8 + (i * (w - 16)) / 4,
              10,
              17,
              { light: '#b8e06a', base: '#7dbb45', deep: '#4b8a3a' },
              i + 2,
            ),
          ),
          ...flowers.map((colour, i) =>
            rose(round(-w / 2 + 4 + (i * (w - 8)) / 4), -10 - (i % 2) * 8, 8, colour),
          ),
          box(-w / 2 - 8, 2, w + 16, 24, 6, { fill: ink.down('#e59a66', '#b5653f') }),
        ].join('')
      : '',
  ].join('');
}

/** A front door with the origin at the middle of its lower edge. */
export function frontDoor(ink: Ink) {
  return [
    path('M-70 0V-176Q-70 -246 0 -246Q70 -246 70 -176V0Z', { fill: '#fffaf0' }),
    path('M-57 0V-174Q-57 -232 0 -232Q57 -232 57 -174V0Z', { fill: ink.across('#57b3a5', '#2f7f7c') }),
    path('M-40 -122V-168Q-40 -214 0 -214Q40 -214 40 -168V-122Z', { fill: ink.down('#fff3c4', '#ffd27d') }),
    path('M0 -214V-122M-40 -164H40', { stroke: '#2f7f7c', thick: 6 }),
    ...[-40, 6].map((x) => box(x, -104, 34, 82, 7, { fill: '#1f605f', opacity: 0.5 })),
    ...[-40, 6].map((x) => box(x, -104, 34, 5, 2.5, { fill: '#12403f', opacity: 0.5 })),
    path('M-50 -8V-172Q-50 -222 -8 -227', { stroke: '#fff', thick: 4, opacity: 0.4 }),
    disc(46, -108, 7.5, { fill: '#ffd76b' }),
    disc(44, -110, 2.6, { fill: '#fff' }),
  ].join('');
}

export const wallLamp = (ink: Ink) =>
  [
    disc(0, 0, 64, { fill: ink.round('#ffe49a/0.6', '#ffd06a/0.2', '#ffc65a/0') }),
    path('M-4 -34H4V-18H-4Z', { fill: '#4a3048' }),
    path('M-15 -18H15L11 22H-11Z', { fill: ink.down('#fff6c4', '#ffc24d') }),
    box(-19, -24, 38, 9, 4, { fill: '#4a3048' }),
    box(-14, 19, 28, 8, 4, { fill: '#4a3048' }),
  ].join('');

/** Stone steps, each wider than the one above. The origin is the middle of the top one's upper edge. */
export const steps = (ink: Ink, width: number, count: number) =>
  times(count, (i) => {
    const w = width + i * 44;
    return [
      box(-w / 2, i * 20, w, 24, 7, { fill: ink.down('#f3e4cf', '#c9ae92') }),
      box(-w / 2 + 6, i * 20 + 2, w - 12, 6, 3, { fill: '#fff', opacity: 0.5 }),
    ].join('');
  }).join('');

/** A garage door, with the origin at the middle of its lower edge. */
export function garageDoor(ink: Ink, width: number, height: number, isBroken = false) {
  const row = height / 4;
  const pane = (x: number, y: number) =>
    isBroken
      ? box(x, y, 48, 30, 4, { fill: '#40464a' })
      : [
          box(x, y, 48, 30, 5, { fill: ink.down('#c4ebf7', '#8fcbe6') }),
          path(`M${x + 6} ${y + 24}L${x + 24} ${y + 4}H${x + 34}L${x + 12} ${y + 26}Z`, {
            fill: '#fff',
            opacity: 0.5,
          }),
        ].join('');
  const paint: Paint = isBroken ? ['#bfb6a8', '#938a7e'] : ['#fffaf0', '#e6d5be'];
  const section = (i: number) => {
    const y = -height + i * row;
    const panes = i === 0 ? times(4, (k) => pane(-width / 2 + 22 + k * ((width - 92) / 3), y + 14)) : [];
    const panels =
      i > 0
        ? times(4, (k) => {
            const x = -width / 2 + 18 + k * ((width - 92) / 3);
            return [
              box(x, y + 12, 56, row - 26, 5, { fill: '#7a4a30', opacity: isBroken ? 0.2 : 0.12 }),
              box(x + 3, y + 16, 50, row - 31, 4, { fill: ink.down(...paint) }),
            ].join('');
          })
        : [];
    const body = [
      box(-width / 2, y, width, row - 3, 3, { fill: ink.down(...paint) }),
      ...panes,
      ...panels,
    ].join('');
    // All but the uppermost section have come off their rail.
    const tilt = isBroken ? ['', `rotate(-2 ${-width / 2} ${y})`, `rotate(4 ${width / 2} ${y})`][i] : '';
    return group(tilt ? { move: tilt } : {}, body);
  };
  // The lowest section of a broken door is missing.
  const shown = isBroken ? [0, 1, 2] : [0, 1, 2, 3];
  const details = isBroken
    ? [
        path(
          `M${-width / 2 + 30} ${-row * 2.4}l26 20l-8 18l30 16M${width / 2 - 90} ${-row * 3.1}l-18 26l20 10`,
          {
            stroke: '#5a5148',
            thick: 5,
            opacity: 0.8,
          },
        ),
        path(`M${-width / 2 + 84} ${-row * 1.5}q30 -26 54 -4q10 26 -20 34q-36 0 -34 -30Z`, {
          fill: '#b0673a',
          opacity: 0.5,
        }),
        path(`M${width / 2 - 70} ${-row * 2.2}q24 -14 36 6q-4 24 -28 18q-16 -8 -8 -24Z`, {
          fill: '#b0673a',
          opacity: 0.45,
        }),
        group(
          { move: `translate(-14 ${round(-row * 0.74)}) rotate(7)` },
          box(-width / 2 + 8, 0, width - 22, 26, 4, { fill: ink.down('#c49461', '#8d5f38') }),
          disc(-width / 2 + 24, 13, 4, { fill: '#5a3a24' }),
          disc(width / 2 - 30, 13, 4, { fill: '#5a3a24' }),
        ),
        group(
          { move: `translate(6 ${round(-row * 1.9)}) rotate(-9)` },
          box(-width / 2 + 12, 0, width - 20, 24, 4, { fill: ink.down('#cfa272', '#95663d') }),
          disc(-width / 2 + 28, 12, 4, { fill: '#5a3a24' }),
          disc(width / 2 - 26, 12, 4, { fill: '#5a3a24' }),
        ),
      ]
    : [
        box(-22, -row * 0.62, 44, 9, 4, { fill: '#8f7a66' }),
        box(-width / 2, -height, width, 10, 0, { fill: '#7a4a30', opacity: 0.18 }),
      ];
  return [
    box(-width / 2 - 4, -height - 4, width + 8, height + 4, 4, { fill: ink.down('#3c3038', '#57454a') }),
    ...shown.map(section),
    ...details,
    oval(0, 2, width / 2, 6, { fill: '#3f2a20', opacity: 0.25 }),
  ].join('');
}
