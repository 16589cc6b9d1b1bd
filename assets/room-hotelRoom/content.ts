import { make, type Node, node, type Skeleton } from '@quorvane/stage';
import { DETAIL, type RoomDesign, spotOf } from '#assets/rooms/art/design';
import { changingParts, withOld } from '#assets/rooms/changingParts';
import { designedRoom } from '#assets/rooms/designedRoom';
import { piece, skeletonAt } from '#assets/rooms/pieces';
import { taskItemInfo } from '#scripts/legacy/components/meta/rooms/TaskScenery';
import { HotelRoomSceneMetaComponent } from '#scripts/meta/components/rooms/HotelRoomSceneMetaComponent';
import { design } from './art/design';

const REMOVE_BATH = 4;

const placeOf = (part: keyof NonNullable<RoomDesign['parts']>) => {
  const [x, y] = spotOf(design, design.parts![part]!);
  return { x, y };
};

const moving = (name: string): Skeleton => skeletonAt(`room-hotelRoom/scene/${name}`);

/** The old bath that overflows and a gift, both in front of everybody who stands, and Rudur's suitcase. */
function surprises() {
  const water = node({ name: 'water', active: false, components: [moving('water')] });
  const _bathNode = node({ name: 'bath', ...placeOf('spray'), zIndex: 16_200, children: [water] });
  const _giftNode = node({ name: 'gift', ...placeOf('box'), zIndex: 17_500, components: [moving('gift')] });
  const _suitcaseNode: Node = piece({
    name: 'suitcase',
    picture: 'room-hotelRoom/scene/suitcase',
    scale: 1 / DETAIL.thing,
    ...placeOf('suitcase'),
  });
  return {
    // Every new rack has the suitcase on it.
    nodes: [_bathNode, _giftNode, withOld('hotelRoom', design, 'LuggageRack', _suitcaseNode)],
    // The water may still run when the bath is taken out.
    changing: [new taskItemInfo({ taskItemNodes: [_bathNode], requiredTaskId: REMOVE_BATH })],
    components: [make(HotelRoomSceneMetaComponent, { _bathNode, _giftNode, _suitcaseNode })],
  };
}

export const { room, places, figure } = designedRoom('hotelRoom', design, {
  moving: {
    Pillows: changingParts('hotelRoom', design, 'Pillows', [{ part: 'breakfastTray', fromTask: 29 }]),
  },
  story: surprises,
});
