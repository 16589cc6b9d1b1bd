import type { ToolInUse } from '../../ToolInUse';
import type { Vector2D } from '../../utils/Vector2D';
import { AbstractCondition } from '../AbstractCondition';

export class GreaterOrEqualCondition extends AbstractCondition {
  override getValue(tool: ToolInUse, position: Vector2D): boolean {
    const [first, second] = this.operands;
    return Number(first.getValue(tool, position)) >= Number(second.getValue(tool, position));
  }
}
