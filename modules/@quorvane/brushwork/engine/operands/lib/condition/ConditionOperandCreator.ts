import type { ConditionConfig, ConditionFactory } from '../../../conditions/ConditionFactory';
import type { Painter } from '../../../Painter';
import { AbstractOperandCreator } from '../../AbstractOperandCreator';
import type { OperandConfig } from '../../OperandFactory';
import { ConditionOperand } from './ConditionOperand';

export class ConditionOperandCreator extends AbstractOperandCreator {
  override create(
    painter: Painter,
    config: OperandConfig,
    conditionFactory: ConditionFactory | null,
  ): ConditionOperand {
    if (!conditionFactory) throw new Error('A condition operand can only be used inside a condition');
    return new ConditionOperand(painter, conditionFactory.create(painter, config as ConditionConfig));
  }
}
