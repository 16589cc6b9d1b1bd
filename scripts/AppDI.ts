import { DI, DIInjectRegistry, Inject } from '@quorvane/corebits';
import { ArtGalleryDIConfig } from './art-gallery/ArtGalleryDIConfig';
import { BoardGameDIConfig } from './board-game/BoardGameDIConfig';
import { AppInjectRegistry } from './common/AppInjectRegistry';
import { AdDIConfig } from './configs/AdDIConfig';
import { AnimationsDIConfig } from './configs/AnimationsDIConfig';
import { AppDefaultsDIConfig } from './configs/AppDefaultsDIConfig';
import { AssetsDIConfig } from './configs/AssetsDIConfig';
import { BaseDIConfig } from './configs/base/BaseDIConfig';
import { ChampionshipDIConfig } from './configs/ChampionshipDIConfig';
import { CharactersDIConfig } from './configs/CharactersDIConfig';
import { ConfiguratorsDIConfig } from './configs/ConfiguratorsDIConfig';
import { config } from './configs/config';
import { LocalDIConfig } from './configs/LocalDIConfig';
import { MergeSceneDIConfig } from './configs/MergeSceneDIConfig';
import { RemoteConfigDIConfig } from './configs/RemoteConfigDIConfig';
import { RewardsDIConfig } from './configs/RewardsDIConfig';
import { RoomsDIConfig } from './configs/RoomsDIConfig';
import { WindowsDIConfig } from './configs/WindowsDIConfig';
import { FaderManagerDIConfig } from './fader-manager/FaderManagerDIConfig';
import { GameLoaderDIConfig } from './game-loader/GameLoaderDIConfig';
import { languageHelper } from './legacy/components/language/languageHelper';
import { userStorage } from './legacy/components/saved-data/userStorage';
import { metaHelper } from './legacy/components/services/metaHelper';
import { PreciseThrowDIConfig } from './precise-throw/PreciseThrowDIConfig';
import { SceneManagerDIConfig } from './scene-manager/SceneManagerDIConfig';
import { sdks } from './sdks/sdks';
import { ShopDIConfig } from './shop/ShopDIConfig';

/** The game's only container. Where tables share a key, the later one wins. */
export const AppDI = new DI({
  ...BaseDIConfig,
  ...AppDefaultsDIConfig,
  ...AssetsDIConfig,
  ...AnimationsDIConfig,
  ...CharactersDIConfig,
  ...RoomsDIConfig,
  ...WindowsDIConfig,
  ...ConfiguratorsDIConfig,
  ...RemoteConfigDIConfig,
  ...RewardsDIConfig,
  ...ChampionshipDIConfig,
  ...AdDIConfig,
  ...ShopDIConfig,
  ...ArtGalleryDIConfig,
  ...MergeSceneDIConfig,
  ...PreciseThrowDIConfig,
  ...BoardGameDIConfig,
  ...FaderManagerDIConfig,
  ...GameLoaderDIConfig,
  ...SceneManagerDIConfig,
  ...LocalDIConfig,
});

export const appRegistry = new AppInjectRegistry({
  legacyGlobals: { config, sdks, userStorage, languageHelper },
  registry: new DIInjectRegistry(AppDI),
});
Inject.setRegistry(appRegistry);
// These older objects hand the container on to their callers.
for (const legacy of [sdks, userStorage, metaHelper]) legacy.setDI(AppDI);

declare global {
  interface Window {
    dbg?: Record<string, unknown>;
  }
}

if (!config.isProduction && typeof window !== 'undefined') {
  window.dbg ??= {};
  window.dbg['di'] = AppDI;
}

export default AppDI;
