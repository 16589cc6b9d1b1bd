import type { PlainRecord } from '@quorvane/corebits';
import type { AbstractBrush } from './brushes/AbstractBrush';
import type { BrushFactory } from './brushes/BrushFactory';
import { ChangedPixel, type PixelState } from './ChangedPixel';
import type { ConditionFactory } from './conditions/ConditionFactory';
import type { PainterModule } from './modules/PainterModule';
import type { PixelStateStrategy } from './pixel-state-strategy/PixelStateStrategy';
import type { AbstractStore } from './stores/AbstractStore';
import type { AbstractStoreFactory } from './stores/AbstractStoreFactory';
import type { AbstractTool } from './tools/AbstractTool';
import type { ToolConfig, ToolFactory } from './tools/ToolFactory';
import { Rectangle } from './utils/Rectangle';
import { Vector2D } from './utils/Vector2D';

export interface PainterOptions {
  toolFactory: ToolFactory;
  storeFactory: AbstractStoreFactory;
  pixelStateStrategy: PixelStateStrategy;
  /** Every batch of changes reaches them in this order. */
  modules: Readonly<Record<string, PainterModule>>;
}

export interface PainterConfig {
  /** Only the keys are used. */
  stores?: Readonly<Record<string, unknown>>;
  tools?: Readonly<Record<string, ToolConfig>>;
}

/**
 * A world of pixels, the tools that change it and the modules that react to the changes. Call `init`,
 * `initModules`, `loadStores` and `start`, in this order.
 */
export class Painter {
  private readonly stores = new Map<string, AbstractStore>();
  private readonly tools = new Map<string, AbstractTool>();
  private readonly modules: ReadonlyMap<string, PainterModule>;
  private world: Rectangle | null = null;

  constructor(private readonly options: PainterOptions) {
    this.modules = new Map(Object.entries(options.modules));
  }

  get worldRectangle(): Rectangle | null {
    return this.world;
  }
  get brushFactory(): BrushFactory {
    return this.options.toolFactory.brushFactory;
  }
  get conditionFactory(): ConditionFactory {
    return this.options.toolFactory.conditionFactory;
  }

  getStore(key: string): AbstractStore | undefined {
    return this.stores.get(key);
  }
  getTool(key: string): AbstractTool | undefined {
    return this.tools.get(key);
  }
  getModule(key: string): PainterModule | undefined {
    return this.modules.get(key);
  }

  async init(width: number, height: number, config: PainterConfig = {}): Promise<void> {
    this.world = new Rectangle(0, 0, width, height);
    for (const [key, tool] of Object.entries(config.tools ?? {}))
      this.tools.set(key, this.options.toolFactory.create(this, tool));
    for (const key of Object.keys(config.stores ?? {})) {
      const store = this.options.storeFactory.create(width, height);
      if (store) this.stores.set(key, store);
    }
    for (const module of this.modules.values()) module.register(this);
  }

  async initModules(options: Readonly<Record<string, PlainRecord>> = {}): Promise<void> {
    // Set on all modules first, since a module initialises the ones that it imports.
    for (const [key, module] of this.modules) module.setInitOptions(options[key]);
    await Promise.all([...this.modules.values()].map((module) => module.init()));
  }

  loadStores(values: Readonly<Record<string, Iterable<number>>>): void {
    for (const [key, list] of Object.entries(values)) this.stores.get(key)?.load(list);
  }

  /** Reports every pixel to the modules as changed. */
  async start(): Promise<void> {
    const changes: ChangedPixel[] = [];
    const { left = 0, top = 0, right = 0, bottom = 0 } = this.world ?? {};
    for (let y = top; y < bottom; y++)
      for (let x = left; x < right; x++) {
        const position = new Vector2D(x, y);
        changes.push(new ChangedPixel(position, null, this.getPixelState(position)));
      }
    await this.distribute(changes, true);
  }

  /** Whether the tool would change anything. */
  checkTool(key: string, target?: Vector2D | null, context?: PlainRecord, brush?: AbstractBrush): boolean {
    return this.prepareTool(key, target, context, brush).check();
  }

  /** Changes the stores at once; the promise resolves when the modules have handled the changes. */
  async useTool(
    key: string,
    target?: Vector2D | null,
    context?: PlainRecord,
    brush?: AbstractBrush,
  ): Promise<void> {
    await this.distribute(this.prepareTool(key, target, context, brush).use(), false);
  }

  /** Returns what using the tool would change. Everything is undone, including its cost. */
  predictTool(
    key: string,
    target?: Vector2D | null,
    context?: PlainRecord,
    brush?: AbstractBrush,
  ): ChangedPixel[] {
    const tool = this.prepareTool(key, target, context, brush);
    const restorers = [...this.modules.values()].map((module) => module.rememberState());
    const changes = tool.use();
    for (const { position, from } of [...changes].reverse())
      for (const [storeKey, value] of Object.entries(from?.stores ?? {}))
        if (value !== undefined) this.stores.get(storeKey)?.setPixel(value, position);
    for (const restore of restorers) restore();
    return changes;
  }

  getPixelState(position: Vector2D): PixelState {
    const stores: Record<string, number | undefined> = {};
    for (const [key, store] of this.stores) stores[key] = store.getPixel(position);
    const { pixelStateStrategy } = this.options;
    return {
      stores,
      isCorrect: pixelStateStrategy.isCorrect(this, position),
      isEmpty: pixelStateStrategy.isEmpty(this, position),
    };
  }

  /** Without a target or a brush, the tool keeps its last one. */
  private prepareTool(
    key: string,
    target: Vector2D | null = null,
    context: PlainRecord = {},
    brush: AbstractBrush | null = null,
  ): AbstractTool {
    const tool = this.tools.get(key);
    if (!tool) throw new Error(`Unknown tool: ${key}`);
    if (brush) tool.setBrush(brush);
    if (target) tool.setTarget(target);
    const moduleContexts = [...this.modules.values()].map((module) => module.getToolContext());
    tool.setContext(Object.assign({}, ...moduleContexts, context));
    return tool;
  }

  private async distribute(changes: readonly ChangedPixel[], isStart: boolean): Promise<void> {
    await Promise.all([...this.modules.values()].map((module) => module.afterChanges(changes, isStart)));
  }
}
