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

/** Of the music. He plays so many of them before he dances himself. */
const BEAT = 0.6;
const BEATS = 8;

/** From one to the other and back, so many beats each way. */
const sway = (from: number, to: number, beats: number): [number, number, 'sineInOut'][] =>
  Array.from({ length: BEATS / beats + 1 }, (_, i) => [i * beats * BEAT, i % 2 ? to : from, 'sineInOut']);

const scratching: AnimationFile = {
  length: BEATS * BEAT,
  slots: shown(255),
  bones: {
    root: { y: sway(0, 5, 0.5) },
    head: { angle: sway(-7, 7, 1) },
    armRight: { angle: sway(20, 150, 1) },
    armLeft: { angle: sway(-18, -32, 0.5) },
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
