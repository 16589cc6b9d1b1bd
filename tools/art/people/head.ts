import * as avataaars from '@dicebear/avataaars';
import { createAvatar } from '@dicebear/core';
import { type Character, emotions } from '../ui/characters';
import { oval } from '../ui/draw';

/** Everything between the opening of a group and its end. */
function groupAt(svg: string, start: number): string {
  const tags = /<g[\s>]|<\/g>/g;
  tags.lastIndex = start;
  let depth = 0;
  for (let tag = tags.exec(svg); tag; tag = tags.exec(svg)) {
    depth += tag[0] === '</g>' ? -1 : 1;
    if (depth === 0) return svg.slice(start, tags.lastIndex);
  }
  throw new Error('A group of the portrait never ends');
}

/** Neck and face of the portrait without its shoulders, whose clothes a figure wears itself. */
export function head(character: Character): string {
  const { hair = '5a3a26', hat = hair, beardColour = hair, glassesColour = '3a2a24' } = character;
  const mood = emotions['happy']!;
  const svg = createAvatar(avataaars, {
    seed: 'hearthmoor',
    top: [character.top],
    topProbability: 100,
    hairColor: [hair],
    hatColor: [hat],
    skinColor: [character.skin],
    clothing: [character.clothing],
    facialHair: character.beard ? [character.beard] : [],
    facialHairProbability: character.beard ? 100 : 0,
    facialHairColor: [beardColour],
    accessories: character.glasses ? [character.glasses] : [],
    accessoriesProbability: character.glasses ? 100 : 0,
    accessoriesColor: [glassesColour],
    eyes: ['default'],
    eyebrows: [mood.brows],
    mouth: [mood.mouth],
  }).toString();
  const parts = groupAt(svg, svg.indexOf('<g transform="translate(8)">'));
  const clothes = groupAt(parts, parts.indexOf('<g transform="translate(0 170)">'));
  const [body] = parts.match(/<path[^>]*\/>/) ?? [''];
  const bare = parts
    .replace(clothes, '')
    .replace(
      body,
      `<clipPath id="neck"><path d="M40 0H224V176H158V206H106V176H40Z"/></clipPath><g clip-path="url(#neck)">${body}</g>`,
    );
  const cheeks = character.beard
    ? ''
    : [100, 180].map((x) => oval(x, 130, 12, 7.5, { fill: '#ff5f5f', opacity: 0.2 })).join('');
  return bare + cheeks;
}

/** A portrait's own groups, by where they lie in it. */
const places = {
  mouth: '78 134',
  nose: '104 122',
  eyes: '76 90',
  brows: '76 82',
  hair: '-1',
  glasses: '62 42',
};

interface HeadParts extends Record<keyof typeof places, string> {
  /** Bare, without a face. */
  skull: string;
}

const made = new Map<string, HeadParts>();

/** The same head in layers, for somebody who is dressed and made up piece by piece. */
export function headParts(character: Character): HeadParts {
  const key = JSON.stringify(character);
  const known = made.get(key) ?? split(character);
  made.set(key, known);
  return known;
}

function split(character: Character): HeadParts {
  const whole = head(character);
  const inner = whole.slice(whole.indexOf('>') + 1);
  const parts = Object.fromEntries(
    Object.entries(places).map(([name, place]) => {
      const start = inner.indexOf(`<g transform="translate(${place})">`);
      return [name, start < 0 ? '' : groupAt(inner, start)];
    }),
  ) as Record<keyof typeof places, string>;
  const skull = Object.values(parts).reduce((rest, part) => rest.replace(part, ''), whole);
  const own = (part: string) => `<g transform="translate(8)">${part}</g>`;
  return {
    ...(Object.fromEntries(Object.entries(parts).map(([name, part]) => [name, own(part)])) as typeof parts),
    skull,
  };
}
