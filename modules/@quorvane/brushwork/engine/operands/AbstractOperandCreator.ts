import type { ConditionFactory } from '../conditions/ConditionFactory';
import type { Painter } from '../Painter';
import type { AbstractOperand } from './AbstractOperand';
import type { OperandConfig } from './OperandFactory';

/**
 * Creates the operands of one type. Only types that contain a condition need such a class, as the other
 * operands' constructors don't get the factory for conditions.
 */
export class AbstractOperandCreator {
  create(
    _painter: Painter,
    _config: OperandConfig,
    _conditionFactory: ConditionFactory | null,
  ): AbstractOperand {
    throw new Error('Not implemented');
  }
}
