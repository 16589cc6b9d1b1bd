import { animalPictures } from '../../people/animals';
import { everybody, partPicture, partsOf } from '../../people/figure';
import { rigOf } from '../../people/rig';
import { standing } from '../../people/still';
import { group, picture } from '../../ui/draw';
import { cat } from '../shapes/cat';

/** Draws one of the animals in `people/animals.ts`, if there is one of this name. */
function animal(name: string): { svg: string; width: number; height: number } | undefined {
  // Despite its name, this picture shows the whole animal.
  const drawn = animalPictures()[`${name}/head`];
  if (!drawn || !('svg' in drawn)) return undefined;
  const { svg, width, height } = drawn;
  // People are 252 units high in their skeletons. Pictures of animals have two pixels per unit.
  const scale = 180 / 252 / 2;
  return {
    svg: `<g transform="translate(200 200) scale(${scale}) translate(${-width / 2} ${-height})">${svg}</g>`,
    width: 400,
    height: 400,
  };
}

const sittingCat = () =>
  picture(400, 400, (ink) =>
    group({ move: 'translate(200 200) scale(0.7)' }, cat(ink, { shape: 'cat', fur: 'white' })),
  );

/**
 * Draws a person or animal who stands still, with the feet in the middle of the drawing. Adults are about 180
 * units high.
 */
export function person(name: string): { svg: string; width: number; height: number } {
  const beast = name === 'Cat' ? sittingCat() : animal(name);
  if (beast) return beast;
  const dweller = everybody[name];
  if (!dweller) throw new Error(`unknown person or animal "${name}"`);
  const pictures = Object.fromEntries(
    Object.entries(partsOf(dweller)).map(([part, drawn]) => [`${name}/${part}`, partPicture(drawn)]),
  );
  return {
    svg: group({ move: `translate(200 200) scale(${180 / 252})` }, standing(rigOf(dweller, name), pictures)),
    width: 400,
    height: 400,
  };
}
