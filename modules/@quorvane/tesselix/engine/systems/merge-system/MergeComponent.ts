import { Component } from '../../components/Component';
import { type ComponentKey, ComponentKeys } from '../../keys';

/** Two of the owner's kind become one `entityType`. */
export class MergeComponent extends Component {
  static override readonly KEY: ComponentKey<MergeComponent> = ComponentKeys.merge;

  readonly entityType: string;

  constructor({ entityType = '' }: { entityType?: string } = {}) {
    super();
    this.entityType = entityType;
  }
}
