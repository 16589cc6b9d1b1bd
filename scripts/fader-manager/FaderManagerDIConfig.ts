import { DI } from '@quorvane/corebits';
import { FaderManagerAssetsResolver } from './FaderManagerAssetsResolver';
import { FaderManagerController } from './FaderManagerController';

export const FaderManagerDIConfig = {
  FaderAssetResolver: DI.singleton(FaderManagerAssetsResolver, { assetsManager: DI.cfg('AssetsManager') }),
  FaderManager: DI.singleton(FaderManagerController, {
    sceneFaderContext: DI.cfg('SceneFaderContext'),
    eventGameManager: DI.cfg('EventGameManager'),
    userStorage: DI.cfg('userStorage'),
  }),
};
