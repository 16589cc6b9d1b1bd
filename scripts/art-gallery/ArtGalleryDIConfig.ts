import {
  AutoWinModule,
  BinaryProgressAdapter,
  Circle8Pattern,
  createToolFactory,
  DirectTargetResolver,
  GestureController,
  Matrix,
  MouseDragHandler,
  Painter,
  type PainterConfig,
  ProgressModule,
  ResourceModule,
  ScratchCardPixelStateStrategy,
  ScratchCardRenderModule,
  SimpleInteractionModule,
  SingleTouchDragHandler,
  StateModule,
  Uint8StoreFactory,
} from '@quorvane/brushwork';
import { DI } from '@quorvane/corebits';
import { ArtGalleryGame } from './ArtGalleryGame';
import { EventGameContext } from './EventGameContext';

const LEFT_BUTTON = 0;
/** The last pixels are hard to find, so the player gets them for free. */
const AUTO_WIN_PROGRESS = 0.98;

/** Writes 1 into a pixel of the progress, where 0 means that it is still covered. */
const reveal = { type: 'set', from: { value: 1 }, to: { store: 'progress' } };
const isCovered = ['===', { store: 'progress' }, { value: 0 }];
const isPayable = ['>=', { state: 'resourceAmount' }, { state: 'pixelPrice' }];

const painterConfig: PainterConfig = {
  stores: { progress: {} },
  tools: {
    // The player's tool, which charges the price for each covered pixel that it reveals.
    scratch: {
      ...reveal,
      condition: ['&&', isCovered, isPayable],
      pixelChangesHandler: {
        type: 'operation',
        operation: ['-=', { state: 'resourceAmount' }, { state: 'pixelPrice' }],
      },
      brush: { type: 'pattern', pattern: Matrix.fromArray2D(Circle8Pattern) },
    },
    // Reveals all that is left, for free.
    win: { ...reveal, condition: isCovered, brush: 'world' },
  },
};

/** Each game gets its own painter, so that nothing is left of an earlier visit. */
function createArtGalleryGame(): ArtGalleryGame {
  const painter = new Painter({
    toolFactory: createToolFactory(),
    storeFactory: new Uint8StoreFactory(),
    pixelStateStrategy: new ScratchCardPixelStateStrategy({ progressStoreKey: 'progress' }),
    modules: {
      resourceAmount: new StateModule({ value: 0 }),
      pixelPrice: new StateModule({ value: 0 }),
      activeTool: new StateModule({ value: 'scratch' }),
      // The player must see which pixels are missing. Without this, a picture looks finished at 95%.
      render: new ScratchCardRenderModule({ isExact: true }),
      interaction: new SimpleInteractionModule({
        imports: { activeTool: 'activeTool' },
        controller: new GestureController({
          handlers: [
            new MouseDragHandler({ drawButton: LEFT_BUTTON }),
            new SingleTouchDragHandler({ triggerMargin: 0 }),
          ],
        }),
        targetResolvers: [new DirectTargetResolver()],
      }),
      progress: new ProgressModule({ progressStoreKey: 'progress', syncChangesCount: 60 }),
      resource: new ResourceModule({
        imports: { resource: 'resourceAmount', pixelPrice: 'pixelPrice', interaction: 'interaction' },
      }),
      autoWin: new AutoWinModule({
        imports: { progress: 'progress' },
        winToolKey: 'win',
        autoWinProgress: AUTO_WIN_PROGRESS,
      }),
    },
  });
  return new ArtGalleryGame({ painter, painterConfig, progressAdapter: new BinaryProgressAdapter() });
}

/** Added to the game's container. */
export const ArtGalleryDIConfig = {
  ArtGalleryEventGameContext: DI.singleton(EventGameContext),
  ArtGalleryGame: DI.instance(createArtGalleryGame),
};

declare module '@quorvane/corebits' {
  interface Registrations {
    ArtGalleryEventGameContext: EventGameContext;
  }
}
