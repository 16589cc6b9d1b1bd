import { getAsset, make, node, Skeleton, SkeletonData } from '@quorvane/stage';
import { House_Artist_Garden_Fountain_Part } from '#scripts/legacy/components/prefab-particles/House_Artist_Garden_Fountain_Part';
import { type RoomDesign, spotOf } from './art/design';

/**
 * Water that rises from the top of a fountain's column. The room's controller shows the puff of smoke at the
 * part whose `partType` begins with the number that it looks for.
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
