import { Component } from '../../components/Component';
import { type ComponentKey, ComponentKeys } from '../../keys';

/** A switch that the player can throw once, as to open a chest. */
export class ActivationComponent extends Component {
  static override readonly KEY: ComponentKey<ActivationComponent> = ComponentKeys.activation;

  isActivated: boolean;

  constructor({ activated = false }: { activated?: boolean } = {}) {
    super();
    this.isActivated = activated;
  }

  override serialize(): { activated: true } | null {
    return this.isActivated ? { activated: true } : null;
  }
}
