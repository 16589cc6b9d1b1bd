// What an entity costs or is worth in the player's resources.

import { Component } from '../../components/Component';
import type { World } from '../../entities/World';
import { type ComponentKey, ComponentKeys, type StateKey, SystemKeys } from '../../keys';
import type { ResourceAmount } from '../collect-resource-system/CollectSystem';
import type { EmitRecord } from '../emit-system/EmitSystem';
import type { ReduceResourceRecord } from './ReduceResourceSystem';

export interface ResourceOptions {
  /** The game's number for the resource. */
  type?: number;
  amount?: number;
}

/** An amount of one of the player's resources: here what the entity is worth, in the subclasses a cost. */
export class ResourceComponent extends Component {
  static override readonly KEY: ComponentKey<ResourceComponent> = ComponentKeys.resource;

  readonly type: number;
  readonly amount: number;

  constructor({ type = 0, amount = 0 }: ResourceOptions = {}) {
    super();
    this.type = type;
    this.amount = amount;
  }
}

/**
 * What the player must have for an emission, whatever triggers it. Nothing is taken: only
 * `ReduceResourceByTriggerOnEmitComponent` does that.
 */
export class ReduceResourceOnEmitComponent extends ResourceComponent {
  static override readonly KEY: ComponentKey<ReduceResourceOnEmitComponent> =
    ComponentKeys.reduceResourceOnEmit;
}

/** What one tap that fills the accumulator costs. */
export class ReduceResourceOnAccumulateComponent extends ResourceComponent {
  static override readonly KEY: ComponentKey<ReduceResourceOnAccumulateComponent> =
    ComponentKeys.reduceResourceOnAccumulate;
}

export interface TriggerResource {
  /** Key of an emit component. */
  trigger: string;
  resource?: ResourceAmount;
}

/** What an emission costs, for each trigger that costs something. */
export class ReduceResourceByTriggerOnEmitComponent extends Component {
  static override readonly KEY: ComponentKey<ReduceResourceByTriggerOnEmitComponent> =
    ComponentKeys.reduceResourceByTriggerOnEmit;

  resources: readonly TriggerResource[];

  constructor({ resources = [] }: { resources?: readonly TriggerResource[] } = {}) {
    super();
    this.resources = resources;
  }

  getResourceByTrigger(trigger: string): ResourceAmount | null {
    return this.resources.find((entry) => entry.trigger === trigger)?.resource ?? null;
  }
}

const STATE_EMIT: StateKey<EmitRecord[]> = SystemKeys.EmitSystem.STATE_EMIT;

/** Returns the cost of each emission in this pass. */
export const getEmitCosts = (world: World): ReduceResourceRecord[] =>
  world.getRecords(STATE_EMIT).flatMap(({ trigger, emitterEntity: entity, emitterCell: cell }) => {
    const resource = entity
      ?.getEnabledComponent(ReduceResourceByTriggerOnEmitComponent.KEY)
      ?.getResourceByTrigger(trigger);
    return resource ? [{ resource, entity, cell }] : [];
  });
