import { MetaCondition } from '../MetaCondition';

interface Options {
  roomOffersModule: { readonly needShowRoomPackWindowSet?: boolean };
}

/** Nobody has decided yet in this run whether the room's pack is to be offered. */
export class RoomPackWindowNotShownOnStartCondition extends MetaCondition {
  constructor(private readonly options: Options) {
    super();
  }

  override check(): boolean {
    return this.options.roomOffersModule.needShowRoomPackWindowSet === false;
  }
}
