import type { OperandFactory } from '../operands/OperandFactory';
import type { Painter } from '../Painter';
import { ownEntry, type Register } from '../utils/ownEntry';
import type { PixelChangesHandler } from './PixelChangesHandler';
import type { PixelChangesHandlerCreator } from './PixelChangesHandlerCreator';

export interface PixelChangesHandlerConfig {
  type: string;
  /** Options specific to the type of handler. */
  [option: string]: unknown;
}

type HandlerClass = new (painter: Painter, config: never) => PixelChangesHandler;

/** Makes a handler from the class for its type, or with the type's creator if the handler needs operands. */
export class PixelChangesHandlerFactory {
  constructor(
    private readonly classes: Register<HandlerClass>,
    private readonly creators: Register<PixelChangesHandlerCreator>,
  ) {}

  create(
    painter: Painter,
    config: PixelChangesHandlerConfig,
    operandFactory: OperandFactory,
  ): PixelChangesHandler {
    const { type, ...rest } = config;
    const Handler = ownEntry(this.classes, type);
    if (Handler) return new Handler(painter, rest as never);
    const creator = ownEntry(this.creators, type);
    if (!creator) throw new Error(`Unknown pixel changes handler type: ${type}`);
    return creator.create(painter, rest, operandFactory);
  }
}
