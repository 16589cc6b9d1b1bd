import { disc, group, path } from '../ui/draw';
import { buildOf, NECK, SHIN, SHOULDER, shoulderOf, THIGH } from './build';
import { SHOULDER_LEVEL } from './clothes';
import { silhouette } from './head';
import { type Dressed, rounded } from './limbs';
import type { Belongings } from './Person';
import { cloth, darker, LINE, mix, outlined, smooth } from './strokes';

/** Visible width of the dark line, the same as on the limbs. */
const EDGE = 7.5;

/** An outline through these points and their mirror images. `last` adds a point in the middle. */
const symmetric = (right: string, last = ''): string => {
  const left = right
    .split(' ')
    .reverse()
    .map((point) => `-${point}`);
  return smooth([...left, right, last].join(' '));
};

/** Narrows the clothes of the bust to the width of a standing figure. */
const fitted = ({ person, outfit }: Dressed, clothes: string): string => {
  const width = buildOf(outfit).trunk / person.shoulders;
  const top = (person.shoulderLevel ?? SHOULDER_LEVEL) + 4;
  return group({ move: `translate(0 ${NECK}) scale(${width} 0.7) translate(0 ${-top})` }, clothes);
};

/** From the neck to the hips. */
export function trunk(dressed: Dressed, own: Belongings): string {
  const { ink, person, outfit, skin } = dressed;
  const { trunk: width } = buildOf(outfit);
  const chest = symmetric(
    `${width * 0.4},-36 ${width * 0.87},-46! ${width * 0.93},-130 ${width},${SHOULDER + 12} ${width * 0.74},${NECK + 14} ${width * 0.34},${NECK - 2}`,
  );
  const seat = symmetric(
    `${width * 0.5},34 ${width * 0.94},12 ${width * 0.95},-24 ${width * 0.84},-66!`,
    '0,26',
  );
  const neck = person.neck * 0.62;
  const throat = `M${-neck} -300H${neck}L${neck + 8} ${NECK + 12}Q0 ${NECK + 40} ${-neck - 8} ${NECK + 12}Z`;
  const paint = outfit.top ? cloth(ink, outfit.top) : (own.paint ?? cloth(ink, person.cloth));
  const { colour: draped } = outfit.coat ?? outfit.skirt ?? {};
  const below = draped ?? outfit.shorts ?? outfit.legs ?? person.cloth;
  const hips = path(seat, { fill: draped ?? rounded(ink, below, 0.2) });
  const upper = [
    path(chest, { fill: paint }),
    group({ clip: ink.clip(path(chest, { fill: '#000' })) }, fitted(dressed, own.pattern ?? '')),
    path(throat, { fill: mix(skin.tones[1], skin.tones[2], 0.7) }),
    fitted(dressed, own.clothes ?? ''),
    path(`M${-width * 0.85} -44Q0 -28 ${width * 0.85} -44`, {
      stroke: darker(person.cloth, 0.5),
      thick: 6,
      opacity: 0.55,
    }),
  ].join('');
  return outfit.hasBib ? upper + hips : hips + upper;
}

/** The dark line around the trunk, and around the shoulders that turn on it. */
export function trunkEdge(dressed: Dressed, own: Belongings): string {
  const { outfit } = dressed;
  const { arm } = buildOf(outfit);
  const shoulders = [-1, 1].map((side) =>
    disc(side * shoulderOf(outfit), SHOULDER, arm + EDGE, { fill: LINE }),
  );
  return outlined(8, silhouette(trunk(dressed, own), LINE)) + shoulders.join('');
}

/** What lies over the arms. */
export function front(dressed: Dressed, own: Belongings): string {
  const { ink, person, outfit } = dressed;
  const { shawl, hasDrops, hasPocket } = outfit;
  const drops = [-42, -14, 14, 42].map((x) =>
    path(`M${x} ${-172 - Math.abs(x) * 0.3}q14 26 0 32q-14 -6 0 -32Z`, {
      fill: '#ffd04a',
      stroke: '#7a4a12',
      thick: 4,
    }),
  );
  return [
    shawl
      ? group(
          { clip: ink.clip(path(`M-300 -320H300V${NECK + shawl}H-300Z`, { fill: '#000' })) },
          fitted(dressed, own.clothes ?? ''),
        )
      : '',
    hasDrops ? drops.join('') : '',
    hasPocket
      ? path('M-44 -122H44L76 -66V-46Q0 -34 -76 -46V-66Z', { fill: mix(person.cloth, '#274a9a', 0.12) }) +
        path('M-76 -64L-44 -122H44L76 -64', { stroke: darker(person.cloth, 0.5), thick: 8 })
      : '',
  ].join('');
}

/** How far down cloth of this length hangs. */
const reach = (length: number) => THIGH * Math.min(length, 1) + SHIN * Math.max(length - 1, 0);

/** Skirt and coat, around the hips. */
export function drapes({ ink, outfit }: Dressed): string {
  const { skirt, coat, hasStars } = outfit;
  const { trunk: width } = buildOf(outfit);
  const top = width * 0.88;
  const hem = (end: number) => width * 1.14 + end * 0.13;
  const paint = (colour: string) => ink.down(colour, darker(colour, 0.08), darker(colour, 0.3));
  const sewn = (shape: string, colour: string) =>
    path(shape, { stroke: LINE, thick: EDGE * 2 }) + path(shape, { fill: paint(colour) });
  const parts: string[] = [];
  if (skirt) {
    const end = reach(skirt.length);
    const wide = hem(end);
    parts.push(
      sewn(
        `M${-top} -46Q0 -54 ${top} -46Q${width * 1.02} -8 ${wide} ${end}Q0 ${end + 18} ${-wide} ${end}Q${-width * 1.02} -8 ${-top} -46Z`,
        skirt.colour,
      ),
      path(
        [-0.5, 0, 0.5].map((x) => `M${x * width} ${end * 0.36}L${x * wide * 1.08} ${end * 0.94}`).join(''),
        { stroke: darker(skirt.colour, 0.34), thick: 6, opacity: 0.4 },
      ),
    );
  }
  if (coat) {
    const end = reach(coat.length);
    const wide = hem(end) + 4;
    const gap = 8 + end * (skirt ? 0.2 : 0.14);
    for (const side of [-1, 1])
      parts.push(
        sewn(
          `M${side * top} -50H0Q${side * 2} ${end * 0.4} ${side * gap} ${end - 8}Q${side * (gap + 4)} ${end} ${side * (gap + 12)} ${end}H${side * wide}Q${side * width * 1.04} -4 ${side * top} -50Z`,
          coat.colour,
        ),
      );
    if (hasStars)
      for (const [x, y] of [
        [-88, 40],
        [-62, 110],
        [-104, 170],
        [84, 60],
        [66, 140],
        [108, 196],
      ] as const)
        parts.push(disc(x, y, 7, { fill: '#ffd04a' }));
  }
  return parts.join('');
}
