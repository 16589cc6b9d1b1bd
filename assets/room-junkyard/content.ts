import { make, type Node, node } from '@quorvane/stage';
import { DETAIL, spotOf } from '#assets/rooms/art/design';
import { changingParts, partOfOld, together } from '#assets/rooms/changingParts';
import { designedRoom } from '#assets/rooms/designedRoom';
import { LoadedWithRoom } from '#assets/rooms/LoadedWithRoom';
import { piece, skeletonAt } from '#assets/rooms/pieces';
import { JunkyardSceneMetaComponent } from '#scripts/meta/components/rooms/JunkyardSceneMetaComponent';
import { design } from './art/design';

/** A zIndex in front of everybody who is at the opening ceremony. */
const IN_FRONT_OF_ALL = 17_500;

function ribbons() {
  const [x, y] = spotOf(design, design.parts!['ribbon']!);
  const picture = (name: string, part: string): Node =>
    Object.assign(piece({ picture: `room-junkyard/scene/${part}`, scale: 1 / DETAIL.thing }), {
      name,
      active: false,
    });
  const cutting = node({
    name: 'cutting',
    active: false,
    components: [skeletonAt('room-junkyard/scene/cutting')],
  });
  const ribbon = node({
    name: 'ribbons',
    x,
    y,
    zIndex: IN_FRONT_OF_ALL,
    components: [make(LoadedWithRoom)],
    children: [cutting, picture('uncutRibbon', 'ribbon'), picture('cutRibbon', 'cutRibbon')],
  });
  return {
    nodes: [ribbon],
    components: [make(JunkyardSceneMetaComponent, { _ribbonsNode: ribbon })],
  };
}

export const { room, places, figure } = designedRoom('junkyard', design, {
  moving: { Roof: changingParts('junkyard', design, 'Roof', [{ part: 'solar', fromTask: 14 }]) },
  story: together(ribbons, partOfOld('junkyard', design, 'Car', 'coveredCar')),
});
