import type { AbstractOperand } from '../operands/AbstractOperand';
import type { ToolInUse } from '../ToolInUse';
import type { Vector2D } from '../utils/Vector2D';

/** Base class of the conditions that decide whether a tool may change a pixel. */
export class AbstractCondition {
  constructor(protected readonly operands: readonly AbstractOperand[]) {}

  getValue(_tool: ToolInUse, _position: Vector2D): boolean {
    throw new Error('Not implemented');
  }
}
