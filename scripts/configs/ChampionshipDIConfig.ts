import { DI } from '@quorvane/corebits';
import { ChampionshipClient, HttpServer } from '@quorvane/tourney';
import { fetchAsPlayer } from '#scripts/backend/playerToken';
import { AppChampionshipAdapter } from '#scripts/meta/modules/championship/adapters/AppChampionshipAdapter';
import { ChampionshipModule } from '#scripts/meta/modules/championship/ChampionshipModule';
import { TtlChampionshipCacheStrategy } from '#scripts/meta/modules/championship/cache-strategies/TtlChampionshipCacheStrategy';
import { SceneName } from '#scripts/scene-manager/SceneName';
import { config } from './config';
import { all, inRoom, inScene } from './event-games/conditions';
import { championship } from './event-games/events/championship';
import { rooms } from './meta/rooms';

/** The competition with other players. */
export const ChampionshipDIConfig = {
  ChampionshipModuleConfig: DI.from('DefaultChampionshipModuleConfig'),
  ChampionshipModule: DI.singleton(ChampionshipModule, {
    client: DI.instance(ChampionshipClient, DI.instance(HttpServer, config.championshipUrl, fetchAsPlayer)),
    adapter: DI.instance(AppChampionshipAdapter, championship.record.scoreResourceType),
    cacheStrategy: DI.instance(TtlChampionshipCacheStrategy),
    config: DI.cfg('ChampionshipModuleConfig'),
    remoteConfig: DI.cfg('RemoteConfig'),
    enabledConfigKey: 'championshipModuleEnabled',
  }),
  InTrophyRoomCondition: all(inScene(SceneName.Main), inRoom(rooms.officeTrophy)),
};

declare module '@quorvane/corebits' {
  interface Registrations {
    ChampionshipModuleConfig: object;
  }
}
