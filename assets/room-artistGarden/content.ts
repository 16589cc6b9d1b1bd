import { getAsset, make, node, Skeleton, SkeletonData } from '@quorvane/stage';
import { House_Artist_Garden_Fountain_Controller } from '#scripts/legacy/components/prefab-particles/House_Artist_Garden_Fountain_Controller';
import { House_Artist_Garden_Fountain_Part } from '#scripts/legacy/components/prefab-particles/House_Artist_Garden_Fountain_Part';
import { spotOf } from '../rooms/art/design';
import { designedRoom } from '../rooms/designedRoom';
import { design } from './art/design';

/** On top of the column; the puff of smoke appears at the part whose kind begins with 1. */
function jet() {
  const skeletonData = getAsset(SkeletonData, 'room-artistGarden/scene/water');
  const figure = make(Skeleton, { skeletonData, defaultAnimation: 'idle' });
  const [, from] = spotOf(design, design.things['FountainPartB']!);
  const [, to] = spotOf(design, design.parts!['jet']!);
  const water = node({ name: 'water', y: to - from, active: false, components: [figure] });
  const part = make(House_Artist_Garden_Fountain_Part, { partType: '1', water: [water] });
  return { nodes: [node({ name: 'fountain', components: [part], children: [water] })] };
}

export const { room, places, figure } = designedRoom('artistGarden', design, {
  spawnPoints: {
    chairC1: [-305, -165],
    chairC2: [-490, -190],
    lightingC1: [-130, -60],
    lightingC2: [300, -130],
  },
  moving: { FountainPartB: jet },
  story: () => ({ components: [make(House_Artist_Garden_Fountain_Controller)] }),
});
