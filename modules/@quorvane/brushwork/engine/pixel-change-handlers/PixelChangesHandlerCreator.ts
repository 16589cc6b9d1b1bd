import type { PlainRecord } from '@quorvane/corebits';
import type { OperandFactory } from '../operands/OperandFactory';
import type { Painter } from '../Painter';
import type { PixelChangesHandler } from './PixelChangesHandler';

/** Base of classes that create a handler with operands. Other handlers are created directly. */
export class PixelChangesHandlerCreator {
  create(_painter: Painter, _config: PlainRecord, _operandFactory: OperandFactory): PixelChangesHandler {
    throw new Error('Not implemented');
  }
}
