import { Component } from '../../components/Component';
import { type ComponentKey, ComponentKeys } from '../../keys';

export interface CostOptions {
  resource?: number;
  cost?: number;
}

/** `cost` is an amount of the resource with the number `resource`. Subclasses define who pays it. */
export class CostComponent extends Component {
  static override readonly KEY: ComponentKey<CostComponent> = ComponentKeys.cost;

  readonly resource: number;
  readonly cost: number;

  constructor({ resource = 0, cost = 0 }: CostOptions = {}) {
    super();
    this.resource = resource;
    this.cost = cost;
  }
}
