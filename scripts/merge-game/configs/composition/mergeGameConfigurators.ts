import { EventNames } from '#scripts/configs/event-games/EventNames';
import type { ResourceId } from '#scripts/configs/general/resourcesEnum';
import type { MergeItemName } from '#scripts/configs/merge/mergeItemsEnum';
import { ConditionalConfigurator } from '#scripts/configurator/ConditionalConfigurator';
import {
  CompositeConfigurator,
  CompositeConfiguratorStrategy,
  type Configuration,
  type Configurator,
  MergeObjectsConfigurator,
} from '#scripts/configurator/Configurator';
import type { MergeHelper } from '#scripts/legacy/components/services/mergeHelper';
import { CashDashEventEntitiesConfig } from '../events/CashDashEventEntitiesConfig';
import { ChampionshipEventEntitiesConfig } from '../events/ChampionshipEventEntitiesConfig';
import { EasterEventEntitiesConfig } from '../events/EasterEventEntitiesConfig';
import type { ItemTable } from '../items/ItemDefinition';
import { OfficeChilloutEntitiesConfig } from '../main/entities/OfficeChilloutEntitiesConfig';
import { OfficeFrontYardEntitiesConfig } from '../main/entities/OfficeFrontYardEntitiesConfig';
import { OfficeStudioEntitiesConfig } from '../main/entities/OfficeStudioEntitiesConfig';
import { RichladyBathroomEntitiesConfig } from '../main/entities/RichladyBathroomEntitiesConfig';
import { RichladyGardenEntitiesConfig } from '../main/entities/RichladyGardenEntitiesConfig';
import { MainGameConfig } from '../main/MainGameConfig';
import { MainGameParams } from '../main/MainGameParams';
import { NewYearGameConfig } from '../newYear/NewYearGameConfig';
import { NewYearGameParams } from '../newYear/NewYearGameParams';
import {
  type BoardEvents,
  CurrentGameMergeGameConfiguratorCondition,
  EventGameMergeGameConfiguratorCondition,
  LastOpenRoomMergeGameConfiguratorCondition,
  type OpenRooms,
} from './boardConditions';
import { FieldMergeGameConfigurator, type SavedBoard } from './FieldMergeGameConfigurator';
import { GeneratorFieldMergeGameConfiguratorStrategy } from './GeneratorFieldMergeGameConfiguratorStrategy';
import {
  OverrideEntitiesBubbleOnExpiredMergeGameConfigurator,
  OverrideEntitiesSellCostTypeMergeGameConfigurator,
} from './itemOverrides';

export interface MergeGameConfiguratorOptions {
  eventGameManager: BoardEvents;
  roomMetaHelper: OpenRooms;
  userStorage: SavedBoard;
  mergeHelper: Pick<MergeHelper, 'getMergeItemName'>;
  /** Values of the championship's own configuration. */
  championship: { scoreResourceType: ResourceId; entityOnExpiredBubble: MergeItemName };
  /** Overrides for every board, which may change while the game runs. */
  overrides?: Configuration;
}

const all = (...configurators: Configurator[]) =>
  new CompositeConfigurator({ strategy: CompositeConfiguratorStrategy.All, configurators });
const oneOf = (...configurators: Configurator[]) =>
  new CompositeConfigurator({ strategy: CompositeConfiguratorStrategy.OneOf, configurators });

const onBoard = (mergeGameKey: string, config: Configuration) =>
  new ConditionalConfigurator({
    condition: new CurrentGameMergeGameConfiguratorCondition({ mergeGameKey }),
    configurator: new MergeObjectsConfigurator({ config }),
  });

const items = (config: ItemTable) => new MergeObjectsConfigurator({ config, path: 'entities' });

/** The first rooms of the story. While one of them is the last open room, its table changes some items. */
const rooms: readonly [string, ItemTable][] = [
  ['officeFrontYard', OfficeFrontYardEntitiesConfig],
  ['officeStudio', OfficeStudioEntitiesConfig],
  ['richladyGarden', RichladyGardenEntitiesConfig],
  ['officeChillout', OfficeChilloutEntitiesConfig],
  ['richladyBathroom', RichladyBathroomEntitiesConfig],
];

export const createMergeGameParamsConfigurator = (): Configurator =>
  oneOf(onBoard('main', MainGameParams), onBoard('newYear', NewYearGameParams));

/**
 * Puts together a configuration from the board, events, room and run-time changes. Each overrides those
 * before it. Also repairs the board's saved items by the result.
 */
export function createMergeGameConfigConfigurator(options: MergeGameConfiguratorOptions): Configurator {
  const {
    eventGameManager,
    roomMetaHelper,
    userStorage,
    mergeHelper,
    championship,
    overrides = {},
  } = options;
  const during = (eventName: string, ...configurators: Configurator[]) =>
    new ConditionalConfigurator({
      condition: new EventGameMergeGameConfiguratorCondition({ eventGameManager, eventName }),
      configurator: all(...configurators),
    });
  const whileLastOpen = ([roomName, table]: readonly [string, ItemTable]) =>
    new ConditionalConfigurator({
      condition: new LastOpenRoomMergeGameConfiguratorCondition({ roomMetaHelper, roomName }),
      configurator: items(table),
    });
  const sellForScore = new OverrideEntitiesSellCostTypeMergeGameConfigurator({
    sellCostType: championship.scoreResourceType,
  });
  const burstForScore = new OverrideEntitiesBubbleOnExpiredMergeGameConfigurator({
    entityOnExpired: championship.entityOnExpiredBubble,
  });
  return all(
    oneOf(onBoard('main', MainGameConfig), onBoard('newYear', NewYearGameConfig)),
    during(EventNames.CHAMPIONSHIP, items(ChampionshipEventEntitiesConfig)),
    during(EventNames.CASH_DASH, items(CashDashEventEntitiesConfig)),
    during(EventNames.EASTER, items(EasterEventEntitiesConfig)),
    // Only now, so that it also changes the items that the other events have brought.
    during(EventNames.CHAMPIONSHIP, sellForScore, burstForScore),
    oneOf(...rooms.map(whileLastOpen)),
    new MergeObjectsConfigurator({ config: overrides }),
    new FieldMergeGameConfigurator({
      userStorage,
      strategies: [new GeneratorFieldMergeGameConfiguratorStrategy({ mergeHelper })],
    }),
  );
}
