import { Component } from '../../components/Component';
import { type ComponentKey, ComponentKeys } from '../../keys';

export interface ResourceOptions {
  type?: number;
  amount?: number;
}

/** An amount of one resource of the player. */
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

/** What one emission costs. */
export class ReduceResourceOnEmitComponent extends ResourceComponent {
  static override readonly KEY: ComponentKey<ReduceResourceOnEmitComponent> =
    ComponentKeys.reduceResourceOnEmit;
}

/** What it costs to fill the accumulator by one tap. */
export class ReduceResourceOnAccumulateComponent extends ResourceComponent {
  static override readonly KEY: ComponentKey<ReduceResourceOnAccumulateComponent> =
    ComponentKeys.reduceResourceOnAccumulate;
}
