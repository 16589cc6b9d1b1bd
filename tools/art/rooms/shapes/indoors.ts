import { type Paint, paints } from '#assets/rooms/art/paints';
import { box, disc, group, type Ink, oval, type Picture, path, picture, round } from '../../ui/draw';
import { cloud, grove } from './ground';
import { carton, cobweb, junk, puddle, stain } from './mess';
import { dice, times } from './scatter';

/** A view out of a window into a sunny garden. The origin is the middle of the glass. */
export function view(ink: Ink, width: number, height: number): string {
  const [x, y] = [-width / 2, -height / 2];
  return group(
    { clip: ink.clip(`<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="6"/>`) },
    box(x, y, width, height, 0, { fill: ink.down('#8fd2f2', '#cdeefa', '#fff3d6') }),
    cloud(x + width * 0.28, y + height * 0.26, 0.5),
    cloud(x + width * 0.74, y + height * 0.18, 0.4, 0.8),
    path(
      `M${x} ${height * 0.2}Q${x / 2} ${height * 0.02} 0 ${height * 0.16}T${-x} ${height * 0.12}V${-y}H${x}Z`,
      {
        fill: ink.down('#b9e09a', '#8cc97a'),
      },
    ),
    grove(x - 10, -x + 30, height * 0.36, 50, { light: '#b5dd88', base: '#7fbd6b', deep: '#569c60' }, 9),
  );
}

/** A wide window with a white frame and a sill. The origin is the middle of the glass. */
export const roomWindow = (ink: Ink, width: number, height: number) => {
  const [light, , deep] = paints.white;
  const [x, y] = [-width / 2, -height / 2];
  return [
    box(x - 20, y - 20, width + 40, height + 40, 10, { fill: deep }),
    box(x - 20, y - 20, width + 40, height + 34, 10, { fill: light }),
    view(ink, width, height),
    path(`M${x + 20} ${-y - 10}L${x + width * 0.32} ${y}H${x + width * 0.44}L${x + 60} ${-y - 10}Z`, {
      fill: '#fff',
      opacity: 0.28,
    }),
    path(`M${round(x / 3)} ${y}V${-y}M${round(-x / 3)} ${y}V${-y}M${x} ${y * 0.36}H${-x}`, {
      stroke: light,
      thick: 11,
    }),
    box(x, y, width, 9, 0, { fill: '#6a4a3c', opacity: 0.22 }),
    box(x - 36, -y + 14, width + 72, 20, 8, { fill: light }),
    box(x - 36, -y + 28, width + 72, 8, 4, { fill: deep }),
  ].join('');
};

/**
 * Draws a door that stands on its threshold. An open one shows the next room in bright light, an old one has
 * boards nailed across it.
 */
export function roomDoor(ink: Ink, paint: Paint, { isOpen = false, isOld = false } = {}): string {
  const [light, base, deep] = paint;
  const frame = isOld ? paints.drab : paints.white;
  const leaf = (fields: string[]) => [
    box(-72, -306, 144, 306, 5, { fill: ink.across(light, base, deep) }),
    ...fields,
    disc(50, -146, 9, { fill: isOld ? '#8a7a68' : '#ffd76b' }),
    disc(47, -149, 3, { fill: '#fff', opacity: 0.8 }),
  ];
  const fields = [
    [-52, -282, 104, 108],
    [-52, -118, 104, 90],
  ].flatMap(([x, y, width, height]) => [
    box(x!, y!, width!, height!, 8, { fill: deep, opacity: 0.5 }),
    box(x! + 5, y! + 5, width! - 9, height! - 9, 6, { fill: ink.down(light, base) }),
  ]);
  const boards = [
    [-11, -196],
    [9, -96],
  ].map(([turn, y]) =>
    group(
      { move: `translate(0 ${y}) rotate(${turn})` },
      box(-96, -14, 192, 28, 4, { fill: ink.down('#cfa272', '#95663d') }),
      ...[-82, 82].map((x) => disc(x, 0, 4, { fill: '#5a3a24' })),
    ),
  );
  return [
    box(-92, -326, 184, 328, 8, { fill: frame[2] }),
    box(-92, -326, 178, 328, 8, { fill: frame[0] }),
    isOpen
      ? [
          box(-72, -306, 144, 306, 4, { fill: ink.down('#ffe9b8', '#ffd99a', '#e9b67c') }),
          path('M-40 -120H40V-196Q0 -226 -40 -196Z', { fill: '#fff8df', opacity: 0.9 }),
          path('M-72 0L-40 -60H40L72 0Z', { fill: '#c98d55' }),
          path('M72 -306L118 -328V22L72 0Z', { fill: ink.across(base, deep) }),
          path('M82 -286L108 -298V-176L82 -176ZM82 -120L108 -120V-4L82 -16Z', { fill: light, opacity: 0.35 }),
          disc(108, -146, 8, { fill: '#ffd76b' }),
        ].join('')
      : leaf(fields).join(''),
    ...(isOld ? boards : []),
  ].join('');
}

/** The light that a window's panes throw on the floor. */
export const sunbeam = (ink: Ink) =>
  group(
    { filter: ink.blur(5) },
    ...[
      [60, 44],
      [120, 112],
      [180, 180],
    ].map(([top, foot]) =>
      path(`M${top} 30H${top! + 52}L${foot! + 68} 190H${foot! - 6}Z`, {
        fill: ink.down('#fff6c8/0.42', '#fff6c8/0.16'),
      }),
    ),
  );

const papers = () => {
  const { between } = dice(41);
  return times(9, (i) =>
    path('M-22 -12L18 -16L24 12L-18 16Z', {
      fill: i % 3 ? '#f6ecd6' : '#e4d3b4',
      move: `translate(${between(-120, 120)} ${between(-30, 30)}) rotate(${between(-40, 40)})`,
      stroke: '#b39c7c',
      thick: 2,
    }),
  ).join('');
};

const dust = (ink: Ink) =>
  [
    oval(0, 0, 130, 34, { fill: ink.round('#7a6450/0.75', '#7a6450/0.45', '#7a6450/0') }),
    ...times(12, (i) =>
      disc(-96 + i * 17, ((i * 31) % 26) - 12, 4 + (i % 3) * 2, { fill: '#a08a70', opacity: 0.8 }),
    ),
  ].join('');

/** What lies around in a house that has been empty for years. */
export const indoorMess = (): Record<string, Picture> => ({
  'mess/papers': picture(300, 110, () => group({ move: 'translate(150 55)' }, papers())),
  'mess/puddle': picture(260, 90, (ink) => group({ move: 'translate(130 46)' }, puddle(ink))),
  'mess/dust': picture(280, 90, (ink) => group({ move: 'translate(140 45)' }, dust(ink))),
  'mess/stain': picture(180, 190, (ink) => group({ move: 'translate(90 60)' }, stain(ink))),
  'mess/cobweb': picture(120, 120, () => group({ move: 'translate(4 4)' }, cobweb())),
  'mess/boxes': picture(280, 200, (ink) => group({ move: 'translate(140 184)' }, junk.boxes(ink))),
  'mess/planks': picture(280, 120, (ink) => group({ move: 'translate(140 100)' }, junk.planks(ink))),
  'mess/carton': picture(230, 140, (ink) => group({ move: 'translate(112 124)' }, carton(ink, 1, true))),
});
