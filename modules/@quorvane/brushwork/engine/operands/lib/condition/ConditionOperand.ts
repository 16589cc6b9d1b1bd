import type { AbstractCondition } from '../../../conditions/AbstractCondition';
import type { Painter } from '../../../Painter';
import type { ToolInUse } from '../../../ToolInUse';
import type { Vector2D } from '../../../utils/Vector2D';
import { AbstractOperand } from '../../AbstractOperand';

export class ConditionOperand extends AbstractOperand {
  constructor(
    painter: Painter,
    private readonly condition: AbstractCondition,
  ) {
    super(painter);
  }

  override getValue(tool: ToolInUse, position: Vector2D): boolean {
    return this.condition.getValue(tool, position);
  }
}
