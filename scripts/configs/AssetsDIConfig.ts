import { DI } from '@quorvane/corebits';
import { AssetsManager } from '#scripts/assets-manager/AssetsManager';
import { AssetsManagerBundleResolver } from '#scripts/assets-manager/AssetsManagerBundleResolver';
import { AssetsManagerBundleStrategy } from '#scripts/assets-manager/strategies/AssetsManagerBundleStrategy';
import { AssetsManagerCharactersStrategy } from '#scripts/assets-manager/strategies/AssetsManagerCharactersStrategy';
import { AssetsManagerPreloadCharactersStrategy } from '#scripts/assets-manager/strategies/AssetsManagerPreloadCharactersStrategy';
import { AssetsManagerPreloadLogosStrategy } from '#scripts/assets-manager/strategies/AssetsManagerPreloadLogosStrategy';
import { AssetsManagerPreloadRoomPreviewStrategy } from '#scripts/assets-manager/strategies/AssetsManagerPreloadRoomPreviewStrategy';
import { AssetsManagerPreloadWindowsStrategy } from '#scripts/assets-manager/strategies/AssetsManagerPreloadWindowsStrategy';
import { AssetsManagerRoomPreviewStrategy } from '#scripts/assets-manager/strategies/AssetsManagerRoomPreviewStrategy';
import { AssetsManagerWindowStrategy } from '#scripts/assets-manager/strategies/AssetsManagerWindowStrategy';
import { CollectionEventGameAssetsStrategy } from '#scripts/card-collection/CollectionEventGameAssetsStrategy';
import { FaderManagerAssetsStrategy } from '#scripts/fader-manager/FaderManagerAssetsStrategy';
import { JournalPreloadCondition } from '#scripts/meta/conditions/roomsOfStory';
import { WindowConfig } from './windows/WindowConfig';

const windows = { config: DI.raw(WindowConfig) };
const characters = { bundle: 'resources', dir: 'characters', spritePath: 'sprite', iconsPath: 'icons' };
const previews = { bundle: 'resources', dir: 'room-preview', config: DI.cfg('RoomPreviewConfig') };
const player = { userStorage: DI.cfg('userStorage'), eventGameManager: DI.cfg('EventGameManager') };

/** Tells where each kind of loadable asset is. */
export const AssetsDIConfig = {
  JournalPreloadCondition: DI.instance(JournalPreloadCondition, { userStorage: DI.cfg('userStorage') }),
  AssetsManager: DI.singleton(AssetsManager, {
    defaultResolverKey: 'bundle',
    defaultStrategyKey: AssetsManagerBundleStrategy.KEY,
    resolvers: { bundle: DI.instance(AssetsManagerBundleResolver) },
    strategies: {
      [AssetsManagerBundleStrategy.KEY]: DI.instance(AssetsManagerBundleStrategy),
      [AssetsManagerWindowStrategy.KEY]: DI.instance(AssetsManagerWindowStrategy, windows),
      [AssetsManagerPreloadWindowsStrategy.KEY]: DI.instance(AssetsManagerPreloadWindowsStrategy, {
        ...windows,
        ...player,
        defaultPreloadConfig: DI.cfg('PreloadDefaultWindowsConfig'),
        roomsPreloadConfig: DI.cfg('PreloadRoomsWindowsConfig'),
        eventsPreloadConfig: DI.cfg('PreloadEventsWindowsConfig'),
      }),
      [AssetsManagerCharactersStrategy.KEY]: DI.instance(AssetsManagerCharactersStrategy, characters),
      [AssetsManagerPreloadCharactersStrategy.KEY]: DI.instance(AssetsManagerPreloadCharactersStrategy, {
        ...characters,
        ...player,
        defaultPreloadConfig: DI.cfg('PreloadDefaultCharactersConfig'),
        roomsPreloadConfig: DI.cfg('PreloadRoomsCharactersConfig'),
        eventsPreloadConfig: DI.cfg('PreloadEventsCharactersConfig'),
        journalCharactersConfig: DI.cfg('JournalCharactersConfig'),
        journalPreloadCondition: DI.cfg('JournalPreloadCondition'),
        roomPackCharactersConfig: DI.cfg('RoomPackCharactersConfig'),
        roomOffersModule: DI.cfg('RoomOffersModule'),
      }),
      [AssetsManagerPreloadLogosStrategy.KEY]: DI.instance(AssetsManagerPreloadLogosStrategy, {
        logoConfig: DI.cfg('LogoConfig'),
      }),
      [AssetsManagerRoomPreviewStrategy.KEY]: DI.instance(AssetsManagerRoomPreviewStrategy, previews),
      [AssetsManagerPreloadRoomPreviewStrategy.KEY]: DI.instance(AssetsManagerPreloadRoomPreviewStrategy, {
        ...previews,
        condition: DI.cfg('JournalPreloadCondition'),
      }),
      [CollectionEventGameAssetsStrategy.KEY]: DI.instance(CollectionEventGameAssetsStrategy, {
        bundle: 'event-collection-game',
      }),
      [FaderManagerAssetsStrategy.KEY]: DI.instance(FaderManagerAssetsStrategy, { bundle: 'fader' }),
    },
  }),
};

declare module '@quorvane/corebits' {
  interface Registrations {
    JournalPreloadCondition: JournalPreloadCondition;
  }
}
