import { Inject } from '@quorvane/corebits';
import type { EventGameManager } from '#scripts/meta/modules/events/EventGameManager';
import { getNearestWeeklyInterval, type Interval } from '#scripts/utils/calendar';
import { config } from '../../config';
import { ACTIONS } from '../../constants/ActionConstants';
import { resourcesEnum } from '../../general/resourcesEnum';
import { rooms } from '../../meta/rooms';
import { EventNames } from '../EventNames';
import { EventType } from '../EventType';
import { dartPackIds } from './dartPackIds';
import { throwLevels, throwRewards } from './levels';

const HOUR = 3_600_000;
const OFFER_TIME = 4 * HOUR;

const { tuesday, wednesday, friday } = config.general.daysOfWeek;

const eventGames = () =>
  Inject.getRegistry()?.getInject('EventGameManager') as EventGameManager | null | undefined;
const findEvent = () => eventGames()?.getEventByName(EventNames.PRECISE_THROW) ?? null;

/** True until the first run has ended. That run may begin on any day. */
function isFirstRun(): boolean {
  const event = findEvent();
  return event !== null && eventGames()!.eventGroupIsFirstStart(event);
}

/** From the announcement, a day before the start, to the end. */
const announced = (): Interval =>
  getNearestWeeklyInterval({ week: tuesday, hours: 10 }, { week: friday, hours: 10 });
const played = (endHour = 10): Interval =>
  getNearestWeeklyInterval({ week: wednesday, hours: 10 }, { week: friday, hours: endHour });

const later = (milliseconds: number): Date => new Date(Date.now() + milliseconds);

/** `BaseEventGameConfig` and `PreciseThrowConfig` explain the fields. */
export const PreciseThrowEventGameConfig = {
  eventType: EventType.Weekly,
  /** The event is announced from this player level on, and can be played from `requiredUserLevel` on. */
  availableFromUserLevel: 4,
  requiredUserLevel: 6,
  availableDate: (): Date => announced().start,
  getStartDate: (): Date => (isFirstRun() ? new Date() : played().start),
  getEndDate: (): Date => (isFirstRun() ? later(72 * HOUR) : played().end),
  /** An hour before the end. */
  getCanStartBeforeDate: (): Date => played(9).end,
  showTeaserWindowAction: ACTIONS.SHOW_EVENT_TEASER_WINDOW,
  openEventRoomAction: ACTIONS.SHOW_PRECISE_THROW_WINDOW,
  showEventWindowAction: ACTIONS.SHOW_PRECISE_THROW_WINDOW,
  showEventOfferWindowAction: ACTIONS.SHOW_PRECISE_THROW_OFFER_WINDOW,
  disableEventOfferAutoShow: true,
  pointsResourceType: resourcesEnum.preciseThrowDarts,
  throwResource: resourcesEnum.preciseThrowDarts,
  throwResourceOnStart: 2,
  levelResource: resourcesEnum.preciseThrowLevel,
  requiredEventLevelToComplete: throwLevels.length,
  completedTutorialsParam: 'preciseThrowCompletedTutorials',
  levels: throwLevels,
  rewards: throwRewards,
};

/** Darts are sold while the game runs, for some hours a day. */
export const PreciseThrowOfferConfig = {
  durationAfterStarted: OFFER_TIME,
  showEventOfferWindowAction: ACTIONS.SHOW_PRECISE_THROW_OFFER_WINDOW,
  // The offer's window opens by itself, and then not again for three visits to the rooms.
  showOfferOnMetaByCounter: true,
  showOfferOnMetaCounterResetValue: 3,
  /** The offer never outlasts the game. */
  getEndDate: (): Date => {
    const left = findEvent()?.timeLeftForEnd;
    return later(left ? Math.min(left, OFFER_TIME) : OFFER_TIME);
  },
  // The packs one by one. No code needs them like this yet: it uses `dartPackIds`.
  offer1Id: dartPackIds[0],
  offer2Id: dartPackIds[1],
  offer3Id: dartPackIds[2],
  offer4Id: dartPackIds[3],
  eventOfferWindowUnavailableInRooms: [rooms.christmasCourtyard, rooms.chilloutXmas],
};
