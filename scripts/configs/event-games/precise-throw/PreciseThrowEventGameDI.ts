import { DI } from '@quorvane/corebits';
import { EventGroup } from '#scripts/configs/event-games/EventGroup';
import { EventNames } from '#scripts/configs/event-games/EventNames';
import { AnyCondition } from '#scripts/meta/conditions/AnyCondition';
import { CompositeCondition } from '#scripts/meta/conditions/CompositeCondition';
import { DateCondition } from '#scripts/meta/conditions/dates/DateCondition';
import { EventDateCondition } from '#scripts/meta/conditions/events/EventDateCondition';
import { EventGameCondition } from '#scripts/meta/conditions/events/EventGameCondition';
import { EventGameGroupCondition } from '#scripts/meta/conditions/live-events/EventGameGroupCondition';
import { EventGameIsNotActiveCondition } from '#scripts/meta/conditions/live-events/EventGameIsNotActiveCondition';
import { EventGameStartDependentCondition } from '#scripts/meta/conditions/live-events/EventGameStartDependentCondition';
import { NotMetaCondition } from '#scripts/meta/conditions/NotMetaCondition';
import { ResourceCondition } from '#scripts/meta/conditions/player/ResourceCondition';
import { CurrentRoomCondition } from '#scripts/meta/conditions/rooms/CurrentRoomCondition';
import { RoomLegacyWindowIsOpen } from '#scripts/meta/conditions/scenes/RoomLegacyWindowIsOpen';
import { IsOfferBoughtCondition } from '#scripts/meta/conditions/shop/IsOfferBoughtCondition';
import { EventGame } from '#scripts/meta/modules/events/EventGame';
import { PreciseThrowEventGame } from '#scripts/meta/modules/events/event-games/miniGames';
import { resourcesEnum } from '../../general/resourcesEnum';
import { rooms } from '../../meta/rooms';
import { EventType } from '../EventType';
import { dartPackIds } from './dartPackIds';
import { PreciseThrowEventGameConfig, PreciseThrowOfferConfig } from './PreciseThrowEventGameConfig';
import { offerHooks, throwHooks } from './preciseThrowHooks';

const game = PreciseThrowEventGameConfig;
const eventName = EventNames.PRECISE_THROW;
const userStorage = DI.cfg('userStorage');
const storageAdapter = DI.cfg('EventGameStorageAdapter');
const actionManager = DI.cfg('ActionManager');

const all = (...conditions: readonly object[]) => DI.instance(CompositeCondition, { conditions });
const any = (...conditions: readonly object[]) => DI.instance(AnyCondition, { conditions });
const not = (condition: object) => DI.instance(NotMetaCondition, { condition });
const recordIs = (flags: object, name: string = eventName) =>
  DI.instance(EventGameCondition, { eventName: name, eventStorageAdapter: storageAdapter, ...flags });
const dates = (bounds: object, name: string = eventName) =>
  DI.instance(EventDateCondition, { eventName: name, eventStorageAdapter: storageAdapter, ...bounds });
/** A function is asked at each check; the container would call it only once. */
const now = (bounds: Readonly<Record<string, () => Date>>) => DI.instance(DateCondition, DI.raw(bounds));
const has = (resource: number, gte: number) => DI.instance(ResourceCondition, { userStorage, resource, gte });
const level = (from: number) => has(resourcesEnum.experienceLevel, from);

/** It has a calendar of its own, which nothing may disturb. */
const isElsewhere = not(
  DI.instance(CurrentRoomCondition, {
    sceneFaderContext: DI.cfg('SceneFaderContext'),
    userStorage,
    roomConfigId: rooms.christmasCourtyard,
  }),
);
const isOver = dates({ endDatelt: true });

/** Newcomers come to it by their level, all others by the calendar. */
const byStart = (firstStartCondition: object, regularStartCondition: object) =>
  DI.instance(EventGameStartDependentCondition, { eventName, firstStartCondition, regularStartCondition });

export const PreciseThrowEventGameDI = DI.instance(PreciseThrowEventGame, {
  ...{ eventName, enabled: true, config: DI.raw(game) },
  ...{ storageAdapter, actionManager, userStorage },
  availableCondition: all(
    byStart(
      level(game.availableFromUserLevel),
      all(
        DI.instance(EventGameGroupCondition, { group: EventGroup.BoardGame, isFirstStart: false }),
        isOver,
        now({ gte: game.availableDate, lt: game.getCanStartBeforeDate }),
      ),
    ),
    isElsewhere,
  ),
  startCondition: all(
    not(DI.instance(RoomLegacyWindowIsOpen)),
    DI.instance(EventGameIsNotActiveCondition, { eventType: EventType.Weekly }),
    isElsewhere,
    byStart(level(game.requiredUserLevel), now({ gte: game.getStartDate, lt: game.getCanStartBeforeDate })),
  ),
  completeCondition: has(game.levelResource, game.requiredEventLevelToComplete),
  endCondition: all(isElsewhere, isOver),
  ...throwHooks,
});

const offer = PreciseThrowOfferConfig;
const offerName = EventNames.PRECISE_THROW_OFFER;
const isRunning = recordIs({ isActive: true });

/** Five in the morning after the day of the last start. */
function nextMorning(startedAt?: string | null): Date {
  const morning = startedAt ? new Date(startedAt) : new Date(0);
  morning.setDate(morning.getDate() + 1);
  morning.setHours(5, 0, 0, 0);
  return morning;
}

export const PreciseThrowOfferDI = DI.instance(EventGame, {
  ...{ eventName: offerName, enabled: true, mergeGameKey: 'main', config: DI.raw(offer) },
  ...{ storageAdapter, actionManager },
  startCondition: all(
    isRunning,
    any(
      DI.instance(
        (records: { load(name: string): { startedAt?: string | null } }) =>
          new DateCondition({ gte: () => nextMorning(records.load(offerName).startedAt) }),
        storageAdapter,
      ).closure(),
      not(recordIs({ isEnded: true }, offerName)),
    ),
  ),
  endCondition: any(
    dates({ sinceStartedgte: offer.durationAfterStarted }, offerName),
    ...dartPackIds.map((offerId) => DI.instance(IsOfferBoughtCondition, { offerId })),
    not(isRunning),
  ),
  ...offerHooks,
});
