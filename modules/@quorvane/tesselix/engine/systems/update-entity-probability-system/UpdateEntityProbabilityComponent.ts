import { Component } from '../../components/Component';
import { type ComponentKey, ComponentKeys } from '../../keys';

export interface UpdateEntityProbabilityOptions {
  emitComponent?: string;
}

/** Names the emit component of its owner that may get another table in play. */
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

/** The table comes from the world's presets, as soon as the owner has been emitted. */
export class UpdateEntityProbabilityOnEmitComponent extends UpdateEntityProbabilityComponent {
  static override readonly KEY: ComponentKey<UpdateEntityProbabilityOnEmitComponent> =
    ComponentKeys.updateEntityProbabilityOnEmit;
}
