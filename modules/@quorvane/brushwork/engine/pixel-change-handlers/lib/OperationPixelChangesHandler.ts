import type { ChangedPixel } from '../../ChangedPixel';
import type { AbstractOperand } from '../../operands/AbstractOperand';
import type { Painter } from '../../Painter';
import type { ToolInUse } from '../../ToolInUse';
import { PixelChangesHandler } from '../PixelChangesHandler';

export interface OperationOptions {
  operation: string;
  /** The target, then the amount. */
  operands: readonly AbstractOperand[];
}

/** Adds to a value, or subtracts from it, for every changed pixel. */
export class OperationPixelChangesHandler extends PixelChangesHandler {
  constructor(
    painter: Painter,
    private readonly options: OperationOptions,
  ) {
    super(painter);
  }

  override handleChanges(tool: ToolInUse, { position }: ChangedPixel): void {
    const { operation, operands } = this.options;
    const sign = signOf(operation);
    const [target, amount] = operands;
    const current = Number(target.getValue(tool, position));
    target.setValue(tool, current + sign * Number(amount.getValue(tool, position)), position);
  }
}

function signOf(operation: string): 1 | -1 {
  if (operation === '+=') return 1;
  if (operation === '-=') return -1;
  throw new Error(`Invalid operation "${operation}"`);
}
