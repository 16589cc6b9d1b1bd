import { Component } from '../../components/Component';
import { type ComponentKey, ComponentKeys } from '../../keys';

export interface CostOptions {
  resource?: number;
  cost?: number;
}

/** An amount of a resource. What it is paid for, or who gets it, is said by those who derive from it. */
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
