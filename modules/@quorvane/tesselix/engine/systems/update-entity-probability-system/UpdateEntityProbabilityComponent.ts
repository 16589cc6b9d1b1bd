import { Component } from '../../components/Component';
import { type ComponentKey, ComponentKeys } from '../../keys';

export interface UpdateEntityProbabilityOptions {
  /** The key of the component with the table, such as `emitOnTap`. */
  emitComponent?: string;
}

/** Allows the table of what the entity can emit to be replaced during play. */
export class UpdateEntityProbabilityComponent extends Component {
  static override readonly KEY: ComponentKey<UpdateEntityProbabilityComponent> =
    ComponentKeys.updateEntityProbability;

  readonly emitComponent: string;

  constructor({ emitComponent = '' }: UpdateEntityProbabilityOptions = {}) {
    super();
    this.emitComponent = emitComponent;
  }

  override serialize(): object {
    return { emitComponent: this.emitComponent };
  }
}

/** Once the entity has been emitted, the world's next preset for its type, if any, replaces the table. */
export class UpdateEntityProbabilityOnEmitComponent extends UpdateEntityProbabilityComponent {
  static override readonly KEY: ComponentKey<UpdateEntityProbabilityOnEmitComponent> =
    ComponentKeys.updateEntityProbabilityOnEmit;
}
