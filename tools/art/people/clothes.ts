import { group, type Ink, path } from '../ui/draw';
import type { Skin } from './colours';
import { cloth, darker, mix, outlined, smooth } from './strokes';

/** A collar for a neck of this half width. */
export const collar = (colour: string, neck: number): string =>
  path(
    `M${-neck - 20} 226Q${-neck - 44} 250 ${-neck - 34} 290Q-30 316 0 300Q34 316 ${neck + 40} 288Q${neck + 48} 250 ${neck + 22} 226Q${neck} 284 0 288Q${-neck} 284 ${-neck - 20} 226Z`,
    { fill: colour },
  ) + path('M0 290V304', { stroke: darker(colour, 0.3), thick: 4 });

/** Lapels with this `paint`. The colour `jacket` is that of the jacket, which is open down to `open`. */
export const lapels = (jacket: string, paint: string, neck: number, open: number): string =>
  [
    path(`M${-neck - 16} 222Q-58 330 0 ${open}L-14 480L-96 330L-112 318L-92 300L-104 244Z`, { fill: paint }),
    path(`M${neck + 18} 222Q62 330 0 ${open}L18 480L104 330L120 318L98 300L108 244Z`, { fill: paint }),
    path(`M${-neck - 16} 226Q-56 330 0 ${open}M${neck + 18} 226Q62 330 0 ${open}`, {
      stroke: darker(jacket, 0.45),
      thick: 4.5,
      opacity: 0.7,
    }),
  ].join('');

/** `sleeve` and `cuff` are colours. */
interface Fist {
  skin: Skin;
  at: readonly [x: number, y: number];
  turn: number;
  sleeve: string;
  cuff: string;
  /** SVG elements of what the hand holds, around the hand's centre. */
  holds: string;
  /** Length of the sleeve. */
  length?: number;
}

const fingers = [
  { y: -27, end: 30, start: -15 },
  { y: -7, end: 33, start: -19 },
  { y: 13, end: 32, start: -17 },
  { y: 31, end: 28, start: -11 },
];

/** A hand that is closed around something upright, with its sleeve. */
export function fist(ink: Ink, { skin, at: [x, y], turn, sleeve, cuff, holds, length = 260 }: Fist): string {
  const [light, base, deep] = skin.tones;
  const paint = ink.slant(...skin.tones);
  return outlined(
    3,
    group(
      { move: `translate(${x} ${y}) rotate(${turn})` },
      path(`M-40 56Q-66 ${length * 0.6} -78 ${length}H72Q62 ${length * 0.5} 44 56Z`, {
        fill: cloth(ink, sleeve),
      }),
      path(`M30 ${length * 0.4}Q34 ${length * 0.6} 46 ${length * 0.8}`, {
        stroke: darker(sleeve, 0.4),
        thick: 5,
        opacity: 0.6,
      }),
      path(smooth('-42,40 0,46 46,40 48,66 0,76 -46,68'), { fill: cuff }),
      path(smooth('-30,46! -40,8 -34,-34 0,-46 36,-36 44,6 36,46!'), { fill: paint }),
      holds,
      path(smooth('-16,46! -12,-30 14,-44 38,-34 46,6 38,46!'), { fill: paint }),
      ...fingers.map(
        ({ y, start, end }, i) =>
          path(`M${end} ${y}H${start}`, { stroke: skin.line, thick: 23 }) +
          path(`M${end + 1} ${y}H${start}`, { stroke: i > 1 ? mix(base, deep, 0.3) : base, thick: 17.5 }),
      ),
      path('M-31 34Q-40 8 -12 -6', { stroke: skin.line, thick: 26 }),
      path('M-31 38Q-40 8 -12 -6', { stroke: mix(light, base, 0.5), thick: 20 }),
    ),
  );
}

/** The level at which the neck meets the shoulders, unless the person has another one. */
export const SHOULDER_LEVEL = 222;

/** The outline of shoulders and chest, down to the lower edge of the picture. */
export const trunkOutline = (shoulders: number, neck: number, top = SHOULDER_LEVEL): string =>
  smooth(
    `${-neck - 14},${top} ${-shoulders * 0.6},${top + 26} ${-shoulders * 0.92},${top + 78} ${-shoulders - 12},${top + 165} ${-shoulders - 34},560! ${shoulders + 34},560! ${shoulders + 12},${top + 165} ${shoulders * 0.92},${top + 78} ${shoulders * 0.6},${top + 26} ${neck + 14},${top}`,
  );
