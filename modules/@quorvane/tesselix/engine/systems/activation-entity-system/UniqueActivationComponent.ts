import { Component } from '../../components/Component';
import { type ComponentKey, ComponentKeys } from '../../keys';

/** The entity may be activated only while nothing else on the board is. */
export class UniqueActivationComponent extends Component {
  static override readonly KEY: ComponentKey<UniqueActivationComponent> = ComponentKeys.uniqueActivation;

  /** Something else is activated. */
  isRestricted: boolean;

  constructor({ restricted = false }: { restricted?: boolean } = {}) {
    super();
    this.isRestricted = restricted;
  }

  override serialize(): { restricted: true } | null {
    return this.isRestricted ? { restricted: true } : null;
  }
}
