import { EventNames } from '#scripts/configs/event-games/EventNames';
import { ACTIONS } from '../../constants/ActionConstants';
import { eventFollowUps } from '../../constants/eventFollowUps';
import { WINDOWS } from '../../constants/WindowConstants';
import { resourcesEnum } from '../../general/resourcesEnum';
import { pay } from '../../general/rewardRecord';
import { rooms } from '../../meta/rooms';
import { crystals, DAY, type EventRecords, everyYear, gifts, quietRooms } from './entry';

const leaveEventRoomAction = ACTIONS.BACK_TO_LAST_ROOM;

/** The player may buy more time, and has two days to think about it. */
const extendable = { awaitExtensionDuration: 2 * DAY, extensionCountLimit: 3 };

const things = (name: string, count: number): string[] =>
  Array.from({ length: count }, (_, index) => `House_Christmas_Courtyard_${name}_${index + 1}`);

/** Events that furnish a room of their own. */
export const roomEvents: EventRecords = {
  [EventNames.TROPHY_ROOM]: { relatedRoomConfigId: rooms.officeTrophy },
  [EventNames.OFFICE_PARTY]: {
    levelResourceType: resourcesEnum.officePartyLevel,
    pointsResourceType: resourcesEnum.officePartyPoint,
    relatedRoomConfigId: rooms.officeParty,
  },
  [EventNames.OFFICE_PARTY_NEW]: {
    ...extendable,
    availableAfter: everyYear('11-05T10:00:00'),
    availableBefore: everyYear('11-14T10:00:00'),
    availableFromUserLevel: 7,
    requiredUserLevel: 7,
    requiredEventLevelToComplete: 16,
    durationAfterStarted: 7 * DAY,
    restartDelayAfterEnded: 30 * DAY,
    levelResourceType: resourcesEnum.officePartyNewLevel,
    pointsResourceType: resourcesEnum.officePartyNewPoint,
    relatedRoomConfigId: rooms.officePartyNew,
    introReward: gifts('ruby-2', 'energy-bar-1'),
    completionReward: gifts('magic-chest-1', 'money-case-2', 'shopping-pack'),
    showEventWindowAction: eventFollowUps.SHOW_OFFICE_PARTY_NEW_LEVEL,
    progressRoomAction: eventFollowUps.SHOW_OFFICE_PARTY_NEW_LEVEL,
    openEventRoomAction: eventFollowUps.OPEN_OFFICE_PARTY_NEW,
    leaveEventRoomAction,
    showEventExtensionWindowAction: ACTIONS.SHOW_OFFICE_PARTY_NEW_EVENT_EXTENSION_WINDOW,
    rewardsListWindow: WINDOWS.OFFICE_PARTY_NEW_REWARDS,
  },
  [EventNames.GARDEN_PARTY]: {
    ...extendable,
    availableAfter: everyYear('07-04T10:00:00'),
    availableBefore: everyYear('07-14T10:00:00'),
    availableFromUserLevel: 7,
    requiredUserLevel: 7,
    requiredEventLevelToComplete: 18,
    durationAfterStarted: 7 * DAY,
    restartDelayAfterEnded: 30 * DAY,
    levelResourceType: resourcesEnum.gardenPartyLevel,
    pointsResourceType: resourcesEnum.gardenPartyPoint,
    relatedRoomConfigId: rooms.gardenParty,
    introReward: gifts('vinyl-stack-1', 'closed-djconsole-1'),
    completionReward: gifts('magic-chest-1', 'money-case-2', 'designer-pack'),
    showEventWindowAction: eventFollowUps.SHOW_GARDEN_PARTY_LEVEL,
    progressRoomAction: eventFollowUps.SHOW_GARDEN_PARTY_LEVEL,
    openEventRoomAction: eventFollowUps.OPEN_GARDEN_PARTY,
    leaveEventRoomAction,
    showEventOfferWindowAction: ACTIONS.SHOW_GARDEN_PARTY_EVENT_OFFER_WINDOW,
    eventOfferWindowUnavailableInRooms: quietRooms,
    showEventExtensionWindowAction: ACTIONS.SHOW_GARDEN_PARTY_EVENT_EXTENSION_WINDOW,
    rewardsListWindow: WINDOWS.GARDEN_PARTY_REWARDS,
  },
  [EventNames.HALLOWEEN]: {
    availableAfter: '2025-10-27T10:00:00',
    availableBefore: '2025-11-09T10:00:00',
    availableFromUserLevel: 7,
    requiredUserLevel: 7,
    requiredEventLevelToComplete: 12,
    durationAfterStarted: 7 * DAY,
    countTimeAfterCompletion: true,
    restartDelayAfterEnded: 30 * DAY,
    levelResourceType: resourcesEnum.halloweenLevel,
    pointsResourceType: resourcesEnum.halloweenPoint,
    relatedRoomConfigId: rooms.frontYardHalloween,
    introReward: gifts('pumpkin-patch-1'),
    completionReward: gifts('magic-choice-chest-1', 'money-case-2', 'card-set-5'),
    showEventWindowAction: ACTIONS.SHOW_HALLOWEEN_EVENT_LEVEL_WINDOW,
    progressRoomAction: ACTIONS.SHOW_HALLOWEEN_EVENT_LEVEL_WINDOW,
    openEventRoomAction: ACTIONS.OPEN_HALLOWEEN_EVENT_ROOM,
    leaveEventRoomAction,
    showEventOfferWindowAction: ACTIONS.SHOW_HALLOWEEN_EVENT_OFFER_WINDOW,
    eventOfferWindowUnavailableInRooms: quietRooms,
    alwaysShowOfferInRoomWithoutAvailableTasks: true,
  },
  [EventNames.XMAS]: {
    availableAfter: '2025-12-17T12:00:00',
    availableBefore: '2025-12-25T12:00:00',
    availableFromUserLevel: 7,
    requiredUserLevel: 7,
    requiredEventLevelToComplete: 20,
    durationAfterStarted: 7 * DAY,
    countTimeAfterCompletion: true,
    restartDelayAfterEnded: 10 * DAY,
    levelResourceType: resourcesEnum.xmasLevel,
    pointsResourceType: resourcesEnum.xmasPoint,
    relatedRoomConfigId: rooms.chilloutXmas,
    introReward: gifts('xmas2024-fireplace-1'),
    completionReward: gifts('magic-chest-2', 'card-set-5', 'shopping-pack'),
    showEventWindowAction: ACTIONS.SHOW_XMAS_EVENT_LEVEL_WINDOW,
    progressRoomAction: ACTIONS.SHOW_XMAS_EVENT_LEVEL_WINDOW,
    openEventRoomAction: ACTIONS.OPEN_EVENT_ROOM_XMAS,
    leaveEventRoomAction,
    showEventOfferWindowAction: ACTIONS.SHOW_XMAS_EVENT_OFFER_WINDOW,
    rewardsListWindow: WINDOWS.XMAS_NEW_REWARDS,
  },
  [EventNames.NEW_YEAR]: {
    availableAfter: '2025-12-26T12:00:00',
    availableBefore: '2026-01-06T12:00:00',
    availableFromUserLevel: 6,
    requiredUserLevel: 6,
    requiredEventLevelToComplete: 0,
    durationAfterStarted: 14 * DAY,
    restartDelayAfterEnded: 30 * DAY,
    endlessLevelUp: true,
    levelResourceType: resourcesEnum.newYearLevel,
    pointsResourceType: resourcesEnum.newYearPoint,
    relatedRoomConfigId: rooms.christmasCourtyard,
    introReward: [],
    completionReward: gifts(pay('eventEnergy', 100), crystals(70), 'chest-1', 'magic-chest-1', 'tools-pack'),
    showEventWindowAction: ACTIONS.SHOW_BATTLE_PASS_MAIN_WINDOW,
    progressRoomAction: ACTIONS.SHOW_NEW_YEAR_EVENT_LEVEL_WINDOW,
    openEventRoomAction: ACTIONS.OPEN_EVENT_ROOM_NEW_YEAR,
    leaveEventRoomAction,
    toyShopWindow: WINDOWS.NEW_YEAR_TOY_SHOP,
    toyGroups: [
      { availableAfterTask: 15, bigCard: false, toys: things('Toy', 20) },
      { availableAfterTask: 39, bigCard: true, toys: things('Star', 3) },
      { availableAfterTask: 39, bigCard: true, toys: things('Garland', 3) },
    ],
  },
};
