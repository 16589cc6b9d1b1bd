import { make, type Node } from '@quorvane/stage';
import {
  roomNeutralHidderTaskMetaComponent,
  taskNeutralInfo,
} from '#scripts/legacy/components/room-scene/rooms/roomNeutralHidderTaskMetaComponent';
import { DETAIL, type RoomDesign, spotOf } from './art/design';
import { piece } from './pieces';

/** One of the room's `parts`, and the tasks that it comes and goes with. */
interface State {
  part: string;
  from?: number;
  until?: number;
}

/** What changes on a thing with the tasks of its room, whichever look the player has chosen. */
export const changingParts =
  (room: string, design: RoomDesign, thing: string, states: readonly State[]) => (): { nodes: Node[] } => {
    const [x, y] = spotOf(design, design.things[thing]!);
    const nodes = states.map(({ part, from, until }) => {
      const [px, py] = spotOf(design, design.parts![part]!);
      const picture = `room-${room}/scene/${part}`;
      const steps = [
        ...(from ? [new taskNeutralInfo({ requiredTaskId: from, reversed: true })] : []),
        ...(until ? [new taskNeutralInfo({ requiredTaskId: until })] : []),
      ];
      const change = { stateActiveOnLoad: !from, hideIfHasNextGroups: steps };
      const shown = piece({ picture, x: px - x, y: py - y, scale: 1 / DETAIL.thing });
      shown.attach(make(roomNeutralHidderTaskMetaComponent, change));
      return shown;
    });
    return { nodes };
  };
