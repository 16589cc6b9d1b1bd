import { make, node } from '@quorvane/stage';
import { House_Artist_Garden_Fountain_Part } from '#scripts/legacy/components/prefab-particles/House_Artist_Garden_Fountain_Part';
import type { RoomDesign } from './art/design';
import { placeOn } from './changingParts';
import { skeletonAt } from './pieces';

/**
 * Water that rises from the top of a fountain's column. When it starts, the room's controller shows a puff of
 * smoke at the part with a certain `partType`: "1", or "2" in `desertHouse`.
 */
export const jet =
  (room: string, design: RoomDesign, column = 'FountainPartB', partType = '1') =>
  () => {
    const figure = skeletonAt(`room-${room}/scene/water`, 'idle');
    const place = placeOn(design, column, 'jet');
    const water = node({ name: 'water', ...place, active: false, components: [figure] });
    const part = make(House_Artist_Garden_Fountain_Part, { partType, water: [water] });
    return { nodes: [node({ name: 'fountain', components: [part], children: [water] })] };
  };
