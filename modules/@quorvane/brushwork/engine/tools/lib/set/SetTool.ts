import type { AbstractOperand } from '../../../operands/AbstractOperand';
import type { Painter } from '../../../Painter';
import type { Vector2D } from '../../../utils/Vector2D';
import { AbstractTool, type ToolOptions } from '../../AbstractTool';

export interface SetToolOptions extends ToolOptions {
  from: AbstractOperand;
  to: AbstractOperand;
}

/** Copies a value from one operand to another for each pixel. */
export class SetTool extends AbstractTool {
  private readonly from: AbstractOperand;
  private readonly to: AbstractOperand;

  constructor(painter: Painter, options: SetToolOptions) {
    super(painter, options);
    this.from = options.from;
    this.to = options.to;
  }

  override handlePixel(position: Vector2D): void {
    this.to.setValue(this, this.from.getValue(this, position), position);
  }
}
