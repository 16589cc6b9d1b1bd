import type { ConditionConfig, ConditionFactory } from '../conditions/ConditionFactory';
import type { Painter } from '../Painter';
import { ownEntry, type Register } from '../utils/ownEntry';
import type { AbstractOperand } from './AbstractOperand';
import type { AbstractOperandCreator } from './AbstractOperandCreator';

/** A list is a condition; the first key of a record is the type: `{ store: 'progress' }`. */
export type OperandConfig = ConditionConfig | Readonly<Record<string, unknown>>;

type OperandClass = new (painter: Painter, config: never) => AbstractOperand;

export class OperandFactory {
  constructor(
    private readonly classes: Register<OperandClass>,
    private readonly creators: Register<AbstractOperandCreator> = {},
  ) {}

  create(
    painter: Painter,
    config: OperandConfig,
    conditionFactory: ConditionFactory | null = null,
  ): AbstractOperand {
    const type = Array.isArray(config) ? 'condition' : String(Object.keys(config)[0]);
    const creator = ownEntry(this.creators, type);
    if (creator) return creator.create(painter, config, conditionFactory);
    const Operand = ownEntry(this.classes, type);
    if (!Operand) throw new Error(`Unknown operand type: ${type}`);
    return new Operand(painter, config as never);
  }
}
