import { pale } from '../shapes/pen';
import type { Character } from '../ui/characters';
import { box, disc, group, type Ink, oval, type Picture, path, picture, round } from '../ui/draw';
import { colours } from '../ui/palette';
import { head } from './head';

/** Pictures are drawn at this size of their place in the skeleton. */
export const FINE = 2;

/** A part of a figure: its picture around a middle, and the joint that it hangs on. */
export interface FigurePart {
  width: number;
  height: number;
  draw(ink: Ink, character: Character): string;
}

const darker = (hex: string, share: number) =>
  `#${[0, 2, 4]
    .map((i) =>
      Math.round(Number.parseInt(hex.slice(i, i + 2), 16) * share)
        .toString(16)
        .padStart(2, '0'),
    )
    .join('')}`;

const partyHat = (ink: Ink, paint: string): string =>
  group(
    { move: 'translate(15 -38) rotate(14)' },
    path('M-16 4L0 -32L16 4Q0 10 -16 4Z', { fill: ink.across(`#${paint}`, darker(paint, 0.8)) }),
    path('M-11 -6L13 -2M-6 -18L9 -14', { stroke: '#fff3c0', thick: 4 }),
    disc(0, -32, 6, { fill: '#ffd35c' }),
  );

const isDress = ({ lashes, clothing }: Character) => lashes === true && clothing !== 'graphicShirt';
const trousers = (character: Character) => (character.lashes ? '4a5a9a' : '3d4668');
const shoes = '8a4b38';

/** All lie around their own middle, in units of the figure. */
export const figureParts: Record<string, FigurePart> = {
  leg: {
    width: 34,
    height: 72,
    draw(ink, character) {
      const cloth = isDress(character) ? character.skin : trousers(character);
      return [
        path('M-11 -34H11L9 22H-9Z', { fill: ink.across(`#${cloth}`, darker(cloth, 0.78)) }),
        path('M-10 18H9Q15 20 16 30Q16 34 11 34H-11Q-14 24 -10 18Z', {
          fill: ink.down(`#${shoes}`, darker(shoes, 0.7)),
        }),
        path('M-10 30H15', { stroke: '#fff1dc', thick: 3, opacity: 0.8 }),
      ].join('');
    },
  },
  body: {
    width: 92,
    height: 116,
    draw(ink, character) {
      const { cloth } = character;
      const paint = ink.across(pale(`#${cloth}`, 0.16), `#${cloth}`, darker(cloth, 0.76));
      const skirt = isDress(character);
      return [
        skirt
          ? path('M-26 -4L-42 48Q0 60 42 48L26 -4Z', {
              fill: ink.across(`#${trousers(character)}`, darker(trousers(character), 0.76)),
            })
          : path('M-27 8H27L25 44H3L0 28L-3 44H-25Z', {
              fill: ink.across(`#${trousers(character)}`, darker(trousers(character), 0.78)),
            }),
        path('M-34 -36Q-32 -50 -14 -52H14Q32 -50 34 -36L28 14Q0 22 -28 14Z', { fill: paint }),
        path('M-14 -53Q0 -36 14 -53L10 -56H-10Z', { fill: `#${character.skin}` }),
        path('M-18 -54Q-8 -34 0 -32Q8 -34 18 -54', { stroke: pale(`#${cloth}`, 0.55), thick: 5 }),
        path('M-27 8Q0 17 27 8', { stroke: darker(cloth, 0.6), thick: 4, opacity: 0.5 }),
      ].join('');
    },
  },
  arm: {
    width: 34,
    height: 82,
    draw: (ink, { cloth, skin }) =>
      [
        path('M-9 -30Q-10 -38 0 -38Q10 -38 9 -30L8 12H-7Z', {
          fill: ink.across(pale(`#${cloth}`, 0.1), darker(cloth, 0.8)),
        }),
        path('M-6 10H7L6 22H-5Z', { fill: `#${skin}` }),
        disc(1, 27, 8.5, { fill: `#${skin}` }),
        path('M-5 10H6', { stroke: darker(cloth, 0.62), thick: 4, opacity: 0.6 }),
      ].join(''),
  },
  head: {
    width: 136,
    height: 150,
    // The portrait is 280 wide; its neck ends at 206.
    draw: (ink, character) =>
      group({ move: 'translate(-82 -66) scale(0.585)' }, head(character)) +
      (character.cone ? partyHat(ink, character.cone) : ''),
  },
  broom: {
    width: 60,
    height: 170,
    draw: (ink) =>
      [
        path('M0 -80V40', { stroke: '#a8703f', thick: 8 }),
        path('M-2 -78V38', { stroke: '#d69a5c', thick: 3 }),
        path('M-13 34H13L24 80Q0 86 -24 80Z', { fill: ink.down('#f0c65f', '#c98a35') }),
        path('M-12 50L-16 78M-4 50L-5 80M4 50L6 80M12 50L17 78', {
          stroke: '#9a6424',
          thick: 2.5,
          opacity: 0.7,
        }),
        box(-15, 30, 30, 9, 4, { fill: '#d9503f' }),
      ].join(''),
  },
  shade: {
    width: 130,
    height: 30,
    draw: (ink) => oval(0, 0, 58, 12, { fill: ink.round('#26401f/0.45', '#26401f/0.25', '#26401f/0') }),
  },
};

/** The dark line around everybody. */
export const line = (body: string, radius: number): string =>
  [
    '<defs><filter id="line" x="-20%" y="-20%" width="140%" height="140%">',
    `<feMorphology in="SourceAlpha" operator="dilate" radius="${radius}" result="fat"/>`,
    `<feFlood flood-color="${colours.bark}"/><feComposite in2="fat" operator="in" result="edge"/>`,
    '<feMerge><feMergeNode in="edge"/><feMergeNode in="SourceGraphic"/></feMerge></filter></defs>',
    `<g filter="url(#line)">${body}</g>`,
  ].join('');

export const partPicture = (name: string, character: Character): Picture =>
  drawPart(figureParts[name]!, character, name !== 'shade');

export const drawPart = (
  { width, height, draw }: FigurePart,
  character: Character,
  hasLine = true,
): Picture => {
  const place = `translate(${round((width * FINE) / 2)} ${round((height * FINE) / 2)}) scale(${FINE})`;
  return picture(width * FINE, height * FINE, (ink) => {
    const body = group({ move: place }, draw(ink, character));
    return hasLine ? line(body, 2.4) : body;
  });
};
