import type { Entity } from '../../entities/Entity';
import type { World } from '../../entities/World';
import { SystemKeys } from '../../keys';
import type { ValidationResult } from '../../models/records';
import { EmitValidator } from '../emit-system/emit-validators/EmitValidator';
import { AccumulateComponent } from './AccumulateComponent';

/** No emission before the accumulator is full. */
export class AccumulateEmitValidator extends EmitValidator {
  static readonly VALIDATE_ERROR_ACCUMULATOR_NOT_MAX: symbol =
    SystemKeys.AccumulateEmitValidator.VALIDATE_ERROR_ACCUMULATOR_NOT_MAX;

  override validateEmit(entity: Entity, trigger: string, world?: World): ValidationResult {
    const accumulator = entity.getEnabledComponent(AccumulateComponent.KEY);
    if (!accumulator || accumulator.isMaxAccumulated) return super.validateEmit(entity, trigger, world);
    const { currentValue, maxValue } = accumulator;
    return {
      code: AccumulateEmitValidator.VALIDATE_ERROR_ACCUMULATOR_NOT_MAX,
      data: { currentValue, maxValue },
    };
  }
}
