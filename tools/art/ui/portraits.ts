import * as avataaars from '@dicebear/avataaars';
import { createAvatar } from '@dicebear/core';
import { type Character, characters, emotions, type Mood } from './characters';
import { box, disc, type Ink, oval, type Picture, path, picture } from './draw';
import { colours } from './palette';

function face(character: Character, mood: Mood) {
  const { hair = '5a3a26', hat = hair, beardColour = hair, glassesColour = '3a2a24' } = character;
  const svg = createAvatar(avataaars, {
    seed: 'hearthmoor',
    top: [character.top],
    topProbability: 100,
    hairColor: [hair],
    hatColor: [hat],
    skinColor: [character.skin],
    clothing: [character.clothing],
    clothesColor: [character.cloth],
    clothingGraphic: [character.print ?? 'diamond'],
    facialHair: character.beard ? [character.beard] : [],
    facialHairProbability: character.beard ? 100 : 0,
    facialHairColor: [beardColour],
    accessories: character.glasses ? [character.glasses] : [],
    accessoriesProbability: character.glasses ? 100 : 0,
    accessoriesColor: [glassesColour],
    eyes: [mood.eyes],
    eyebrows: [mood.brows],
    mouth: [mood.mouth],
  }).toString();
  const drawn = svg.slice(svg.indexOf('<g'), svg.lastIndexOf('</svg>'));
  return drawn + (character.beard ? '' : cheeks) + (character.lashes ? lashes(mood) : '');
}

const cheeks = [100, 180].map((x) => oval(x, 130, 12, 7.5, { fill: '#ff5f5f', opacity: 0.2 })).join('');

/** Where the outer corner of the left eye lies; the other one mirrors it. */
const eyeCorners: Partial<Record<Mood['eyes'], [x: number, y: number]>> = {
  default: [107.5, 107],
  surprised: [98, 103],
  squint: [97, 104],
  happy: [99, 109],
  side: [100, 106],
  wink: [106, 107],
};

function lashes(mood: Mood) {
  const corner = eyeCorners[mood.eyes];
  if (!corner) return '';
  const [x, y] = corner;
  const lash = `M${x} ${y}L${x - 6} ${y - 4}M${x - 1.5} ${y + 4}L${x - 8} ${y + 2}`;
  const look = { stroke: '#4a2d20', thick: 2.4 };
  const right = mood.eyes === 'wink' ? '' : path(lash, { ...look, move: 'translate(280 0) scale(-1 1)' });
  return path(lash, look) + right;
}

/** The figure with a line around it like everything else on the screen, lit from above. */
function figure(ink: Ink, art: string, place: string, line: number) {
  const light = ink.down('#fff4d0/0.14', '#fff4d0/0', '#5a2a50/0', '#5a2a50/0.3');
  return [
    `<defs><g id="figure" transform="${place}">${art}</g>`,
    `<mask id="lit" mask-type="alpha"><use xlink:href="#figure"/></mask>`,
    '<filter id="line" x="-10%" y="-10%" width="120%" height="120%">',
    `<feMorphology in="SourceAlpha" operator="dilate" radius="${line}" result="fat"/>`,
    `<feFlood flood-color="${colours.bark}"/><feComposite in2="fat" operator="in" result="edge"/>`,
    '<feMerge><feMergeNode in="edge"/><feMergeNode in="SourceGraphic"/></feMerge></filter></defs>',
    `<g filter="url(#line)"><use xlink:href="#figure"/></g>`,
    `<g mask="url(#lit)">${box(0, 0, 480, 480, 0, { fill: light })}</g>`,
  ].join('');
}

const bust = (character: Character, mood: Mood): Picture =>
  picture(448, 448, (ink) => figure(ink, face(character, mood), 'translate(0 4) scale(1.6)', 3.2));

const medallion = (character: Character, mood: Mood): Picture =>
  picture(144, 144, (ink) => {
    const clip = ink.clip('<circle cx="72" cy="72" r="70"/>');
    return [
      disc(72, 72, 70, { fill: ink.down(...character.backdrop) }),
      disc(72, 52, 52, { fill: ink.round('#fff/0.75', '#fff/0') }),
      `<g clip-path="${clip}">${figure(ink, face(character, mood), 'translate(-7.8 3) scale(0.57)', 2)}</g>`,
    ];
  });

export const roundPortrait = (character: Character, emotion: keyof typeof emotions): Picture =>
  medallion(character, emotions[emotion]!);

/** The moods of a character's numbered round portraits, first to last. */
const medallionMoods = ['calm', 'happy', 'thinking'];

const ofEach = (draw: (name: string, character: Character) => [string, Picture][]) =>
  Object.entries(characters).flatMap(([name, character]) => draw(name, character));

/** Round ones first: order cards need them all at once, dialogs only a bust or two. */
export const portraitPictures = (): Record<string, Picture> =>
  Object.fromEntries([
    ...ofEach((name, character) =>
      medallionMoods.map((emotion, i) => [
        `characters/${name}/icons/${name}-${i + 1}`,
        medallion(character, emotions[emotion]!),
      ]),
    ),
    ...ofEach((name, character) =>
      Object.entries(emotions).map(([emotion, mood]) => [
        `characters/${name}/sprite/${name}_${emotion}`,
        bust(character, mood),
      ]),
    ),
  ]);
