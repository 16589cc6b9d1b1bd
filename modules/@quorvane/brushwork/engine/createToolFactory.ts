import { BrushFactory } from './brushes/BrushFactory';
import { PatternBrush } from './brushes/lib/PatternBrush';
import { RectangleBrush } from './brushes/lib/RectangleBrush';
import { ConditionFactory } from './conditions/ConditionFactory';
import { AndCondition } from './conditions/lib/AndCondition';
import { EqualCondition } from './conditions/lib/EqualCondition';
import { GreaterOrEqualCondition } from './conditions/lib/GreaterOrEqualCondition';
import { ConditionOperandCreator } from './operands/lib/condition/ConditionOperandCreator';
import { StateOperand } from './operands/lib/StateOperand';
import { StoreOperand } from './operands/lib/StoreOperand';
import { ValueOperand } from './operands/lib/ValueOperand';
import { OperandFactory } from './operands/OperandFactory';
import { OperationPixelChangesHandlerCreator } from './pixel-change-handlers/lib/OperationPixelChangesHandlerCreator';
import { PixelChangesHandlerFactory } from './pixel-change-handlers/PixelChangesHandlerFactory';
import { SetTool } from './tools/lib/set/SetTool';
import { SetToolCreator } from './tools/lib/set/SetToolCreator';
import { ToolFactory } from './tools/ToolFactory';

/** Returns a factory that knows every kind of tool, brush, condition, operand and handler by name. */
export function createToolFactory(): ToolFactory {
  const operands = new OperandFactory(
    { value: ValueOperand, store: StoreOperand, state: StateOperand },
    { condition: new ConditionOperandCreator() },
  );
  return new ToolFactory(
    // Not used as long as the list of creators has "set", too.
    { set: SetTool },
    new BrushFactory({ pattern: PatternBrush, rectangle: RectangleBrush }),
    new ConditionFactory(
      { '&&': AndCondition, '===': EqualCondition, '>=': GreaterOrEqualCondition },
      operands,
    ),
    new PixelChangesHandlerFactory({}, { operation: new OperationPixelChangesHandlerCreator() }),
    { set: new SetToolCreator() },
  );
}
