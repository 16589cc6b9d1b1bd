import type { World } from '../../../entities/World';
import { ComponentKeys } from '../../../keys';
import { EmitSystem } from '../../emit-system/EmitSystem';
import { BasePopUpMessageProducer } from '../BasePopUpMessageProducer';
import { PopUpMessage, type PopUpMessageProducer } from '../PopUpMessage';

/** A generator found no room. Those that emit by themselves are not worth a word: nobody asked them to. */
export class ValidateErrorPopUpMessageProducer
  extends BasePopUpMessageProducer
  implements PopUpMessageProducer
{
  produce(world: World): PopUpMessage | null {
    const entity = world
      .getRecords(EmitSystem.STATE_VALIDATE_ERROR)
      .find(
        ({ code, trigger }) =>
          code === EmitSystem.VALIDATE_ERROR_NO_TARGET_CELL && trigger !== ComponentKeys.emitAuto,
      )?.emitterEntity;
    return entity ? new PopUpMessage(this._message, this._type, { entity }) : null;
  }
}
