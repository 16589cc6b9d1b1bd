import type { RoomOffersModule } from '#scripts/meta/modules/room-offers/RoomOffersModule';
import { MetaCondition } from '../MetaCondition';

interface Options {
  roomOffersModule: Pick<RoomOffersModule, 'getRoomPackWindowContent'>;
  /** Also while the player is in a room outside the story. */
  checkOnEventRooms?: boolean;
}

/** There is a pack for the player's room. */
export class HasRoomPackCondition extends MetaCondition {
  constructor(private readonly options: Options) {
    super();
  }

  override check(): boolean {
    const { roomOffersModule, checkOnEventRooms } = this.options;
    return Boolean(roomOffersModule.getRoomPackWindowContent(!checkOnEventRooms));
  }
}
