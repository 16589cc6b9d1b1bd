/*
 * Builds two series of three dress-up episodes, with an announcement before the second and the
 * third of each. episode derives resources, rooms, items and actions from the series and the
 * number, so these names must keep their pattern in the enums. The records then add dates, the
 * level that completes the episode and the final reward. Announcements share only the opening date
 * with their episodes and keep their own duration of two days.
 */
import type { ActionId } from '@quorvane/playrig';
import { EventNames } from '#scripts/configs/event-games/EventNames';
import { ACTIONS } from '../../constants/ActionConstants';
import { WINDOWS } from '../../constants/WindowConstants';
import { resourcesEnum } from '../../general/resourcesEnum';
import { itemGroups } from '../../meta/itemGroups';
import { rooms } from '../../meta/rooms';
import { DAY, type EventGameRecord, type EventRecords, gifts, on, quietRooms } from './entry';

/** An episode in which the player dresses a character; each follows the one before. */
const episode = (number: 1 | 2 | 3, series: '' | 'Rudur', eventLevelWindow: ActionId): EventGameRecord => {
  // Three spellings of one episode are needed, since resources, items and actions are named
  // differently. For episode 2 of the Rudur series they are makeoverRudur2, makeoverrudur2 and
  // MAKEOVER_RUDUR_2; with an empty series the first two are both makeover2. The const assertions
  // keep the literal types, without which the lookups below could not be checked.
  const name = `makeover${series}${number}` as const;
  const item = `makeover${series === 'Rudur' ? 'rudur' : ''}${number}` as const;
  const key = `MAKEOVER_${series === 'Rudur' ? 'RUDUR_' : ''}${number}` as const;
  // The same value gates both availability and the requirement: 8 for the Rudur series, 14 for the
  // other.
  const requiredUserLevel = series === 'Rudur' ? 8 : 14;
  // The level window is passed in, not derived, because its names break the pattern: episode 2
  // uses SHOW_MAKEOVER_EVENT_LEVEL_WINDOW, without a number. It serves as both the window action
  // and the progress action.
  return {
    requiredUserLevel,
    availableFromUserLevel: requiredUserLevel,
    levelResourceType: resourcesEnum[`${name}Level`],
    pointsResourceType: resourcesEnum[`${name}Point`],
    introReward: gifts(`${item}-handbag-1`, `closed-${item}-mirror-1`),
    relatedRoomConfigId: rooms[`makeover${series}Room${number}`],
    showEventWindowAction: eventLevelWindow,
    progressRoomAction: eventLevelWindow,
    openEventRoomAction: ACTIONS[`OPEN_EVENT_ROOM_${key}`],
    leaveEventRoomAction: ACTIONS.BACK_TO_LAST_ROOM,
    showEventOfferWindowAction: ACTIONS[`SHOW_${key}_OFFER`],
    eventOfferWindowUnavailableInRooms: quietRooms,
    alwaysShowOfferInRoomWithoutAvailableTasks: true,
    rewardsListWindow: series === 'Rudur' ? WINDOWS.MAKEOVER_RUDUR_REWARDS : WINDOWS.MAKEOVER_REWARDS,
  };
};

/** Two days in which the next episode can be waited for, or bought. */
const announcement = (
  event: 'makeover2' | 'makeover3' | 'makeoverRudur2' | 'makeoverRudur3',
  openEventRoomAction: ActionId,
  levelSkipPrice: number,
): EventGameRecord => ({
  durationAfterStarted: 2 * DAY,
  requiredEventLevelToComplete: 2,
  openEventRoomAction,
  levelSkipPrice,
  levelSkipResource: resourcesEnum.crystal,
  levelResourceType: resourcesEnum[`${event}AnnouncementLevel`],
});

/**
 * Spread whole into the three episodes of the first series. Their announcements take only
 * availableAfter, because the three days here would otherwise replace the two of an announcement.
 */
const first = { availableAfter: '2023-06-01T00:00:00', durationAfterStarted: 3 * DAY };
/**
 * For episodes 2 and 3 of the Rudur series. Its first episode has a window of its own in August
 * 2025, written out twice, as the available and as the alternative dates, so both pairs have to be
 * moved together.
 */
const second = { availableAfter: '2024-02-14T10:00:00', durationAfterStarted: 4 * DAY };

/**
 * Keeps the order of the names. They are limited to keys of itemGroups, which is why the lists
 * spread into a call below are marked const: otherwise their elements would widen to string.
 */
