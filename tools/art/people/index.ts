import type { AnimationFile, BoneFile, SkeletonFile } from '@quorvane/stage';
import type { BundleRecipes } from '../recipe';
import { type Character, characters } from '../ui/characters';
import type { Picture } from '../ui/draw';
import { animalFigures, animalPictures } from './animals';
import { belongingPictures, belongingsOf } from './belongings';
import { catFigure, catPictures } from './cat';
import { figureParts, partPicture } from './figure';
import { horseFigure, horsePictures } from './horse';
import { motions } from './motions';
import { partyPeople } from './party';

export const everybody = { ...characters, ...partyPeople };

interface Joint extends Omit<BoneFile, 'name'> {
  /** The part that hangs on it, and where its middle lies. */
  part?: keyof typeof figureParts;
  at?: readonly [x: number, y: number];
  hidden?: boolean;
}

/** The feet stand on the node. */
export const joints: Record<string, Joint> = {
  shade: { part: 'shade' },
  root: {},
  legLeft: { parent: 'root', x: -13, y: 70, scaleX: -1, part: 'leg', at: [0, -33] },
  legRight: { parent: 'root', x: 13, y: 70, part: 'leg', at: [0, -33] },
  body: { parent: 'root', y: 70, part: 'body', at: [0, 31] },
  head: { parent: 'body', y: 78, part: 'head', at: [0, 50] },
  broom: { parent: 'body', x: 30, y: 16, part: 'broom', at: [0, -8], hidden: true },
  armLeft: { parent: 'body', x: -31, y: 66, angle: -9, part: 'arm', at: [0, -30] },
  armRight: { parent: 'body', x: 31, y: 66, angle: 9, part: 'arm', at: [0, -30] },
};

/** Nobody moves what only others have. */
function motionsFor(bones: readonly string[]): Record<string, AnimationFile> {
  const own = <T>(parts: Readonly<Record<string, T>> = {}): Record<string, T> =>
    Object.fromEntries(Object.entries(parts).filter(([bone]) => bones.includes(bone)));
  return Object.fromEntries(
    Object.entries(motions).map(([name, motion]) => [
      name,
      { ...motion, bones: own(motion.bones), ...(motion.slots && { slots: own(motion.slots) }) },
    ]),
  );
}

function figure(name: string): SkeletonFile {
  const things = belongingsOf(name);
  const shown = Object.entries(joints).flatMap(([bone, joint]) =>
    joint.part ? [{ bone, ...joint, part: joint.part }] : [],
  );
  const frame = (part: string) => `${name}/${part}`;
  const bones = [
    ...Object.entries(joints).map(([bone, { part: _, at: __, hidden: ___, ...place }]) => ({
      name: bone,
      ...place,
    })),
    ...things.map(([thing, { owners: _, width: __, height: ___, draw: ____, ...place }]) => ({
      name: thing,
      ...place,
    })),
  ];
  return {
    bones,
    slots: [
      ...shown.map(({ bone, part, hidden }) => ({
        name: bone,
        bone,
        picture: part,
        ...(hidden && { opacity: 0 }),
      })),
      ...things.map(([thing]) => ({ name: thing, bone: thing, picture: thing, opacity: 0 })),
    ],
    skins: {
      default: Object.fromEntries([
        ...shown.map(({ bone, part, at: [x, y] = [0, 0] }) => {
          const { width, height } = figureParts[part]!;
          return [bone, { [part]: { frame: frame(part), x, y, width, height } }] as const;
        }),
        ...things.map(
          ([thing, { width, height }]) =>
            [thing, { [thing]: { frame: `belongings/${thing}`, width, height } }] as const,
        ),
      ]),
    },
    animations: motionsFor(bones.map(({ name: bone }) => bone)),
  };
}

/** Equal pictures share a place: somebody's legs would stand there before the rest of them has been fetched. */
function ownPart(name: string, part: string, character: Character): Picture {
  const drawn = partPicture(part, character);
  return { ...drawn, svg: drawn.svg.replace('</svg>', `<desc>${name}</desc></svg>`) };
}

/** Everybody of the story as a standing figure: `Doravi/figure` and its parts. */
export const peopleSets = (): BundleRecipes[] => [
  {
    bundle: 'people',
    pictures: {
      ...Object.fromEntries(
        Object.entries(everybody).flatMap(([name, character]) =>
          Object.keys(figureParts).map((part) => [`${name}/${part}`, ownPart(name, part, character)]),
        ),
      ),
      ...catPictures(),
      ...horsePictures(),
      ...animalPictures(),
      ...belongingPictures(),
    },
    skeletons: {
      ...Object.fromEntries(Object.keys(everybody).map((name) => [`${name}/figure`, figure(name)])),
      'Cat/figure': catFigure,
      'Horse/figure': horseFigure,
      ...animalFigures(),
    },
  },
];
