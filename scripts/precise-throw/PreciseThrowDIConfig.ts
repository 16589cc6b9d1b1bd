import { DI } from '@quorvane/corebits';
import { PresenterManager } from '@quorvane/playrig';
import { BundlePrefabFactory } from '#scripts/prefab-factory/BundlePrefabFactory';
import { createPreciseThrow } from './createPreciseThrow';
import { PreciseThrowPresenter } from './PreciseThrowPresenter';

const actionManager = DI.cfg('ActionManager');
const createFactory = () =>
  new BundlePrefabFactory({
    bundles: [{ bundle: 'resources', path: 'precise-throw' }],
    defaultPrefab: 'entity',
  });

/** The throw game's part of the game's container. To create the board, pass its event as `GameEvent`. */
export const PreciseThrowDIConfig = {
  PreciseThrow: DI.instance(createPreciseThrow, {
    eventGame: DI.ctx('GameEvent'),
    actionManager,
    userStorage: DI.cfg('userStorage'),
    backdropManager: DI.cfg('BackdropManager'),
    windowManager: DI.cfg('WindowManager'),
    languageHelper: DI.cfg('languageHelper'),
    mergeGameKeyResolver: DI.cfg('MergeGameKeyResolver'),
  }),
  PreciseThrowPresenterManager: DI.instance(PresenterManager, {
    presenters: {
      PreciseThrow: DI.instance(PreciseThrowPresenter, {
        createFactory: DI.raw(createFactory),
        actionManager,
      }),
    },
  }),
};

declare module '@quorvane/corebits' {
  interface Registrations {
    PreciseThrow: ReturnType<typeof createPreciseThrow>;
    PreciseThrowPresenterManager: PresenterManager;
  }
}