const groups = (...names: readonly (keyof typeof itemGroups)[]) => names.map((name) => itemGroups[name]);

/**
 * The order of the spreads matters where keys meet: what a record names after episode or
 * announcement replaces what the helper set.
 */
export const makeovers: EventRecords = {
  [EventNames.MAKEOVER_1]: {
    ...episode(1, '', ACTIONS.SHOW_MAKEOVER_1_EVENT_LEVEL_WINDOW),
    ...first,
    requiredEventLevelToComplete: 10,
    restartDelayAfterEnded: 8 * DAY,
    altStartDate: on('2023-09-11T00:00:00'),
    altEndDate: on('2023-09-20T00:00:00'),
    completionReward: gifts('chest-1', 'designer-pack'),
  },
  [EventNames.MAKEOVER_2_ANNOUNCEMENT]: {
    ...announcement('makeover2', ACTIONS.OPEN_MAKEOVER_2_ANNOUNCEMENT_SKIP_WINDOW, 500),
    availableAfter: first.availableAfter,
  },
  [EventNames.MAKEOVER_2]: {
    ...episode(2, '', ACTIONS.SHOW_MAKEOVER_EVENT_LEVEL_WINDOW),
    ...first,
    requiredEventLevelToComplete: 8,
    completionReward: gifts('magic-chest-1', 'tools-pack'),
    groupItemsDontСopy: groups('default', 'group16', 'group15', 'group14', 'group13', 'group12'),
  },
  [EventNames.MAKEOVER_3_ANNOUNCEMENT]: {
    ...announcement('makeover3', ACTIONS.OPEN_MAKEOVER_3_ANNOUNCEMENT_SKIP_WINDOW, 700),
    availableAfter: first.availableAfter,
  },
  [EventNames.MAKEOVER_3]: {
    ...episode(3, '', ACTIONS.SHOW_MAKEOVER_3_EVENT_LEVEL_WINDOW),
    ...first,
    requiredEventLevelToComplete: 8,
    completionReward: gifts('chest-1', 'magic-chest-1', 'closed-makeover-casket-1'),
    groupItemsDontСopy: groups('defaultUnderwear', 'underwear'),
  },

  [EventNames.MAKEOVER_RUDUR_1]: {
    ...episode(1, 'Rudur', ACTIONS.SHOW_MAKEOVER_RUDUR_1_EVENT_LEVEL_WINDOW),
    availableAfter: '2025-08-11T10:00:00',
    availableBefore: '2025-08-18T10:00:00',
    durationAfterStarted: 4 * DAY,
    restartDelayAfterEnded: 15 * DAY,
    requiredEventLevelToComplete: 12,
    altStartDate: on('2025-08-11T10:00:00'),
    altEndDate: on('2025-08-18T10:00:00'),
    completionReward: gifts('booster-alarm-5', 'chest-1'),
  },
  [EventNames.MAKEOVER_RUDUR_2_ANNOUNCEMENT]: {
    ...announcement('makeoverRudur2', ACTIONS.OPEN_MAKEOVER_RUDUR_2_ANNOUNCEMENT_SKIP_WINDOW, 200),
    availableAfter: second.availableAfter,
  },
  [EventNames.MAKEOVER_RUDUR_2]: {
    ...episode(2, 'Rudur', ACTIONS.SHOW_MAKEOVER_RUDUR_2_EVENT_LEVEL_WINDOW),
    ...second,
    requiredEventLevelToComplete: 10,
    completionReward: gifts('booster-mirror-5', 'magic-chest-1'),
    groupItemsDontСopy: groups(
      ...(['default', 'group1', 'group2', 'group7', 'group8'] as const),
      ...(['group11', 'group12', 'group13', 'group14', 'group15'] as const),
    ),
  },
  [EventNames.MAKEOVER_RUDUR_3_ANNOUNCEMENT]: {
    ...announcement('makeoverRudur3', ACTIONS.OPEN_MAKEOVER_RUDUR_3_ANNOUNCEMENT_SKIP_WINDOW, 200),
    availableAfter: second.availableAfter,
  },
  [EventNames.MAKEOVER_RUDUR_3]: {
    ...episode(3, 'Rudur', ACTIONS.SHOW_MAKEOVER_RUDUR_3_EVENT_LEVEL_WINDOW),
    ...second,
    requiredEventLevelToComplete: 11,
    completionReward: gifts('chest-1', 'magic-chest-1', 'closed-makeover-casket-1'),
    groupItemsDontСopy: groups('group2', 'group9'),
  },
};
