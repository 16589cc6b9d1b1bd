import type { Kinds } from '#assets/rooms/art/look';
import { group } from '../../ui/draw';
import { drawBuild } from '../furniture';
import { type Build, type Builds, card } from './kit';

/** `height` is in centimetres, and so is `lift`, the height at which the drawing's origin lies. */
const drawing =
  <Shape extends keyof Kinds>(shape: Shape, kind: Kinds[Shape], height: number, lift = 0): Build =>
  (kit) => [
    card([0, lift, 0], height * 0.8, height, (ink) =>
      // Its units are half centimetres.
      group({ move: 'scale(0.5)' }, drawBuild(shape, kind, { ink, ...kit })),
    ),
  ];

/** Drawings without depth from `furniture`, seen from the front. */
export const flat = {
  'houseplant/palm': drawing('houseplant', 'palm', 165),
  'houseplant/monstera': drawing('houseplant', 'monstera', 165),
  'houseplant/ficus': drawing('houseplant', 'ficus', 165),
  'houseplant/cactus': drawing('houseplant', 'cactus', 165),
  'houseplant/withered': drawing('houseplant', 'withered', 165),
  'shrub/lavender': drawing('shrub', 'lavender', 125),
  'hanging/basket': drawing('hanging', 'basket', 130, -4),
  'hanging/lanterns': drawing('hanging', 'lanterns', 130, -4),
} satisfies Builds;
