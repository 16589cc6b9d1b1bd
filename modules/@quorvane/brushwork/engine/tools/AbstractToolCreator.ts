import type { OperandFactory } from '../operands/OperandFactory';
import type { Painter } from '../Painter';
import type { AbstractTool, ToolOptions } from './AbstractTool';
import type { ToolFactory } from './ToolFactory';

/** Base of the classes that create tools which need more than their options, such as operands or other tools. */
export class AbstractToolCreator {
  create(
    _painter: Painter,
    _options: ToolOptions,
    _operandFactory: OperandFactory,
    _toolFactory: ToolFactory,
  ): AbstractTool {
    throw new Error('Not implemented');
  }
}
