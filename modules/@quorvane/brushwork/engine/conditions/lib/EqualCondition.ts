import type { ToolInUse } from '../../ToolInUse';
import type { Vector2D } from '../../utils/Vector2D';
import { AbstractCondition } from '../AbstractCondition';

export class EqualCondition extends AbstractCondition {
  override getValue(tool: ToolInUse, position: Vector2D): boolean {
    const [first, second] = this.operands;
    return first.getValue(tool, position) === second.getValue(tool, position);
  }
}
