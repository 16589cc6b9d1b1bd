import type { ConditionFactory } from '../conditions/ConditionFactory';
import type { Painter } from '../Painter';
import type { AbstractOperand } from './AbstractOperand';
import type { OperandConfig } from './OperandFactory';

/** For operands that contain a condition. */
export class AbstractOperandCreator {
  create(
    _painter: Painter,
    _config: OperandConfig,
    _conditionFactory: ConditionFactory | null,
  ): AbstractOperand {
    throw new Error('Not implemented');
  }
}
