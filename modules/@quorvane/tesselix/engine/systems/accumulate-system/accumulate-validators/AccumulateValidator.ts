// Validators that can refuse to fill an accumulator, or to emit before it is full.

import type { Entity } from '../../../entities/Entity';
import type { World } from '../../../entities/World';
import { SystemKeys } from '../../../keys';
import type { ResourceAdapter } from '../../../models/ResourceAdapter';
import type { ValidationResult } from '../../../models/records';
import { EmitValidator } from '../../emit-system/emit-validators/EmitValidator';
import { ReduceResourceOnAccumulateComponent } from '../../reduce-resource-system/ResourceComponent';
import { AccumulateComponent } from '../AccumulateComponent';

/**
 * Allows every filling of an accumulator; subclasses can refuse. Despite its name, `validateEmit` is called
 * before each filling, not before an emission.
 */
export class AccumulateValidator {
  static readonly VALIDATE_SUCCESS: symbol = SystemKeys.AccumulateValidator.VALIDATE_SUCCESS;

  validateEmit(_entity: Entity, _trigger: string): ValidationResult {
    return { code: AccumulateValidator.VALIDATE_SUCCESS, data: {} };
  }
}

/** The player must have the resource that filling costs. */
export class ResourceAccumulateValidator extends AccumulateValidator {
  static readonly VALIDATE_ERROR_NO_RESOURCE: symbol =
    SystemKeys.ResourceAccumulateValidator.VALIDATE_ERROR_NO_RESOURCE;

  constructor(private readonly _resourceAdapter: ResourceAdapter) {
    super();
  }

  override validateEmit(entity: Entity, trigger: string): ValidationResult {
    const cost = entity.getEnabledComponent(ReduceResourceOnAccumulateComponent.KEY);
    if (!cost || cost.amount <= this._resourceAdapter.get(cost.type)) {
      return super.validateEmit(entity, trigger);
    }
    const { type: resource, amount } = cost;
    return { code: ResourceAccumulateValidator.VALIDATE_ERROR_NO_RESOURCE, data: { resource, amount } };
  }
}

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
