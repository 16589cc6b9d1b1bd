import type { AnimationFile, SkeletonFile, SlotKeys } from '@quorvane/stage';
import type { Picture } from '../ui/draw';
import { type Part, partPicture, partPlace, partsOf } from './figure';
import { partyPeople } from './party';
import { personal } from './personal';
import { rigOf } from './rig';

const dj = partyPeople['Party_Office_Robin']!;
/** Size of a figure that stands at the back of a room. */
const SIZE = 0.62;

const FOLDER = 'scene/dj';

/** Where the belt is in the drawing of the trunk, from the hips. There, y counts downwards. */
const BELT = -46;
/** The desk hides the disc jockey from the belt down. */
const isHidden = (slot: string) => /^(shade|thigh|shin|shoe|drapes)/.test(slot);

const rig = rigOf(dj, FOLDER);
const slots = rig.slots.filter(({ name }) => !isHidden(name));
/** Names of the pictures that are drawn. `happy` is his face in `consoleAction`. */
const shown = new Set(['happy', ...slots.map(({ picture }) => picture)]);

/** Returns his parts, with the trunk cut off at the belt. */
function partsAbove(): Record<string, Part> {
  const { body, edge, ...parts } = partsOf(dj);
  const cut = ({ draw, field: [left, top, right] }: Part): Part => ({
    draw,
    field: [left, top, right, BELT],
  });
  return { ...parts, body: cut(body!), edge: cut(edge!) };
}

/** Returns where the pictures lie in their slots. */
const places = () => {
  const { body, edge } = partsAbove();
  const seen = slots.map(({ name }) => {
    const pictures = Object.entries(rig.skins['default']![name]!).filter(([picture]) => shown.has(picture));
    return [name, Object.fromEntries(pictures)];
  });
  return {
    ...Object.fromEntries(seen),
    body: { body: partPlace(`${FOLDER}/body`, body!) },
    edge: { edge: partPlace(`${FOLDER}/edge`, edge!) },
  };
};

export const djPictures = (): Record<string, Picture> => {
  return Object.fromEntries(
    Object.entries(partsAbove())
      .filter(([name]) => shown.has(name))
      .map(([name, part]) => [`${FOLDER}/${name}`, partPicture(part)]),
  );
};

const invisible: SlotKeys = { opacity: [[0, 0]] };

/** Seconds of one beat, and the number of beats until the animation repeats. */
const BEAT = 0.6;
const BEATS = 8;

/** Keys from one value to the other and back, with this many beats each way. */
const sway = (from: number, to: number, beats: number): [number, number, 'sineInOut'][] =>
  Array.from({ length: BEATS / beats + 1 }, (_, i) => [i * beats * BEAT, i % 2 ? to : from, 'sineInOut']);

const scratching: AnimationFile = {
  length: BEATS * BEAT,
  bones: {
    root: { y: sway(0, 5, 0.5) },
    head: { angle: sway(-7, 7, 1) },
    armRight: { angle: sway(30, 150, 1) },
    armLeft: { angle: sway(-18, -32, 0.5) },
  },
};

/** The disc jockey. The skeleton's origin is where he leans on the desk. */
export const djFigure: SkeletonFile = {
  bones: rig.bones.map((bone) => {
    if (bone.name === 'root') return { ...bone, scaleX: SIZE, scaleY: SIZE };
    // With the hips at this height, his belt is at the edge of the desk.
    return bone.name === 'hips' ? { ...bone, y: -14 } : bone;
  }),
  slots,
  skins: { default: places() },
  animations: {
    consoleEmpty: { length: 1, slots: Object.fromEntries(slots.map(({ name }) => [name, invisible])) },
    consoleAction: personal(scratching, dj, 'happy'),
  },
};
