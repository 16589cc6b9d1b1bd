import type { Entity } from '../../../entities/Entity';
import type { World } from '../../../entities/World';
import { SystemKeys } from '../../../keys';
import type { ValidationResult } from '../../../models/records';

/** May refuse an emission. It is asked before every single one. */
export class EmitValidator {
  static readonly VALIDATE_SUCCESS: symbol = SystemKeys.EmitValidator.VALIDATE_SUCCESS;

  /** The world tells what has already been emitted in this pass. */
  validateEmit(_entity: Entity, _trigger: string, _world?: World): ValidationResult {
    return { code: EmitValidator.VALIDATE_SUCCESS, data: {} };
  }
}
