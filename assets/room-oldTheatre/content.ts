import { make, node } from '@quorvane/stage';
import { spotOf } from '#assets/rooms/art/design';
import { changingParts, partsOfWork, together } from '#assets/rooms/changingParts';
import { designedRoom } from '#assets/rooms/designedRoom';
import { LoadedWithRoom } from '#assets/rooms/LoadedWithRoom';
import { piece, skeletonAt } from '#assets/rooms/pieces';
import { OldTheatreSceneMetaComponent } from '#scripts/meta/components/rooms/OldTheatreSceneMetaComponent';
import { design } from './art/design';

function rehearsals() {
  const [x, y] = spotOf(design, design.parts!['diego']!);
  const figure = node({
    name: 'figure',
    active: false,
    components: [skeletonAt('room-oldTheatre/scene/falling-diego')],
  });
  const _diegoNode = node({
    name: 'falling',
    x,
    y,
    // In front of everybody who stands.
    zIndex: 16_300,
    components: [make(LoadedWithRoom)],
    children: [figure],
  });
  // The darkness covers everything.
  const dark = { picture: 'room-oldTheatre/scene/dark', scale: 20, zIndex: 26_400 };
  const _coldMask = piece({ ...dark, active: false, opacity: 0 });
  return {
    nodes: [_diegoNode, _coldMask],
    components: [make(OldTheatreSceneMetaComponent, { _coldMask, _diegoNode })],
  };
}

export const { room, places, figure } = designedRoom('oldTheatre', design, {
  moving: { Floor: changingParts('oldTheatre', design, 'Floor', [{ part: 'flowersOnStage', fromTask: 31 }]) },
  story: together(partsOfWork('oldTheatre', design, 'balconyDust'), rehearsals),
});
