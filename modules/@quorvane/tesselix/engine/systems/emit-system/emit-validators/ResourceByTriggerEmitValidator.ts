import type { Entity } from '../../../entities/Entity';
import type { World } from '../../../entities/World';
import type { ResourceAdapter } from '../../../models/ResourceAdapter';
import type { ValidationResult } from '../../../models/records';
import { getEmitCosts } from '../../reduce-resource-system/getEmitCosts';
import { ReduceResourceByTriggerOnEmitComponent } from '../../reduce-resource-system/ReduceResourceByTriggerOnEmitComponent';
import { EmitValidator } from './EmitValidator';
import { ResourceEmitValidator } from './ResourceEmitValidator';

/**
 * The player must hold what an emission by this trigger costs. Emissions are paid at the end of the pass, so
 * those before this one still count against what the player holds.
 */
export class ResourceByTriggerEmitValidator extends EmitValidator {
  constructor(private readonly _resourceAdapter: ResourceAdapter) {
    super();
  }

  override validateEmit(entity: Entity, trigger: string, world?: World): ValidationResult {
    const cost = entity
      .getEnabledComponent(ReduceResourceByTriggerOnEmitComponent.KEY)
      ?.getResourceByTrigger(trigger);
    if (!cost) return super.validateEmit(entity, trigger, world);
    const { type: resource, amount } = cost;
    const due = world ? getEmitCosts(world).filter((each) => each.resource.type === resource) : [];
    const total = due.reduce((sum, each) => sum + each.resource.amount, amount);
    if (total <= this._resourceAdapter.get(resource)) return super.validateEmit(entity, trigger, world);
    return { code: ResourceEmitValidator.VALIDATE_ERROR_NO_RESOURCE, data: { resource, amount } };
  }
}
