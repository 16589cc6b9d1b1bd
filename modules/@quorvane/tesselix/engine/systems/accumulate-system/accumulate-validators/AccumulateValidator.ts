import type { Entity } from '../../../entities/Entity';
import { SystemKeys } from '../../../keys';
import type { ValidationResult } from '../../../models/records';

/** May refuse to let an accumulator be filled. */
export class AccumulateValidator {
  static readonly VALIDATE_SUCCESS: symbol = SystemKeys.AccumulateValidator.VALIDATE_SUCCESS;

  validateEmit(_entity: Entity, _trigger: string): ValidationResult {
    return { code: AccumulateValidator.VALIDATE_SUCCESS, data: {} };
  }
}
