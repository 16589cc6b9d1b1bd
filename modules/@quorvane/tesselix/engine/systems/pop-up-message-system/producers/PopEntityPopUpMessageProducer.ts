import type { World } from '../../../entities/World';
import { EntityPoolSystem } from '../../entity-pool-system/EntityPoolSystem';
import { BasePopUpMessageProducer } from '../BasePopUpMessageProducer';
import { PopUpMessage, type PopUpMessageProducer } from '../PopUpMessage';

/** The board has no room for what was to come out of the pool. */
export class PopEntityPopUpMessageProducer extends BasePopUpMessageProducer implements PopUpMessageProducer {
  produce(world: World): PopUpMessage | null {
    const popped = world.getState(EntityPoolSystem.STATE_POP_ENTITY)?.data;
    return popped && !popped.cell ? new PopUpMessage(this._message, this._type) : null;
  }
}
