import type { Entity } from '../../entities/Entity';
import type { World } from '../../entities/World';
import type { ValidationResult } from '../../models/records';
import { EmitSystem } from '../emit-system/EmitSystem';
import { EmitValidator } from '../emit-system/emit-validators/EmitValidator';
import { ChargeComponent } from './ChargeComponent';

/** No emission without a part to spend. */
export class ChargeEmitValidator extends EmitValidator {
  override validateEmit(emitterEntity: Entity, trigger: string, world?: World): ValidationResult {
    const charge = emitterEntity.getEnabledComponent(ChargeComponent.KEY);
    if (!charge || charge.currentPartCount > 0) return super.validateEmit(emitterEntity, trigger, world);
    return { code: EmitSystem.VALIDATE_ERROR_MAX_EMIT_COUNT, data: { emitterEntity } };
  }
}
