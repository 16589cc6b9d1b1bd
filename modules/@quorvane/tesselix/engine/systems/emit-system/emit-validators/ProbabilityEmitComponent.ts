import { Component } from '../../../components/Component';
import { type ComponentKey, ComponentKeys } from '../../../keys';

/** How likely its owner emits, in percent for each trigger. */
export class ProbabilityEmitComponent extends Component {
  static override readonly KEY: ComponentKey<ProbabilityEmitComponent> = ComponentKeys.probabilityEmit;

  probabilities: Record<string, number>;

  constructor({ probabilities = {} }: { probabilities?: Record<string, number> } = {}) {
    super();
    this.probabilities = probabilities;
  }

  override serialize(): { probabilities: Record<string, number> } {
    return { probabilities: this.probabilities };
  }
}
