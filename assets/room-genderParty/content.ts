import { getAsset, make, node, Skeleton, SkeletonData } from '@quorvane/stage';
import { GenderPartySceneMetaComponent } from '#scripts/meta/components/rooms/GenderPartySceneMetaComponent';
import { spotOf } from '../rooms/art/design';
import { designedRoom } from '../rooms/designedRoom';
import { piece } from '../rooms/pieces';
import { design } from './art/design';

/** Dusk darkens the sky and the lawn, but not the people and things there: the party lights them. */
const ON_THE_GROUND = 8800;

function party() {
  const [x, y] = spotOf(design, design.things['SmokeBombs']!);
  const skeletonData = getAsset(SkeletonData, 'room-genderParty/scene/smoke');
  const smoke = node({ name: 'smoke', active: false, components: [make(Skeleton, { skeletonData })] });
  // The smoke rises in front of everybody.
  const _bombsNode = node({ name: 'bombs', x, y, zIndex: 17_500, children: [smoke] });
  const dark = { picture: 'room-genderParty/scene/dark', scale: 5, zIndex: ON_THE_GROUND };
  const _darkNode = piece({ ...dark, active: false });
  return {
    nodes: [_darkNode, _bombsNode],
    components: [make(GenderPartySceneMetaComponent, { _bombsNode, _darkNode })],
  };
}

export const { room, places, figure } = designedRoom('genderParty', design, { story: party });
