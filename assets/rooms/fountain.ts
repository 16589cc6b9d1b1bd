import { getAsset, make, node, Skeleton, SkeletonData } from '@quorvane/stage';
import { House_Artist_Garden_Fountain_Part } from '#scripts/legacy/components/prefab-particles/House_Artist_Garden_Fountain_Part';
import { type RoomDesign, spotOf } from './art/design';

/**
 * Water that rises from the top of a fountain's column. When it starts, the room's controller shows a puff of
 * smoke at the part with a certain `partType`: "1", or "2" in `desertHouse`.
 */
export const jet =
  (room: string, design: RoomDesign, column = 'FountainPartB', partType = '1') =>
  () => {
    const skeletonData = getAsset(SkeletonData, `room-${room}/scene/water`);
    const figure = make(Skeleton, { skeletonData, defaultAnimation: 'idle' });
    const [, from] = spotOf(design, design.things[column]!);
    const [, to] = spotOf(design, design.parts!['jet']!);
    const water = node({ name: 'water', y: to - from, active: false, components: [figure] });
    const part = make(House_Artist_Garden_Fountain_Part, { partType, water: [water] });
    return { nodes: [node({ name: 'fountain', components: [part], children: [water] })] };
  };
