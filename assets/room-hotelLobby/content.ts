import { Mask, make, node } from '@quorvane/stage';
import { DETAIL, spotOf } from '#assets/rooms/art/design';
import { projection } from '#assets/rooms/art/space';
import { changingParts } from '#assets/rooms/changingParts';
import { designedRoom } from '#assets/rooms/designedRoom';
import { piece, skeletonAt } from '#assets/rooms/pieces';
import { HotelLobbySceneMetaComponent } from '#scripts/meta/components/rooms/HotelLobbySceneMetaComponent';
import { BAY, design } from './art/design';

/** How far `HotelLobbySceneMetaComponent` moves the yacht. `bay` scales this to the width of the window. */
const TRIP = 800;

/** Everything that moves in the bay, clipped to the window. */
function bay() {
  const size = projection(design.space).sizeAt(design.space.floor);
  const [width, height] = [BAY.width * size, BAY.height * size];
  const [x, foot] = spotOf(design, design.fixed['view']!);
  const yInWindow = (part: string): number => spotOf(design, design.parts![part]!)[1] - foot - height / 2;
  // Wider than the window, so that the yacht starts and ends behind the wall.
  const scale = (width + 100) / TRIP;
  const yachtScale = 1 / DETAIL.thing / scale;
  const yacht = node({
    name: 'yacht',
    x: -TRIP / 2,
    y: yInWindow('yacht') / scale,
    active: false,
    children: [piece({ picture: 'room-hotelLobby/scene/yacht', scale: yachtScale })],
  });
  const flock = skeletonAt('room-hotelLobby/scene/flock');
  const birds = node({ name: 'birds', y: yInWindow('birds'), active: false, components: [flock] });
  const window = node({
    name: 'bay',
    x,
    y: foot + height / 2,
    width,
    height,
    // Just in front of the still view from the window.
    zIndex: 8899,
    components: [make(Mask)],
    children: [node({ scale, children: [yacht] }), birds],
  });
  // Sunlight in the room, behind everybody who stands.
  const sun = piece({ picture: 'room-hotelLobby/scene/sun', scale: 4, zIndex: 15_900, active: false });
  const scene = { _yachtNode: yacht, _lightNode: sun, _birdsSpine: flock };
  return { nodes: [window, sun], components: [make(HotelLobbySceneMetaComponent, scene)] };
}

const until = (thing: string, part: string, task: number) =>
  changingParts('hotelLobby', design, thing, [{ part, untilTask: task }]);

export const { room, places, figure } = designedRoom('hotelLobby', design, {
  moving: { SideTable: until('SideTable', 'leftovers', 12), Carpet: until('Carpet', 'crumbs', 17) },
  story: bay,
});
