import type { AbstractOperand } from '../operands/AbstractOperand';
import type { OperandConfig, OperandFactory } from '../operands/OperandFactory';
import type { Painter } from '../Painter';
import { ownEntry, type Register } from '../utils/ownEntry';
import type { AbstractCondition } from './AbstractCondition';

/** The type, then its operands: `['===', { store: 'progress' }, { value: 0 }]`. */
export interface ConditionConfig extends ReadonlyArray<string | OperandConfig> {}

type ConditionClass = new (operands: readonly AbstractOperand[]) => AbstractCondition;

export class ConditionFactory {
  constructor(
    private readonly classes: Register<ConditionClass>,
    readonly operandFactory: OperandFactory,
  ) {}

  create(painter: Painter, config: ConditionConfig = []): AbstractCondition {
    const type = String(config[0]);
    const operands = config
      .slice(1)
      .map((operand) => this.operandFactory.create(painter, operand as OperandConfig, this));
    const Condition = ownEntry(this.classes, type);
    if (!Condition) throw new Error(`Unknown condition type: ${type}`);
    return new Condition(operands);
  }
}
