import type { Entity } from '../../../entities/Entity';
import { SystemKeys } from '../../../keys';
import type { ResourceAdapter } from '../../../models/ResourceAdapter';
import type { ValidationResult } from '../../../models/records';
import { ReduceResourceOnAccumulateComponent } from '../../reduce-resource-system/ResourceComponent';
import { AccumulateValidator } from './AccumulateValidator';

/** The player must hold what the entity is fed with. */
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
