import type { AnimationFile, SkeletonFile } from '@quorvane/stage';
import type { BundleRecipes } from '../recipe';
import type { Picture } from '../ui/draw';
import { animalFigures, animalPictures } from './animals';
import { belongingPictures, belongingsOf } from './belongings';
import { catFigure, catPictures } from './cat';
import { type Dweller, everybody, partPicture, partsOf } from './figure';
import { horseFigure, horsePictures } from './horse';
import { idleMotions } from './idleMotions';
import { faceIn, knowsMotion, motions } from './motions';
import { personal, restless } from './personal';
import { rigOf } from './rig';

/** Somebody who rests on one leg would hop. */
const canPace = ({ outfit }: Dweller): boolean => outfit.stance.legs.every(([, knee]) => Math.abs(knee) < 90);

/** Returns the motions that this person has, without the bones and slots that only others have. */
function motionsOf(
  name: string,
  dweller: Dweller,
  bonesAndSlots: ReadonlySet<string>,
): Record<string, AnimationFile> {
  const own = <T>(parts: Readonly<Record<string, T>> = {}): Record<string, T> =>
    Object.fromEntries(Object.entries(parts).filter(([name]) => bonesAndSlots.has(name)));
  return {
    ...Object.fromEntries(
      Object.entries(motions)
        .filter(([title]) => knowsMotion(name, title) && (title !== 'pace' || canPace(dweller)))
        .map(([title, { bones: moved, slots, ...motion }]) => [
          title,
          personal({ ...motion, bones: own(moved), slots: own(slots) }, dweller, faceIn(title)),
        ]),
    ),
    idleAction: restless(dweller),
    ...idleMotions(name, dweller),
  };
}

export function figure(name: string): SkeletonFile {
  const dweller = everybody[name];
  if (!dweller) throw new Error(`unknown person "${name}"`);
  const things = belongingsOf(name);
  const held = things.map(([thing]) => ({ name: thing, bone: thing, picture: thing, opacity: 0 }));
  const rig = rigOf(dweller, name, held);
  const bones = [
    ...rig.bones,
    ...things.map(([thing, { owners: _, width: __, height: ___, draw: ____, ...place }]) => ({
      name: thing,
      ...place,
    })),
  ];
  const thingPlaces = things.map(
    ([thing, { width, height }]) =>
      [thing, { [thing]: { frame: `belongings/${thing}`, width, height } }] as const,
  );
  return {
    bones,
    slots: rig.slots,
    skins: { default: { ...rig.skins['default'], ...Object.fromEntries(thingPlaces) } },
    animations: motionsOf(name, dweller, new Set([...bones, ...rig.slots].map(({ name: part }) => part))),
  };
}

/**
 * Makes a picture unique to its person. Equal ones are stored only once, so legs from somebody else's sheet
 * could appear before the rest has loaded.
 */
const markedAs = (name: string, drawn: Picture): Picture => ({
  ...drawn,
  svg: drawn.svg.replace('</svg>', `<desc>${name}</desc></svg>`),
});

const figurePictures = (name: string): Record<string, Picture> =>
  Object.fromEntries(
    Object.entries(partsOf(everybody[name]!)).map(([part, drawn]) => [
      `${name}/${part}`,
      markedAs(name, partPicture(drawn)),
    ]),
  );

/** People and animals as they stand in the rooms, such as `Doravi/figure` with its parts. */
export const peopleSets = (): BundleRecipes[] => [
  {
    bundle: 'people',
    pictures: {
      ...Object.assign({}, ...Object.keys(everybody).map(figurePictures)),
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
