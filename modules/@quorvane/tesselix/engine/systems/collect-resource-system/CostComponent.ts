import { Component } from '../../components/Component';
import { type ComponentKey, ComponentKeys } from '../../keys';

export interface CostOptions {
  resource?: number;
  cost?: number;
}

/** An amount of a resource. Subclasses define what it pays for or who receives it. */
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
