import type { Entity } from '../../../entities/Entity';
import type { World } from '../../../entities/World';
import { SystemKeys } from '../../../keys';
import type { ResourceAdapter } from '../../../models/ResourceAdapter';
import type { ValidationResult } from '../../../models/records';
import { ReduceResourceOnEmitComponent } from '../../reduce-resource-system/ResourceComponent';
import { EmitValidator } from './EmitValidator';

/** The player must hold what an emission costs. */
export class ResourceEmitValidator extends EmitValidator {
  static readonly VALIDATE_ERROR_NO_RESOURCE: symbol =
    SystemKeys.ResourceEmitValidator.VALIDATE_ERROR_NO_RESOURCE;

  constructor(private readonly _resourceAdapter: ResourceAdapter) {
    super();
  }

  override validateEmit(entity: Entity, trigger: string, world?: World): ValidationResult {
    const cost = entity.getEnabledComponent(ReduceResourceOnEmitComponent.KEY);
    if (!cost || cost.amount <= this._resourceAdapter.get(cost.type)) {
      return super.validateEmit(entity, trigger, world);
    }
    const { type: resource, amount } = cost;
    return { code: ResourceEmitValidator.VALIDATE_ERROR_NO_RESOURCE, data: { resource, amount } };
  }
}
