import { DI, type InstanceBuilderDI } from '@quorvane/corebits';
import type { ActionManager } from '@quorvane/playrig';
import { MergeGameKey } from '#scripts/common/MergeGameKey';
import {
  type CardSeason,
  cardSeasons,
  cardSetOf,
} from '#scripts/configs/card-collection/CollectionGameConfig';
import { EventGroup } from '#scripts/configs/event-games/EventGroup';
import { APP_DISTRIBUTION_PLATFORM } from '#scripts/configs/general/platformConfigConstants';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import {
  AnyCondition,
  CompositeCondition,
  NotMetaCondition,
} from '#scripts/meta/conditions/CompositeCondition';
import { DateCondition } from '#scripts/meta/conditions/dates';
import { CurrentAppPlatformCondition } from '#scripts/meta/conditions/device';
import { EventDateCondition, EventGameDailyCondition } from '#scripts/meta/conditions/eventDates';
import { EventGameCondition } from '#scripts/meta/conditions/eventRecords';
import { CollectionGameRewardReceivedCondition } from '#scripts/meta/conditions/eventRewards';
import { EventGameIsNotActiveCondition } from '#scripts/meta/conditions/liveEvents';
import type { MetaCondition } from '#scripts/meta/conditions/MetaCondition';
import { ResourceCondition, UserIsNotPayerCondition } from '#scripts/meta/conditions/player';
import { RoomLegacyWindowIsOpen, SceneNameCondition } from '#scripts/meta/conditions/scenes';
import { TaskGameCondition } from '#scripts/meta/conditions/taskGames';
import type { EventStorage } from '#scripts/meta/modules/events/EventState';
import { OffersQueueEventGame } from '#scripts/meta/modules/events/event-games/OffersQueueEventGame';
import type { TaskGameStorage } from '#scripts/meta/modules/tasks/taskGameStorage';
import { SceneName } from '#scripts/scene-manager/SceneName';
import { CollectionEventGame } from './CollectionEventGame';
import { CollectionEventGameRepository } from './CollectionEventGameRepository';
import { PackStrategy } from './PackStrategy';

interface Dependencies {
  storageAdapter: EventStorage;
  taskStorageAdapter: TaskGameStorage;
  actionManager: Pick<ActionManager, 'run'>;
  userStorage: UserStorage;
}

const DAY = 86_400_000;

const all = (...conditions: readonly MetaCondition[]): MetaCondition =>
  new CompositeCondition({ conditions });
const not = (condition: MetaCondition): MetaCondition => new NotMetaCondition({ condition });

/** Creates a season's event. Its packs and its condition for a restart use the same album. */
function createSeason(
  season: CardSeason,
  { storageAdapter, actionManager, userStorage }: Dependencies,
): CollectionEventGame {
  const { eventName, config, cards } = season;
  const repository = new CollectionEventGameRepository({
    config: cardSetOf(season),
    localesPrefix: cards,
  });
  const inRoom = new SceneNameCondition({ sceneName: SceneName.Main });
  // Also true before the first run, which has no end date yet.
  const isOver = new EventDateCondition({ eventName, eventStorageAdapter: storageAdapter, endDatelt: true });
  const { availableDate, getStartDate, getCanStartBeforeDate, requiredUserLevel } = config;
  const { CafeBazaar, Myket } = APP_DISTRIBUTION_PLATFORM;
  return new CollectionEventGame({
    eventName,
    config,
    storageAdapter,
    actionManager,
    repository,
    enabled: true,
    packStrategy: new PackStrategy({ repository }),
    availableCondition: all(
      // The versions for these two stores have no card seasons.
      not(new CurrentAppPlatformCondition({ appPlatforms: [CafeBazaar, Myket] })),
      inRoom,
      new EventGameIsNotActiveCondition({ eventGroup: EventGroup.Collection, exclude: [eventName] }),
      isOver,
      new DateCondition({ gte: availableDate, lt: getCanStartBeforeDate }),
      new ResourceCondition({ userStorage, resource: resourcesEnum.experienceLevel, gte: requiredUserLevel }),
    ),
    startCondition: all(
      not(new RoomLegacyWindowIsOpen()),
      new DateCondition({ gte: getStartDate, lt: getCanStartBeforeDate }),
    ),
    endCondition: all(inRoom, isOver),
    availablePrestigeCondition: new CollectionGameRewardReceivedCondition({ repository }),
    // Packs are removed from the record, which an open merge board would overwrite.
    startPrestigeCondition: inRoom,
  });
}

/** Sells packs while the season runs: once a day, but not between 1 and 5 o'clock at night. */
function createOffers(
  { eventName: season, config: { tasks }, offersName: eventName, offers: config }: CardSeason,
  { storageAdapter, taskStorageAdapter, actionManager, userStorage }: Dependencies,
): OffersQueueEventGame {
  const eventStorageAdapter = storageAdapter;
  const seasonRuns = (isActive: boolean) =>
    new EventGameCondition({ eventName: season, isActive, eventStorageAdapter });
  const date = (bounds: object) => new EventDateCondition({ eventName, eventStorageAdapter, ...bounds });
  return new OffersQueueEventGame({
    eventName,
    config,
    storageAdapter,
    actionManager,
    enabled: true,
    mergeGameKey: MergeGameKey.Main,
    ignoreResetQueueIndexWhenSkipPurchase: true,
    payingUserStartingQueueIndex: 1,
    payingUserCondition: not(new UserIsNotPayerCondition({ userStorage, lastPaymentTimeout: 30 * DAY })),
    startCondition: all(
      seasonRuns(true),
      // On the board, the season still counts as running after its end. Cards bought then would be lost.
      new EventDateCondition({ eventName: season, eventStorageAdapter, endDategt: true }),
      new TaskGameCondition({ taskId: tasks.showTutorial, isExecuted: true, taskStorageAdapter }),
      // The last offers are over, or there were none.
      date({ endDatelt: true }),
      new EventGameDailyCondition({
        eventName,
        eventStorageAdapter,
        availabilityInterval: [
          [5, 0],
          [1, 0],
        ],
      }),
    ),
    endCondition: new AnyCondition({
      conditions: [seasonRuns(false), date({ sinceStartedgte: config.durationAfterStarted })],
    }),
  });
}

const dependencies = {
  storageAdapter: DI.cfg('EventGameStorageAdapter'),
  taskStorageAdapter: DI.cfg('TaskGameStorageAdapter'),
  actionManager: DI.cfg('ActionManager'),
  userStorage: DI.cfg('userStorage'),
};

/** Each season and its offers, for the game's list of timed events. The constants below depend on this order. */
export const collectionGameEvents: readonly InstanceBuilderDI[] = Object.values(cardSeasons).flatMap(
  (season) => [
    DI.closure((services: Dependencies) => createSeason(season, services), dependencies),
    DI.closure((services: Dependencies) => createOffers(season, services), dependencies),
  ],
);

/** The same by name. Not used yet. */
export const [
  HalloweenCollectionGameDIConfig,
  HalloweenCollectionGameOffersQueueDIConfig,
  Winter2025CollectionGameDIConfig,
  Winter2025CollectionGameOffersQueueDIConfig,
  Travel2025CollectionGameDIConfig,
  Travel2025CollectionGameOffersQueueDIConfig,
  Hobby2025CollectionGameDIConfig,
  Hobby2025CollectionGameOffersQueueDIConfig,
] = collectionGameEvents;
