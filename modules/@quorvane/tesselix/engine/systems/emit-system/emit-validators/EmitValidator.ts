import type { Random } from '@quorvane/corebits';
import { Component } from '../../../components/Component';
import type { Entity } from '../../../entities/Entity';
import type { World } from '../../../entities/World';
import { type ComponentKey, ComponentKeys, SystemKeys } from '../../../keys';
import type { ResourceAdapter } from '../../../models/ResourceAdapter';
import type { ValidationResult } from '../../../models/records';
import {
  getEmitCosts,
  ReduceResourceByTriggerOnEmitComponent,
  ReduceResourceOnEmitComponent,
} from '../../reduce-resource-system/ResourceComponent';

/** Base class of the rules that can refuse an emission. Before each one, they are asked until one refuses. */
export class EmitValidator {
  static readonly VALIDATE_SUCCESS: symbol = SystemKeys.EmitValidator.VALIDATE_SUCCESS;

  /**
   * `trigger` is the key of the component that was triggered. The world tells what has already been emitted
   * in this pass.
   */
  validateEmit(_entity: Entity, _trigger: string, _world?: World): ValidationResult {
    return { code: EmitValidator.VALIDATE_SUCCESS, data: {} };
  }
}

/** The chance that the entity emits, in percent for each trigger. Without one, or at 0, it always does. */
export class ProbabilityEmitComponent extends Component {
  static override readonly KEY: ComponentKey<ProbabilityEmitComponent> = ComponentKeys.probabilityEmit;

  probabilities: Record<string, number>;

  constructor({ probabilities = {} }: { probabilities?: Record<string, number> } = {}) {
    super();
    this.probabilities = probabilities;
  }

  override serialize(): { probabilities: Record<string, number> } {
    return { probabilities: this.probabilities };
  }
}

export class ProbabilityEmitValidator extends EmitValidator {
  static readonly VALIDATE_ERROR: symbol = SystemKeys.ProbabilityEmitValidator.VALIDATE_ERROR;
  static readonly MIN_RANDOM_INTEGER = 0;
  static readonly MAX_RANDOM_INTEGER = 100;

  private readonly _random: Random;

  constructor({ random }: { random: Random }) {
    super();
    this._random = random;
  }

  override validateEmit(entity: Entity, trigger: string, world?: World): ValidationResult {
    const percent = entity.getEnabledComponent(ProbabilityEmitComponent.KEY)?.probabilities[trigger];
    // The draw is from 0 to 99 and may equal the chance, so that 50 means 51 percent.
    if (percent && percent < this._getRandomPercent())
      return { code: ProbabilityEmitValidator.VALIDATE_ERROR, data: {} };
    return super.validateEmit(entity, trigger, world);
  }

  private _getRandomPercent(): number {
    const { MIN_RANDOM_INTEGER, MAX_RANDOM_INTEGER } = ProbabilityEmitValidator;
    return this._random.getInteger(MIN_RANDOM_INTEGER, MAX_RANDOM_INTEGER);
  }
}

/** The player must have the amount in the entity's `ReduceResourceOnEmitComponent`, which isn't taken. */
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

/**
 * Requires the player to have what an emission by this trigger costs. Emissions are paid for at the end of
 * the pass, so the cost of earlier ones is added.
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
    const costs = world ? getEmitCosts(world).filter((each) => each.resource.type === resource) : [];
    const total = costs.reduce((sum, each) => sum + each.resource.amount, amount);
    if (total <= this._resourceAdapter.get(resource)) return super.validateEmit(entity, trigger, world);
    return { code: ResourceEmitValidator.VALIDATE_ERROR_NO_RESOURCE, data: { resource, amount } };
  }
}
