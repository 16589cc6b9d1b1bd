import { everybody, joints } from '../../people';
import { animalPictures } from '../../people/animals';
import { FINE, figureParts, partPicture } from '../../people/figure';
import { group, picture } from '../../ui/draw';
import { cat } from '../shapes/cat';

function animal(name: string): { svg: string; width: number; height: number } | undefined {
  const drawn = animalPictures()[`${name}/head`];
  if (!drawn || !('svg' in drawn)) return undefined;
  const { svg, width, height } = drawn;
  const scale = 180 / 252 / 2;
  return {
    svg: `<g transform="translate(200 200) scale(${scale}) translate(${-width / 2} ${-height})">${svg}</g>`,
    width: 400,
    height: 400,
  };
}

const sittingCat = () =>
  picture(400, 400, (ink) =>
    group(
      { move: 'translate(200 200) scale(0.7)' },
      cat(ink, { shape: 'cat', fur: 'white', pose: 'sitting' }),
    ),
  );

/** Somebody who stands still, 180 units high; the feet are in the middle of the drawing. */
export function person(name: string): { svg: string; width: number; height: number } {
  const size = 180 / 252;
  const beast = name === 'Cat' ? sittingCat() : animal(name);
  if (beast) return beast;
  const character = everybody[name];
  if (!character) throw new Error(`there is no picture of ${name}`);
  const placeOf = (bone: string): { x: number; y: number } => {
    const { parent, x = 0, y = 0 } = joints[bone]!;
    const from = parent ? placeOf(parent) : { x: 0, y: 0 };
    return { x: from.x + x, y: from.y + y };
  };
  const parts = Object.entries(joints).flatMap(
    ([bone, { part, at: [ax, ay] = [0, 0], angle = 0, scaleX = 1, hidden }]) => {
      if (!part || hidden) return [];
      const { x, y } = placeOf(bone);
      const { width, height } = figureParts[part]!;
      const { svg } = partPicture(part, character);
      const own = svg
        .replaceAll(/\bid="([^"]+)"/g, `id="${bone}-$1"`)
        .replaceAll(/url\(#([^)]+)\)/g, `url(#${bone}-$1)`)
        .replaceAll(/href="#([^"]+)"/g, `href="#${bone}-$1"`);
      return [
        `<g transform="translate(${x} ${-y}) rotate(${-angle}) scale(${scaleX} 1) translate(${ax - width / 2} ${-ay - height / 2}) scale(${1 / FINE})">${own}</g>`,
      ];
    },
  );
  return {
    svg: `<g transform="translate(200 200) scale(${size})">${parts.join('')}</g>`,
    width: 400,
    height: 400,
  };
}
