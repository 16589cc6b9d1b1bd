import type { OperandConfig, OperandFactory } from '../../../operands/OperandFactory';
import type { Painter } from '../../../Painter';
import type { ToolOptions } from '../../AbstractTool';
import { AbstractToolCreator } from '../../AbstractToolCreator';
import { SetTool } from './SetTool';

export class SetToolCreator extends AbstractToolCreator {
  override create(painter: Painter, options: ToolOptions, operandFactory: OperandFactory): SetTool {
    const { from, to } = options as { from: OperandConfig; to: OperandConfig };
    return new SetTool(painter, {
      ...options,
      from: operandFactory.create(painter, from),
      to: operandFactory.create(painter, to),
    });
  }
}
