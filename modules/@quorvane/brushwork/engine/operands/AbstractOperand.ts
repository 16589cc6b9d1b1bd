import type { StateValue } from '../modules/lib/StateModule';
import type { Painter } from '../Painter';
import type { ToolInUse } from '../ToolInUse';
import type { Vector2D } from '../utils/Vector2D';

export type OperandValue = StateValue;

/** Reads a value at a pixel; some kinds can also write it. */
export class AbstractOperand {
  constructor(protected readonly painter: Painter) {}

  getValue(_tool: ToolInUse, _position: Vector2D): OperandValue {
    throw new Error('Not allowed');
  }

  setValue(_tool: ToolInUse, _value: OperandValue, _position: Vector2D): void {
    throw new Error('Not allowed');
  }
}
