import {
  type EmitComponent,
  EmitValidator,
  type Entity,
  type ValidationResult,
  type World,
} from '@quorvane/tesselix/engine';
import { service } from '#scripts/common/services';
import { config } from '#scripts/configs/config';

/**
 * Until the player has opened this room, merges give no extra items such as experience. Items in bubbles,
 * which come by chance, don't depend on it.
 */
const REQUIRED_ROOM = config.meta.rooms.officeStudio;

export class ExperienceEmitValidator extends EmitValidator {
  static readonly VALIDATE_ERROR: symbol = Symbol(
    'ExperienceEmitValidator.VALIDATE_ERROR_CANNOT_EMIT_EXPERIENCE',
  );

  override validateEmit(entity: Entity, trigger: string, world?: World): ValidationResult {
    const emitted = entity.getEnabledComponent<EmitComponent>(trigger)?.entities;
    const room = service('userStorage').getRoomByConfigId(REQUIRED_ROOM);
    const isOpened = room !== false && Boolean(room['lockRemoved']);
    if (emitted && !isOpened) {
      return { code: ExperienceEmitValidator.VALIDATE_ERROR, data: {} };
    }
    return super.validateEmit(entity, trigger, world);
  }
}
