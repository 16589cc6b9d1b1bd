import { EventNames } from '#scripts/configs/event-games/EventNames';
import { ACTIONS } from '../../constants/ActionConstants';
import { eventFollowUps } from '../../constants/eventFollowUps';
import { resourcesEnum } from '../../general/resourcesEnum';
import { DAY, type EventRecords, everyYear, gifts, quietRooms } from './entry';

/** Events that are played on the main board and have no room. */
export const smallEvents: EventRecords = {
  [EventNames.SWIM_DAY]: {
    availableAfter: everyYear('08-03T10:00:00'),
    availableBefore: everyYear('08-09T10:00:00'),
    availableFromUserLevel: 7,
    requiredUserLevel: 7,
    requiredEventLevelToComplete: 11,
    durationAfterStarted: 3 * DAY,
    restartDelayAfterEnded: 30 * DAY,
    levelResourceType: resourcesEnum.swimDayLevel,
    pointsResourceType: resourcesEnum.swimDayPoint,
    showEventWindowAction: ACTIONS.SHOW_SWIM_DAY_MAIN_WINDOW,
    openEventRoomAction: ACTIONS.SHOW_SWIM_DAY_MAIN_WINDOW,
    showNewLevelWindowAction: ACTIONS.SHOW_NEW_LEVEL_WINDOW,
    showEventOfferWindowAction: ACTIONS.SHOW_SWIM_DAY_OFFER_WINDOW,
    eventOfferWindowUnavailableInRooms: quietRooms,
  },
  [EventNames.EASTER]: {
    availableAfter: everyYear('04-01T10:00:00'),
    availableBefore: everyYear('04-20T10:00:00'),
    availableFromUserLevel: 6,
    requiredUserLevel: 6,
    durationAfterStarted: 7 * DAY,
    restartDelayAfterEnded: 60 * DAY,
    mergeItemIdToComplete: 'easter-egg-5',
    introReward: gifts('closed-easter-basket-1'),
    completionReward: gifts('magic-chest-1', 'energy-bar-3', 'card-set-4'),
    showEventWindowAction: eventFollowUps.SHOW_EASTER_PROGRESS,
    openEventRoomAction: eventFollowUps.SHOW_EASTER_PROGRESS,
    showProgressWindowAction: eventFollowUps.SHOW_EASTER_PROGRESS,
  },
};
