import type { BrushConfig, BrushFactory } from '../brushes/BrushFactory';
import type { ConditionConfig, ConditionFactory } from '../conditions/ConditionFactory';
import type { Painter } from '../Painter';
import type {
  PixelChangesHandlerConfig,
  PixelChangesHandlerFactory,
} from '../pixel-change-handlers/PixelChangesHandlerFactory';
import { ownEntry, type Register } from '../utils/ownEntry';
import type { AbstractTool, ToolOptions } from './AbstractTool';
import type { AbstractToolCreator } from './AbstractToolCreator';

export interface ToolConfig {
  type: string;
  brush?: BrushConfig;
  condition?: ConditionConfig;
  pixelChangesHandler?: PixelChangesHandlerConfig;
  /** Options specific to the type of tool. */
  [option: string]: unknown;
}

type ToolClass = new (painter: Painter, options: never) => AbstractTool;

export class ToolFactory {
  constructor(
    private readonly classes: Register<ToolClass>,
    readonly brushFactory: BrushFactory,
    readonly conditionFactory: ConditionFactory,
    private readonly pixelChangesHandlerFactory: PixelChangesHandlerFactory,
    /** Where a type has both a class and a creator, the creator is used. */
    private readonly creators: Register<AbstractToolCreator> = {},
  ) {}

  create(painter: Painter, config: Partial<ToolConfig> = {}): AbstractTool {
    const { type = '', brush, condition, pixelChangesHandler, ...rest } = config;
    const { operandFactory } = this.conditionFactory;
    const options: ToolOptions = {};
    if (condition) options.condition = this.conditionFactory.create(painter, condition);
    if (brush) options.brush = this.brushFactory.create(painter, brush);
    if (pixelChangesHandler)
      options.pixelChangesHandler = this.pixelChangesHandlerFactory.create(
        painter,
        pixelChangesHandler,
        operandFactory,
      );
    Object.assign(options, rest);

    const creator = ownEntry(this.creators, type);
    if (creator) return creator.create(painter, options, operandFactory, this);
    const Tool = ownEntry(this.classes, type);
    if (!Tool) throw new Error(`Unknown tool type: ${type}`);
    return new Tool(painter, options as never);
  }
}
