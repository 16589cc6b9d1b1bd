import type { ToolInUse } from '../../ToolInUse';
import type { Vector2D } from '../../utils/Vector2D';
import { AbstractCondition } from '../AbstractCondition';

export class AndCondition extends AbstractCondition {
  override getValue(tool: ToolInUse, position: Vector2D): boolean {
    return this.operands.every((operand) => operand.getValue(tool, position));
  }
}
