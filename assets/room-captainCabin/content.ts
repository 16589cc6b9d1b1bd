import { Mask, make, type Node, node } from '@quorvane/stage';
import { projection } from '#assets/rooms/art/space';
import { designedRoom } from '#assets/rooms/designedRoom';
import { skeletonAt } from '#assets/rooms/pieces';
import { design, PORTHOLES } from './art/design';

/** The sea rises and sinks behind the glass. */
function swell(): { nodes: Node[] } {
  const { toPicture, sizeAt } = projection(design.space);
  const size = sizeAt(design.space.floor);
  // The point from which the positions of the nodes below are measured: that of the windows.
  const [x0, y0] = toPicture([0, PORTHOLES.up - PORTHOLES.radius, 0]);
  const nodes = PORTHOLES.x.map((x) => {
    const [px, py] = toPicture([x, PORTHOLES.up, 0]);
    const sea = skeletonAt('room-captainCabin/scene/swell', 'idle');
    // A little smaller than the glass, so that the sea stays inside the frame.
    const diameter = 2 * PORTHOLES.radius * size - 2;
    return node({
      name: 'porthole',
      x: px - x0,
      y: py - y0,
      width: diameter,
      height: diameter,
      components: [make(Mask, { type: 'ellipse' })],
      // 4 units below the glass, as the swell only lifts the sea.
      children: [node({ y: -PORTHOLES.radius * size - 4, components: [sea] })],
    });
  });
  return { nodes };
}

export const { room, places, figure } = designedRoom('captainCabin', design, { moving: { Windows: swell } });
