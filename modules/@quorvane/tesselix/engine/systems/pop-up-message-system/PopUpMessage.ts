import type { World } from '../../entities/World';
import type { EntityRecord } from '../../models/records';

/** A short word to the player. */
export class PopUpMessage {
  constructor(
    /** Key of the text. */
    readonly message: string,
    /** Where the message is shown. */
    readonly type: string,
    /** The entity over which to show it, for places that move about. */
    readonly data: EntityRecord | null = null,
  ) {}
}

/** Finds out from the states of a pass whether the player should be told something. */
export interface PopUpMessageProducer {
  produce(world: World): PopUpMessage | null;
}
