import {
  AutoWinModule,
  Circle8Pattern,
  createToolFactory,
  Matrix,
  Painter,
  type PainterConfig,
  PainterModule,
  ProgressModule,
  ResourceModule,
  ScratchCardPixelStateStrategy,
  StateModule,
  Uint8StoreFactory,
} from '../engine';

const COVERED = ['===', { store: 'progress' }, { value: 0 }];
const PAYABLE = ['>=', { state: 'points' }, { state: 'price' }];

/** `scratch` costs the price for each pixel that it reveals. The others are free. */
export const scratchTools = {
  scratch: {
    type: 'set',
    from: { value: 1 },
    to: { store: 'progress' },
    condition: ['&&', COVERED, PAYABLE],
    pixelChangesHandler: { type: 'operation', operation: ['-=', { state: 'points' }, { state: 'price' }] },
    brush: { type: 'pattern', pattern: Matrix.fromArray2D(Circle8Pattern) },
  },
  needle: { type: 'set', from: { value: 1 }, to: { store: 'progress' }, condition: COVERED, brush: 'pixel' },
  win: { type: 'set', from: { value: 1 }, to: { store: 'progress' }, condition: COVERED, brush: 'world' },
} satisfies PainterConfig['tools'];

/** Returns a painter with these modules, not initialised yet. */
export function painterWith(modules: Record<string, PainterModule>): Painter {
  return new Painter({
    toolFactory: createToolFactory(),
    storeFactory: new Uint8StoreFactory(),
    pixelStateStrategy: new ScratchCardPixelStateStrategy({ progressStoreKey: 'progress' }),
    modules,
  });
}

export interface CardOptions {
  width: number;
  height: number;
  points?: number;
  price?: number;
  /** Without it, no progress is enough to finish the card early. */
  autoWinProgress?: number;
  /** How many uses of a tool that reveal something lead to a request to save; 10 if left out. */
  syncChangesCount?: number;
  /** The module that handles the player's touches; by default one that does nothing. */
  interaction?: PainterModule;
  interactionOptions?: Record<string, unknown>;
}

/** Returns a scratch card that costs points, ready to be loaded and started. */
export async function scratchCard(options: CardOptions) {
  const { width, height, points = 1000, price = 1, autoWinProgress = 2, syncChangesCount } = options;
  const modules = {
    points: new StateModule({ value: 0 }),
    price: new StateModule({ value: 0 }),
    tool: new StateModule({ value: 'scratch' }),
    interaction: options.interaction ?? new PainterModule(),
    progress: new ProgressModule({ progressStoreKey: 'progress', syncChangesCount }),
    resource: new ResourceModule({
      imports: { resource: 'points', pixelPrice: 'price', interaction: 'interaction' },
    }),
    autoWin: new AutoWinModule({ imports: { progress: 'progress' }, winToolKey: 'win', autoWinProgress }),
  };
  const painter = painterWith(modules);
  await painter.init(width, height, { stores: { progress: {} }, tools: scratchTools });
  await painter.initModules({ interaction: options.interactionOptions ?? {} });
  modules.resource.setResource(points);
  modules.resource.setPixelPrice(price);
  return { painter, ...modules };
}

/** A line per row: `#` is covered, `.` is revealed. */
export function toText(painter: Painter): string[] {
  const pixels = [...(painter.getStore('progress') ?? [])].map((value) => (value === 0 ? '#' : '.'));
  const width = painter.worldRectangle?.width ?? 0;
  const rows: string[] = [];
  for (let i = 0; i < pixels.length; i += width) rows.push(pixels.slice(i, i + width).join(''));
  return rows;
}
