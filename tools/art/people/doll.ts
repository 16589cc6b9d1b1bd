import { pale } from '../shapes/pen';
import type { Character } from '../ui/characters';
import { disc, group, type Ink, oval, path } from '../ui/draw';
import { line } from './figure';
import { headParts } from './head';

/** Somebody who is dressed layer by layer: 320 high, the feet stand on the origin. */
export const DOLL = { width: 190, height: 330 };

const LINE = 1.1;
export const outlined = (...shapes: string[]): string => line(shapes.join(''), LINE);

/** The neck of a portrait stands between the shoulders. */
const onNeck = (part: string): string => group({ move: 'translate(-84 -326) scale(0.6)' }, part);

const dark = (hex: string, share: number): string =>
  `#${[1, 3, 5]
    .map((i) =>
      Math.round(Number.parseInt(hex.slice(i, i + 2), 16) * share)
        .toString(16)
        .padStart(2, '0'),
    )
    .join('')}`;

export const legs =
  'M-27 -138Q-31 -108 -23 -66Q-23 -38 -19 -10H-7Q-4 -40 -6 -68Q-3 -100 0 -118Q3 -100 6 -68Q4 -40 7 -10H19Q23 -38 23 -66Q31 -108 27 -138Z';
export const torso =
  'M-13 -208Q-32 -206 -32 -196Q-27 -176 -20 -162Q-24 -148 -28 -132H28Q24 -148 20 -162Q27 -176 32 -196Q32 -206 13 -208Z';
export const arm = (side: number): string => `M${side * 28} -198Q${side * 44} -170 ${side * 46} -130`;

/** Always with a white slip, whatever is worn over it. */
export function body(ink: Ink, character: Character): string {
  const skin = `#${character.skin}`;
  const shade = ink.across(pale(skin, 0.1), skin, dark(skin, 0.86));
  return (
    outlined(
      ...[-1, 1].map((side) => path(arm(side), { stroke: skin, thick: 13 })),
      ...[-1, 1].map((side) => disc(side * 46, -126, 7.6, { fill: skin })),
      path(legs, { fill: shade }),
      ...[-13, 13].map((x) =>
        path(`M${x - 7} -12H${x + 7}Q${x + 10} 0 ${x + 8} 0H${x - 9}Q${x - 10} -4 ${x - 7} -12Z`, {
          fill: skin,
        }),
      ),
      path(torso, { fill: shade }),
      path('M-21 -186L-19 -162Q-23 -148 -27 -126Q0 -112 27 -126Q23 -148 19 -162L21 -186Q0 -176 -21 -186Z', {
        fill: '#fffaf2',
      }),
      path('M-18 -186L-15 -206M18 -186L15 -206', { stroke: '#fffaf2', thick: 3.4 }),
    ) + outlined(onNeck(headParts(character).skull))
  );
}

/** Nose, brows, eyes and mouth as they are. */
export function face(character: Character): string {
  const { nose, brows, eyes, mouth } = headParts(character);
  return onNeck(nose + brows + eyes + mouth);
}

/** What make-up leaves as it is. */
export function brows(character: Character): string {
  const { nose, brows } = headParts(character);
  return onNeck(nose + brows);
}

const EYES = [-15.6, 15.6];

/** Lids, lashes and lips over the plain face. */
export const makeUp = (skin: string, lids: string, lips: string, wing: 'soft' | 'cat' | 'stars'): string =>
  [
    // The plain mouth is larger.
    oval(0, -232, 15, 9, { fill: skin }),
    ...EYES.map((x) => oval(x, -265, 8.4, 4.6, { fill: lids, opacity: 0.75 })),
    ...EYES.map((x) => disc(x, -259, 4.2, { fill: '#3a2430' })),
    ...EYES.map((x) => disc(x + 1.3, -260.6, 1.3, { fill: '#ffffff' })),
    ...EYES.map((x) => {
      const way = Math.sign(x);
      const tip = wing === 'cat' ? `L${x + way * 12} -268` : `L${x + way * 9} -264`;
      return path(`M${x - way * 6} -262Q${x} -268 ${x + way * 6} -262${tip}`, {
        stroke: '#3a2430',
        thick: 2,
      });
    }),
    wing === 'stars'
      ? EYES.map((x) =>
          [0, 1, 2]
            .map((i) => disc(x * 1.5 + i * 3 - 3, -251 + (i % 2) * 3, 1.4, { fill: '#ffe27a' }))
            .join(''),
        ).join('')
      : '',
    ...EYES.map((x) => oval(x * 1.5, -246, 7, 4, { fill: '#ff6f7f', opacity: 0.34 })),
    path('M-11 -238Q-5 -242 0 -239Q5 -242 11 -238Q0 -225 -11 -238Z', { fill: lips }),
    path('M-8 -237Q0 -234 8 -237', { stroke: '#ffffff', thick: 1.3, opacity: 0.7 }),
  ].join('');

export const hair = (character: Character, top: Character['top'], colour: string): string =>
  outlined(onNeck(headParts({ ...character, top, hair: colour }).hair));
