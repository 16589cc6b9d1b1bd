import { DI } from '@quorvane/corebits';
import { CollectionEventGameEntityPoolSystemHandler } from '#scripts/card-collection/CollectionEventGameEntityPoolSystemHandler';
import { MergeGameKey } from '#scripts/common/MergeGameKey';
import { MergeGameManager } from '#scripts/merge-game/game/MergeGameManager';
import { MetaTasksManager } from '#scripts/meta/modules/meta-tasks/MetaTasksManager';
import { config } from '../config';
import { EventGroup } from '../event-games/EventGroup';

/** The merge board and the tasks of the rooms. */
export const GamesDIConfig = {
  MergeGameManager: DI.singleton(MergeGameManager, {
    eventGameManager: DI.cfg('EventGameManager'),
    defaultGameKey: MergeGameKey.Main,
    defaultGameTasksKey: 'officeFrontYard',
    paramsConfigurator: DI.cfg('MergeGameParamsConfigurator'),
    configConfigurator: DI.cfg('MergeGameConfigConfigurator'),
    eventLevels: DI.cfg('EventLevels'),
    adService: DI.cfg('AdService'),
    entityPoolHandler: DI.instance(CollectionEventGameEntityPoolSystemHandler, {
      eventGameGetter: DI.from('EventGameGetter', { request: { group: EventGroup.Collection } }),
    }),
  }),
  /** Overrides the settings of every board. A change while the game runs affects all of them. */
  MergeGameConfig: DI.value({}),
  MetaTasksManager: DI.singleton(MetaTasksManager, {
    config: DI.raw(config),
    taskMetaHelper: DI.cfg('taskMetaHelper'),
    roomMetaHelper: DI.cfg('metaHelper'),
    userStorage: DI.cfg('userStorage'),
    sdks: DI.cfg('sdks'),
  }),
};

declare module '@quorvane/corebits' {
  interface Registrations {
    MergeGameConfig: object;
    MetaTasksManager: MetaTasksManager;
  }
}
