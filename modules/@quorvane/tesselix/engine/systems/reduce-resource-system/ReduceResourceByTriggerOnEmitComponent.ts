import { Component } from '../../components/Component';
import { type ComponentKey, ComponentKeys } from '../../keys';
import type { ResourceAmount } from '../collect-resource-system/CollectSystem';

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
