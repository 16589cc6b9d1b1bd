import type { AnimationFile, SkeletonFile } from '@quorvane/stage';
import { group, type Picture, picture } from '../ui/draw';
import { FINE, figureParts, partPicture } from './figure';
import { partyPeople } from './party';

const dj = partyPeople['Party_Office_Robin']!;
/** Of a figure that stands at the back of a room. */
const SIZE = 0.62;

/** The desk hides him from the belt down. */
const torso = (): Picture => {
  const { width, height, draw } = figureParts['body']!;
  return picture(width * FINE, height * FINE, (ink) =>
    group(
      { clip: ink.clip(`<rect width="${width * FINE}" height="${height * FINE * 0.6}"/>`) },
      group(
        { move: `translate(${(width * FINE) / 2} ${(height * FINE) / 2}) scale(${FINE})` },
        draw(ink, dj),
      ),
    ),
  );
};

export const djPictures = (): Record<string, Picture> => ({
  'scene/dj-body': torso(),
  'scene/dj-head': partPicture('head', dj),
  'scene/dj-arm': partPicture('arm', dj),
});

const shown = (opacity: number) =>
  Object.fromEntries(
    ['body', 'armLeft', 'armRight', 'head'].map((slot) => [
      slot,
      { opacity: [[0, opacity]] as [number, number][] },
    ]),
  );

const scratching: AnimationFile = {
  length: 1.2,
  slots: shown(255),
  bones: {
    root: {
      y: [
        [0, 0, 'sineInOut'],
        [0.3, 5, 'sineInOut'],
        [0.6, 0, 'sineInOut'],
        [0.9, 5, 'sineInOut'],
        [1.2, 0],
      ],
    },
    head: {
      angle: [
        [0, -7, 'sineInOut'],
        [0.6, 7, 'sineInOut'],
        [1.2, -7],
      ],
    },
    armRight: {
      angle: [
        [0, 20, 'sineInOut'],
        [0.6, 150, 'sineInOut'],
        [1.2, 20],
      ],
    },
    armLeft: {
      angle: [
        [0, -18, 'sineInOut'],
        [0.3, -32, 'sineInOut'],
        [0.6, -18, 'sineInOut'],
        [0.9, -32, 'sineInOut'],
        [1.2, -18],
      ],
    },
  },
};

const part = (name: string, y: number) => {
  const { width, height } = figureParts[name]!;
  return { [name]: { frame: `scene/dj-${name}`, y, width, height } };
};

/** Whoever plays the records; its origin is where he leans on the desk. */
export const djFigure: SkeletonFile = {
  bones: [
    { name: 'root', scaleX: SIZE, scaleY: SIZE },
    { name: 'body', parent: 'root', y: -14 },
    { name: 'head', parent: 'body', y: 78 },
    { name: 'armLeft', parent: 'body', x: -31, y: 66, angle: -9 },
    { name: 'armRight', parent: 'body', x: 31, y: 66, angle: 9 },
  ],
  slots: [
    { name: 'body', bone: 'body', picture: 'body' },
    { name: 'head', bone: 'head', picture: 'head' },
    { name: 'armLeft', bone: 'armLeft', picture: 'arm' },
    { name: 'armRight', bone: 'armRight', picture: 'arm' },
  ],
  skins: {
    default: {
      body: part('body', 31),
      head: part('head', 50),
      armLeft: part('arm', -30),
      armRight: part('arm', -30),
    },
  },
  animations: { consoleEmpty: { length: 1, slots: shown(0) }, consoleAction: scratching },
};
