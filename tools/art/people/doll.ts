import { disc, group, type Ink, path } from '../ui/draw';
import { type CastName, cast } from './cast';
import { faceOutline } from './features';
import { featuresOf, type HeadParts, headParts, openEyes } from './head';
import { type Mood, moodOf } from './moods';
import type { Person } from './Person';
import { darker, effects, lighter, outline } from './strokes';

/** The size of the picture for each layer, such as body or hair. The figure is 320 high, its feet at 0. */
export const DOLL = { width: 190, height: 360 };

/** A filter's region is measured without strokes, so flat things such as a bracelet need a larger one. */
const REGION = 'x="-30%" y="-60%" width="160%" height="220%"';
const LINE_FILTER = `<defs>${outline('line1', 0.9, 12, -0.6, REGION)}</defs>`;
/** Draws one dark line around all shapes, as thin as this small figure needs it. */
export const outlined = (...shapes: string[]): string =>
  `${LINE_FILTER}<g filter="url(#line1)">${shapes.join('')}</g>`;

/** Places a head on the neck, with the middle of its face above that of the body. */
const onNeck = (...shapes: string[]): string =>
  group({ move: 'translate(-4.5 -259) scale(0.265)' }, effects, ...shapes);

export const legs =
  'M-27 -138Q-31 -108 -23 -66Q-23 -38 -19 -10H-7Q-4 -40 -6 -68Q-3 -100 0 -118Q3 -100 6 -68Q4 -40 7 -10H19Q23 -38 23 -66Q31 -108 27 -138Z';
const torso =
  'M-13 -208Q-32 -206 -32 -196Q-27 -176 -20 -162Q-24 -148 -28 -132H28Q24 -148 20 -162Q27 -176 32 -196Q32 -206 13 -208Z';
/** A line from shoulder to wrist. `side` is -1 for the left arm of the picture, and 1 for the right one. */
export const arm = (side: number): string => `M${side * 28} -198Q${side * 44} -170 ${side * 46} -130`;

const headOf = (ink: Ink, person: Person, mood: Mood = moodOf(person, 'calm')): HeadParts => {
  const at = featuresOf(person, mood);
  // Glasses are put on separately.
  return headParts(ink, person, at, { ...person.draw(ink, at), glasses: '' });
};

/** Draws the body in a white slip, and a head without face and hair. Clothes are separate layers. */
export function body(ink: Ink, name: CastName): string {
  const person = cast[name];
  const skin = featuresOf(person, moodOf(person, 'calm')).skin.tones;
  const shade = ink.across(...skin);
  const { skull } = headOf(ink, { ...person, isBald: true });
  return (
    outlined(
      ...[-1, 1].map((side) => path(arm(side), { stroke: skin[1], thick: 13 })),
      ...[-1, 1].map((side) => disc(side * 46, -126, 7.6, { fill: skin[1] })),
      path(legs, { fill: shade }),
      ...[-13, 13].map((x) =>
        path(`M${x - 7} -12H${x + 7}Q${x + 10} 0 ${x + 8} 0H${x - 9}Q${x - 10} -4 ${x - 7} -12Z`, {
          fill: skin[1],
        }),
      ),
      path('M-9 -226H9L11 -200H-11Z', { fill: skin[2] }),
      path(torso, { fill: shade }),
      path('M-21 -186L-19 -162Q-23 -148 -27 -126Q0 -112 27 -126Q23 -148 19 -162L21 -186Q0 -176 -21 -186Z', {
        fill: '#fffaf2',
      }),
      path('M-18 -186L-15 -206M18 -186L15 -206', { stroke: '#fffaf2', thick: 3.4 }),
    ) + outlined(onNeck(skull))
  );
}

/** Draws nose, brows, eyes and mouth as they usually look. */
export const face = (ink: Ink, name: CastName): string => onNeck(headOf(ink, cast[name]).features);

const EYES = [-15.6, 15.6];

/**
 * The same face with painted lids, lashes and lips. The wing "cat" raises the outer corners of the eyes,
 * "stars" puts three golden dots below each of them.
 */
export function madeUp(
  ink: Ink,
  name: CastName,
  lids: string,
  lips: string,
  wing: 'soft' | 'cat' | 'stars',
): string {
  const person = cast[name];
  const eyes = { ...person.eyes, shadow: lids, lashes: 2 as const, tilt: wing === 'cat' ? 9 : 4 };
  const stars = EYES.flatMap((x) =>
    [0, 1, 2].map((i) => disc(x * 1.5 + i * 3 - 3, -246 + (i % 2) * 3, 1.4, { fill: '#ffe27a' })),
  );
  return onNeck(headOf(ink, { ...person, eyes, lips }).features) + (wing === 'stars' ? stars.join('') : '');
}

/** Both eyes shut, to lie over the open ones. */
export function shutEyes(ink: Ink, name: CastName): string {
  const person = { ...cast[name], isBald: true } as const;
  const mood: Mood = { ...moodOf(person, 'calm'), shut: 'both' };
  const { skull, features } = headOf(ink, person, mood);
  const seen = group({ filter: 'url(#soft3)' }, openEyes(featuresOf(person, mood)));
  return onNeck(group({ mask: ink.mask(seen) }, skull, features));
}

/** Recolours shapes in shades of one colour. */
function dyed(colour: string, ...shapes: string[]): string {
  const shades = [darker(colour, 0.75), darker(colour, 0.2), lighter(colour, 0.45)];
  const table = (from: number) =>
    shades.map((shade) => Number.parseInt(shade.slice(from, from + 2), 16) / 255).join(' ');
  const name = `dye-${colour.slice(1)}`;
  return [
    `<defs><filter id="${name}" color-interpolation-filters="sRGB"><feColorMatrix type="saturate" values="0"/>`,
    `<feComponentTransfer><feFuncR type="table" tableValues="${table(1)}"/>`,
    `<feFuncG type="table" tableValues="${table(3)}"/><feFuncB type="table" tableValues="${table(5)}"/>`,
    `</feComponentTransfer></filter></defs>`,
    group({ filter: `url(#${name})` }, ...shapes),
  ].join('');
}

/** The person with this hair, and its colour if it differs from his. */
export interface Hairstyle {
  like: CastName;
  colour?: string;
}

/** Where the neck hides the hair behind it. If this were wider, the room would be visible beside the neck. */
const THROAT = 'M-17 120H51V196Q17 222 -17 196Z';

/** Draws the hair around the wearer's face and over the shoulders. */
export function hair(ink: Ink, name: CastName, { like, colour }: Hairstyle): string {
  const model = cast[like];
  const own = model.draw(ink, featuresOf(model, moodOf(model, 'calm')));
  const outside = ink.mask(
    path('M-600 -600H600V700H-600Z', { fill: '#fff' }) +
      path(faceOutline(cast[name].face ?? {}), { fill: '#000' }) +
      path(THROAT, { fill: '#000' }),
  );
  const all = group({ mask: outside }, own.hairBehind ?? '') + (own.hair ?? '') + (own.above ?? '');
  return outlined(onNeck(colour ? dyed(colour, all) : all));
}
