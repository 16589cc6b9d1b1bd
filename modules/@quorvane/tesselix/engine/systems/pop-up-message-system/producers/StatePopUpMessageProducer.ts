import type { World } from '../../../entities/World';
import type { StateKey } from '../../../keys';
import { BasePopUpMessageProducer } from '../BasePopUpMessageProducer';
import { PopUpMessage, type PopUpMessageProducer } from '../PopUpMessage';

/** The state says it all. */
export class StatePopUpMessageProducer extends BasePopUpMessageProducer implements PopUpMessageProducer {
  constructor(
    private readonly _state: StateKey,
    message: string,
    type: string,
  ) {
    super(message, type);
  }

  produce(world: World): PopUpMessage | null {
    return world.hasState(this._state) ? new PopUpMessage(this._message, this._type) : null;
  }
}
