import { make, node } from '@quorvane/stage';
import { spotOf } from '#assets/rooms/art/design';
import { designedRoom } from '#assets/rooms/designedRoom';
import { piece, skeletonAt } from '#assets/rooms/pieces';
import { GenderPartySceneMetaComponent } from '#scripts/meta/components/rooms/GenderPartySceneMetaComponent';
import { design } from './art/design';

/** In front of the sky and the lawn, but behind the people and things, as the party lights them. */
const DUSK_Z_INDEX = 8800;

function party() {
  const [x, y] = spotOf(design, design.things['SmokeBombs']!);
  const smoke = node({
    name: 'smoke',
    active: false,
    components: [skeletonAt('room-genderParty/scene/smoke')],
  });
  // The smoke rises in front of everybody.
  const _bombsNode = node({ name: 'bombs', x, y, zIndex: 17_500, children: [smoke] });
  const dark = { picture: 'room-genderParty/scene/dark', scale: 5, zIndex: DUSK_Z_INDEX };
  const _darkNode = piece({ ...dark, active: false });
  return {
    nodes: [_darkNode, _bombsNode],
    components: [make(GenderPartySceneMetaComponent, { _bombsNode, _darkNode })],
  };
}

export const { room, places, figure } = designedRoom('genderParty', design, { story: party });
