import type { Painter } from '../../Painter';
import { AbstractOperand, type OperandValue } from '../AbstractOperand';

export class ValueOperand extends AbstractOperand {
  private readonly value: OperandValue;

  constructor(painter: Painter, { value }: { value: OperandValue }) {
    super(painter);
    this.value = value;
  }

  override getValue(): OperandValue {
    return this.value;
  }
}
