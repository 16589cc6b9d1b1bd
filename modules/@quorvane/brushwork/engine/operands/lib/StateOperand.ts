import { StateModule } from '../../modules/lib/StateModule';
import type { Painter } from '../../Painter';
import type { ToolInUse } from '../../ToolInUse';
import { AbstractOperand, type OperandValue } from '../AbstractOperand';

/** The value of a `StateModule`, which is the same at every pixel. */
export class StateOperand extends AbstractOperand {
  private readonly key: string;

  constructor(painter: Painter, { state }: { state: string }) {
    super(painter);
    this.key = state;
  }

  override getValue(): OperandValue {
    return this.state.getValue();
  }

  override setValue(_tool: ToolInUse, value: OperandValue): void {
    void this.state.setValue(value);
  }

  private get state(): StateModule {
    const module = this.painter.getModule(this.key);
    if (!(module instanceof StateModule)) throw new Error(`Unknown state: ${this.key}`);
    return module;
  }
}
