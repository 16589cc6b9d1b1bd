import type { BoneFile, SkeletonFile } from '@quorvane/stage';
import { group, type Picture, withOwnIds } from '../ui/draw';

/** Draws a skeleton in its set-up pose, with its origin at 0/0. */
export function standing(
  { bones = [], slots = [], skins = {} }: Pick<SkeletonFile, 'bones' | 'slots' | 'skins'>,
  pictures: Readonly<Record<string, Picture>>,
): string {
  const places = new Map<string, string>();
  const placeOf = ({ parent, x = 0, y = 0, angle = 0, scaleX = 1, scaleY = 1 }: BoneFile) =>
    `${parent ? places.get(parent) : ''} translate(${x} ${-y}) rotate(${-angle}) scale(${scaleX} ${scaleY})`;
  for (const bone of bones) places.set(bone.name, placeOf(bone));
  return slots
    .map(({ name, bone, picture: shown, opacity = 255 }) => {
      const file = shown && opacity > 0 ? skins['default']?.[name]?.[shown] : undefined;
      const drawn = pictures[file?.frame ?? ''];
      if (!file || !drawn) return '';
      const { x = 0, y = 0, width = 0, height = 0 } = file;
      const scale = `scale(${width / drawn.width} ${height / drawn.height})`;
      const place = `translate(${x - width / 2} ${-y - height / 2}) ${scale}`;
      return group({ move: `${places.get(bone)} ${place}` }, withOwnIds(drawn.svg, `${name}-`));
    })
    .join('');
}
