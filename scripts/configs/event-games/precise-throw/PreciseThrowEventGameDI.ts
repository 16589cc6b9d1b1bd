import { DI } from '@quorvane/corebits';
import {
  EventGameGroupCondition,
  EventGameIsNotActiveCondition,
  EventGameStartDependentCondition,
} from '#scripts/meta/conditions/liveEvents';
import { IsOfferBoughtCondition } from '#scripts/meta/conditions/shop';
import { EventGame } from '#scripts/meta/modules/events/EventGame';
import { PreciseThrowEventGame } from '#scripts/meta/modules/events/event-games/miniGames';
import {
  all,
  any,
  type Condition,
  endDateIsOver,
  event,
  eventSince,
  has,
  hasLevel,
  inCourtyard,
  not,
  now,
  windowIsOpen,
} from '../conditions';
import { EventGroup } from '../EventGroup';
import { EventNames } from '../EventNames';
import { EventType } from '../EventType';
import { isOfferDay } from '../recipes/offer';
import { dartPackIds } from './dartPackIds';
import { PreciseThrowEventGameConfig, PreciseThrowOfferConfig } from './PreciseThrowEventGameConfig';
import { offerHooks, throwHooks } from './preciseThrowHooks';

const game = PreciseThrowEventGameConfig;
const eventName = EventNames.PRECISE_THROW;
const userStorage = DI.cfg('userStorage');
const storageAdapter = DI.cfg('EventGameStorageAdapter');
const actionManager = DI.cfg('ActionManager');

/** While the player is at the winter fair, the game neither begins nor ends. */
const isElsewhere = not(inCourtyard());
const isOver = endDateIsOver(eventName);

/** The level decides when a player's first run begins, the calendar when later ones do. */
const byStart = (firstStartCondition: Condition, regularStartCondition: Condition) =>
  DI.instance(EventGameStartDependentCondition, { eventName, firstStartCondition, regularStartCondition });

export const PreciseThrowEventGameDI = DI.instance(PreciseThrowEventGame, {
  eventName,
  enabled: true,
  config: DI.raw(game),
  storageAdapter,
  actionManager,
  userStorage,
  availableCondition: all(
    byStart(
      hasLevel(game.availableFromUserLevel),
      all(
        // Between the first run and the second one, players get to know the dice board.
        DI.instance(EventGameGroupCondition, { group: EventGroup.BoardGame, isFirstStart: false }),
        isOver,
        now({ gte: game.availableDate, lt: game.getCanStartBeforeDate }),
      ),
    ),
    isElsewhere,
  ),
  startCondition: all(
    not(windowIsOpen()),
    DI.instance(EventGameIsNotActiveCondition, { eventType: EventType.Weekly }),
    isElsewhere,
    byStart(
      hasLevel(game.requiredUserLevel),
      now({ gte: game.getStartDate, lt: game.getCanStartBeforeDate }),
    ),
  ),
  completeCondition: has(game.levelResource, { gte: game.requiredEventLevelToComplete }),
  endCondition: all(isElsewhere, isOver),
  ...throwHooks,
});

const offer = PreciseThrowOfferConfig;
const offerName = EventNames.PRECISE_THROW_OFFER;
const isRunning = event(eventName, { isActive: true });

export const PreciseThrowOfferDI = DI.instance(EventGame, {
  eventName: offerName,
  enabled: true,
  mergeGameKey: 'main',
  config: DI.raw(offer),
  storageAdapter,
  actionManager,
  startCondition: all(
    isRunning,
    // The game still counts as running until the player has been told that it is over.
    not(isOver),
    isOfferDay([offerName]),
  ),
  endCondition: any(
    eventSince(offerName, { sinceStartedgte: offer.durationAfterStarted }),
    ...dartPackIds.map((offerId) => DI.instance(IsOfferBoughtCondition, { offerId })),
    not(isRunning),
  ),
  ...offerHooks,
});
