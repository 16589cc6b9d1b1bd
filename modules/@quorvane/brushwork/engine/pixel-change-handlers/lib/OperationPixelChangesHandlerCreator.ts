import type { PlainRecord } from '@quorvane/corebits';
import type { OperandConfig, OperandFactory } from '../../operands/OperandFactory';
import type { Painter } from '../../Painter';
import { PixelChangesHandlerCreator } from '../PixelChangesHandlerCreator';
import { OperationPixelChangesHandler } from './OperationPixelChangesHandler';

/** Reads `{ operation: ['-=', target, amount] }`. */
export class OperationPixelChangesHandlerCreator extends PixelChangesHandlerCreator {
  override create(
    painter: Painter,
    config: PlainRecord,
    operandFactory: OperandFactory,
  ): OperationPixelChangesHandler {
    const [operation, ...operands] = config['operation'] as [string, ...OperandConfig[]];
    return new OperationPixelChangesHandler(painter, {
      operation,
      operands: operands.map((operand) => operandFactory.create(painter, operand)),
    });
  }
}
