import { group, type Ink, path } from '../ui/draw';
import { buildOf, FOREARM, SHIN, THIGH, UPPER_ARM } from './build';
import type { Skin } from './colours';
import type { Hand, Outfit } from './outfits';
import type { Person } from './Person';
import { cloth, darker, LINE, lighter, mix } from './strokes';

const EDGE = 15;

/** Draws a shape over the inner half of its line. */
const edged = (line: string, shape: string, fill: string): string =>
  path(line, { stroke: LINE, thick: EDGE, cap: 'butt' }) + path(shape, { fill });

/** A limb that is round at both ends, where the next part turns. */
const tube = (length: number, top: number, end: number): string =>
  `M${-top} 0A${top} ${top} 0 0 1 ${top} 0L${end} ${length}A${end} ${end} 0 0 1 ${-end} ${length}Z`;

/** A colour that is lit from the side. */
export const rounded = (ink: Ink, colour: string, depth = 0.28): string =>
  ink.across(lighter(colour, 0.16), colour, darker(colour, depth));

export interface Dressed {
  ink: Ink;
  person: Person;
  outfit: Outfit;
  skin: Skin;
}

const isBare = ({ legs }: Outfit) => !legs;

function legWidths(outfit: Outfit) {
  const top = buildOf(outfit).leg * (isBare(outfit) ? 0.62 : 1);
  const knee = top * 0.8;
  return { top, knee, ankle: knee * (outfit.isBooted ? 0.9 : 0.84) };
}

const legPaint = ({ ink, outfit, skin }: Dressed) => rounded(ink, outfit.legs ?? skin.tones[1], 0.26);

export function thigh(dressed: Dressed): string {
  const { ink, outfit } = dressed;
  const { top, knee } = legWidths(outfit);
  const shape = tube(THIGH, top, knee);
  const { leg } = buildOf(outfit);
  const wide = `M${-leg} -6H${leg}L${leg + 6} ${THIGH * 0.86}Q0 ${THIGH} ${-leg - 6} ${THIGH * 0.86}Z`;
  return (
    edged(shape, shape, legPaint(dressed)) +
    (outfit.shorts ? edged(wide, wide, rounded(ink, outfit.shorts)) : '')
  );
}

export function shin(dressed: Dressed): string {
  const { ink, outfit } = dressed;
  const { knee, ankle } = legWidths(outfit);
  const { shoe, sock, isBooted } = outfit;
  const end = SHIN + 4;
  const shape = `M${-knee} 0A${knee} ${knee} 0 0 1 ${knee} 0L${ankle} ${end}H${-ankle}Z`;
  const band = (from: number, to: number, more: number, fill: string) =>
    path(`M${-knee - more} ${SHIN * from}H${knee + more}L${knee} ${SHIN * to}H${-knee}Z`, { fill });
  const stocking = sock ? band(0.6, 1.05, 2, sock) : '';
  return (
    edged(`M${-knee} 0L${-ankle} ${end}M${knee} 0L${ankle} ${end}`, shape, legPaint(dressed)) +
    (isBooted ? band(0.42, 1.1, 5, rounded(ink, shoe)) + band(0.38, 0.56, 8, lighter(shoe, 0.2)) : stocking)
  );
}

/** Points to the right. */
export function shoe({ ink, outfit }: Dressed): string {
  const { shoe: colour, isBooted } = outfit;
  const shape = 'M-28 -10Q-42 18 -36 42H66Q72 18 42 8Q24 0 20 -12Z';
  return (
    edged(shape, shape, cloth(ink, colour)) +
    path('M-37 30H69Q71 38 66 43H-36Z', { fill: isBooted ? darker(colour, 0.45) : '#fffaf0' }) +
    (isBooted ? '' : path('M22 4L34 14', { stroke: '#fffaf0', thick: 6 }))
  );
}

function armWidths(outfit: Outfit) {
  const { arm: shoulder } = buildOf(outfit);
  const elbow = shoulder * 0.84;
  return { shoulder, elbow, wrist: elbow * 0.95 };
}

const sleevePaint = ({ ink, person, outfit }: Dressed) => rounded(ink, outfit.top ?? person.cloth);

const stripes = ({ stripes: colour }: Outfit, width: number) =>
  colour
    ? path(`M${-width} 30H${width}M${-width} 64H${width}`, { stroke: colour, thick: 11, cap: 'butt' })
    : '';

/** Without a line at the shoulder, where it grows out of the trunk. */
export function arm(dressed: Dressed): string {
  const { shoulder, elbow } = armWidths(dressed.outfit);
  const line = `M${-shoulder} 24L${-elbow} ${UPPER_ARM}A${elbow} ${elbow} 0 0 0 ${elbow} ${UPPER_ARM}L${shoulder} 24`;
  return edged(line, tube(UPPER_ARM, shoulder, elbow), sleevePaint(dressed)) + stripes(dressed.outfit, elbow);
}

export function forearm(dressed: Dressed): string {
  const { ink, outfit, skin } = dressed;
  const { elbow, wrist } = armWidths(outfit);
  const line = `M${-elbow} 0L${-wrist} ${FOREARM}A${wrist} ${wrist} 0 0 0 ${wrist} ${FOREARM}L${elbow} 0`;
  const paint = outfit.hasShortSleeves ? rounded(ink, skin.tones[1]) : sleevePaint(dressed);
  return edged(line, tube(FOREARM, elbow, wrist), paint) + stripes(outfit, wrist);
}

/** Left hands: the outline, and the lines between the fingers. */
const hands = {
  open: [
    'M-19 0Q-32 30 -25 52Q-12 70 6 66Q22 60 24 42Q42 44 43 30Q40 18 24 20L19 0',
    'M-9 62L-8 46M7 64L7 47',
  ],
  fist: [
    'M-20 0Q-34 22 -27 42Q-14 56 8 54Q30 50 30 28Q30 10 19 0',
    'M-10 54L-10 38M6 55L6 39M-20 26Q0 18 14 28',
  ],
  point: [
    'M-20 0Q-34 22 -26 38Q-20 46 -12 46L-9 84Q-1 96 8 84L10 48Q30 46 30 26Q28 10 19 0',
    'M-11 46Q0 38 12 46M-16 24Q0 16 16 26',
  ],
} as const satisfies Record<string, readonly [outline: string, fingers: string]>;

export type HandShape = keyof typeof hands;
export const isShown = (hand: Hand): hand is Exclude<Hand, 'hidden'> => hand !== 'hidden';

/** Draws a hand, with the cuff of a long sleeve. */
export function hand({ ink, person, outfit, skin }: Dressed, shape: HandShape): string {
  const [outline, fingers] = hands[shape];
  const [light, base, deep] = skin.tones;
  const { wrist } = armWidths(outfit);
  const edge = wrist + 4;
  return (
    group(
      { move: 'scale(1.18)' },
      path(outline, { stroke: LINE, thick: 13 }),
      path(`${outline}Z`, { fill: ink.slant(light, base, mix(base, deep, 0.5)) }),
      path(fingers, { stroke: skin.line, thick: 5 }),
    ) +
    (outfit.hasShortSleeves
      ? ''
      : path(`M${-edge} -8Q0 0 ${edge} -8V10Q0 18 ${-edge} 10Z`, {
          fill: outfit.cuff ?? lighter(person.cloth, 0.3),
        }))
  );
}
