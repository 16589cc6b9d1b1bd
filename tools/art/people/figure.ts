import type { PictureFile } from '@quorvane/stage';
import { box, group, type Ink, oval, type Picture, picture, round } from '../ui/draw';
import { ROOM_SIZE } from './build';
import { cast, castNames } from './cast';
import { skins } from './colours';
import { drawHead, featuresOf, openEyes, silhouette } from './head';
import { arm, type Dressed, forearm, type HandShape, hand, isShown, shin, shoe, thigh } from './limbs';
import { type Mood, moodOf } from './moods';
import { type Outfit, outfits } from './outfits';
import type { Person } from './Person';
import { partyPeople } from './party';
import { effects, LINE, outlined } from './strokes';
import { drawThing, type Thing } from './things';
import { drapes, front, trunk, trunkEdge } from './trunk';

/** Pictures are drawn this much larger than their place in the skeleton. */
const PICTURE_SCALE = 1.75;

export interface Dweller {
  person: Person;
  outfit: Outfit;
}

/** Everybody who stands in a room, by name. */
export const everybody: Readonly<Record<string, Dweller>> = {
  ...Object.fromEntries(castNames.map((name) => [name, { person: cast[name], outfit: outfits[name] }])),
  ...partyPeople,
};

/** An area around the joint, in units of the drawing. */
type Field = readonly [left: number, top: number, right: number, bottom: number];

export interface Part {
  field: Field;
  /** The part is so soft that a small picture is enough. */
  isSoft?: true;
  draw(ink: Ink): string;
}

const sizeOf = ([left, top, right, bottom]: Field) => ({
  width: round((right - left) * ROOM_SIZE),
  height: round((bottom - top) * ROOM_SIZE),
});

export function partPicture({ field, isSoft, draw }: Part): Picture {
  const { width, height } = sizeOf(field);
  const fine = isSoft ? PICTURE_SCALE / 4 : PICTURE_SCALE;
  const place = `scale(${ROOM_SIZE * fine}) translate(${-field[0]} ${-field[1]})`;
  return picture(Math.ceil(width * fine), Math.ceil(height * fine), (ink) => [
    effects,
    group({ move: place }, draw(ink)),
  ]);
}

/** Returns a part's entry in the skeleton's skin. It is placed relative to the joint that it turns around. */
export const partPlace = (frame: string, { field }: Part): PictureFile => {
  const [left, top, right, bottom] = field;
  return {
    frame,
    x: round(((left + right) / 2) * ROOM_SIZE),
    y: round((-(top + bottom) / 2) * ROOM_SIZE),
    ...sizeOf(field),
  };
};

const HEAD: Field = [-300, -640, 300, 150];
const ARM: Field = [-60, -50, 60, 160];
const LEG: Field = [-90, -80, 90, 210];
const TRUNK: Field = [-240, -340, 240, 80];
const THING: Field = [-180, -330, 180, 330];

/** Moves a drawing of the head so that the joint of the neck is at 0/0. */
const onNeck = ({ face = {} }: Person, ...shapes: string[]) =>
  group({ move: `scale(0.96) translate(-6 ${-(face.chinLevel ?? 168) - 12})` }, ...shapes);

const headPart = (person: Person, mood: Mood): Part => ({
  field: HEAD,
  draw(ink) {
    const at = featuresOf(person, mood);
    return onNeck(person, drawHead(ink, person, at, person.draw(ink, at), 'far'));
  },
});

/** The hair that falls behind the trunk, and the dark line around the whole head. */
const hairPart = (person: Person, mood: Mood): Part => ({
  field: HEAD,
  draw(ink) {
    const at = featuresOf(person, mood);
    const own = person.draw(ink, at);
    const { hairBehind = '' } = own;
    const all = silhouette(hairBehind + drawHead(ink, person, at, own, 'far'), LINE);
    return onNeck(person, outlined(8, all), hairBehind);
  },
});

/** Draws head and hair together, for people of whom nothing else is shown. */
export const wholeHead = (person: Person, mood: Mood): Part => ({
  field: HEAD,
  draw: (ink) => hairPart(person, mood).draw(ink) + headPart(person, mood).draw(ink),
});

/** Draws the head in another mood, but only the area that `seen` covers, to lie over the calm one. */
const facePart = (person: Person, mood: Mood, seen: string): Part => ({
  field: HEAD,
  draw(ink) {
    const window = group({ filter: 'url(#soft3)' }, seen);
    return group({ mask: ink.mask(onNeck(person, window)) }, headPart(person, mood).draw(ink));
  },
});

const FACE = box(-118, -134, 264, 314, 16, { fill: '#fff' });

const facesOf = (person: Person): Record<string, Part> => {
  const calm = moodOf(person, 'calm');
  return {
    happy: facePart(person, moodOf(person, 'happy'), FACE),
    worried: facePart(person, moodOf(person, 'sad'), FACE),
    surprised: facePart(person, moodOf(person, 'surprised'), FACE),
    blink: facePart(person, { ...calm, shut: 'both' }, openEyes(featuresOf(person, calm), 'far')),
  };
};

export type Face = 'happy' | 'worried' | 'surprised';

const thingPart = (thing: Thing): Part => ({
  field: THING,
  draw: (ink) => outlined(8, drawThing(ink, thing)),
});

const shade: Part = {
  isSoft: true,
  field: [-250, -60, 250, 60],
  draw: (ink) => oval(0, 0, 220, 46, { fill: ink.round('#26401f/0.45', '#26401f/0.25', '#26401f/0') }),
};

/** All pictures of somebody, by name. */
export function partsOf({ person, outfit }: Dweller): Record<string, Part> {
  const calm = moodOf(person, 'calm');
  const worn = (field: Field, draw: (dressed: Dressed) => string): Part => ({
    field,
    draw: (ink) => draw({ ink, person, outfit, skin: skins[person.skin] }),
  });
  const trunkPart = (draw: typeof trunk): Part =>
    worn(TRUNK, (all) => draw(all, person.draw(all.ink, featuresOf(person, calm))));
  // Whatever the hands do at rest, motions need a fist and a pointing hand.
  const shapes = new Set<HandShape>(['fist', 'point', ...outfit.stance.hands.filter(isShown)]);
  const { thing, load, burden } = outfit;
  return {
    shade,
    hair: hairPart(person, calm),
    head: headPart(person, calm),
    ...facesOf(person),
    edge: trunkPart(trunkEdge),
    body: trunkPart(trunk),
    ...((outfit.shawl || outfit.hasPocket) && { front: trunkPart(front) }),
    ...((outfit.skirt || outfit.coat) && { drapes: worn([-240, -90, 240, 330], drapes) }),
    thigh: worn(LEG, thigh),
    shin: worn(LEG, shin),
    shoe: worn([-80, -40, 110, 70], shoe),
    arm: worn(ARM, arm),
    forearm: worn(ARM, forearm),
    ...Object.fromEntries(
      [...shapes].map((shape) => [shape, worn([-70, -40, 70, 110], (all) => hand(all, shape))]),
    ),
    ...(thing && { thing: thingPart(thing) }),
    ...(load && { load: thingPart(load) }),
    ...(burden && { burden: thingPart(burden) }),
  };
}
