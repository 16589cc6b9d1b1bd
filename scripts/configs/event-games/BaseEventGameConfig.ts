import type { ActionId } from '@quorvane/playrig';
import type { EventGroup } from '#scripts/configs/event-games/EventGroup';
import type { EventName } from '#scripts/configs/event-games/EventNames';
import type { EventType } from '#scripts/configs/event-games/EventType';
import type { TuneName } from '#scripts/configs/general/sounds';
import type { WeeklySpec } from '#scripts/utils/calendar';
import type { RewardRecord } from '../general/rewardRecord';

/** A moment that comes back every month, in the device's own time. */
export interface MonthlyTime {
  dayOfMonth: number;
  hours: number;
  minutes?: number;
}

/** Asked anew whenever it is needed. */
export type GetDate = () => Date | undefined;

interface Links {
  /** Of one type, only one event runs at a time. */
  eventType?: EventType;
  /** Of one group, the first run of any is the first run of all. */
  eventGroup?: EventGroup;
  /** The event's name when missing. */
  teaserImage?: string;
  /** Gives this event its dates. */
  masterEvent?: EventName;
  /** An offer lives as long as the event to which it belongs. */
  parentEventName?: EventName;
  requiredCompletedEvent?: EventName;
  relatedOffer?: EventName;
  previousOffer?: EventName;
  /** The pass that belongs to the event. */
  battlePass?: EventName;
  /** After its introduction it goes on talking, step by step. */
  hasDialogStep?: boolean;
}

/** Times without a zone are the device's own; durations are milliseconds. */
interface Schedule {
  /** Such as "2025-10-27T10:00:00". */
  availableAfter?: string;
  availableBefore?: string;
  availableDate?: Date | GetDate;
  getAvailableDate?: GetDate;
  startDate?: Date;
  endDate?: Date;
  /** Until here a run of the first window may begin. */
  startEndDate?: Date;
  secondStartDate?: Date;
  secondStartEndDate?: Date;
  secondEndDate?: Date;
  thirdStartDate?: Date;
  thirdStartEndDate?: Date;
  thirdEndDate?: Date;
  /** They go before the fixed dates. */
  getStartDate?: GetDate;
  getEndDate?: GetDate;
  getCanStartBeforeDate?: GetDate;
  scheduledEventStart?: MonthlyTime | WeeklySpec;
  scheduledEventEnd?: MonthlyTime | WeeklySpec;
  scheduledEventStartEnd?: MonthlyTime | WeeklySpec;
  getDailyTasksStartDate?: GetDate;
  getStartedAt?: GetDate;
  altStartDate?: Date;
  altEndDate?: Date;
  durationAfterStarted?: number;
  /** Counts from the beginning of the day in which the run begins. */
  maxDuration?: number;
  /** The hour at which such a day begins: for the countdown, and for the end. */
  restartHour?: number;
  startingHour?: number;
  restartDelayAfterEnded?: number;
  delayAfterEnded?: number;
  delayAfterRelatedStarted?: number;
  delayAfterPreviousStarted?: number;
  delayBetween?: number;
  timeWithoutPayments?: number;
  restartAfter?: number;
  awaitExtensionDuration?: number;
  /** How often more time may be bought in one run. */
  extensionCountLimit?: number;
  countTimeAfterCompletion?: boolean;
  rewardPeriodForOldEvent?: number;
}

interface Gates {
  /** From this player level on the event is announced, and from the next one it can be played. */
  availableFromUserLevel?: number;
  requiredUserLevel?: number;
  requiredEventLevelToComplete?: number;
  boughtOffersCountToComplete?: number;
  mergeItemIdToComplete?: string;
  completionItemId?: number;
  maxPrestigeCounter?: number;
  lastChanceAvailableLevel?: number;
}

interface Progress {
  levelResourceType?: number;
  pointsResourceType?: number;
  /** Beyond the last level the last one repeats. */
  endlessLevelUp?: boolean;
  /** Music for the merge board, by turns. */
  mergeSceneMusic?: readonly TuneName[];
  pointPackDivider?: number;
  levelSkipPrice?: number;
  levelSkipResource?: number;
  /** Their form is that of the kind of event. */
  rewards?: readonly object[];
  safeReward?: readonly RewardRecord[];
  introReward?: readonly RewardRecord[];
  completionReward?: readonly RewardRecord[];
  completionExtraReward?: readonly RewardRecord[];
  hidePointersNoBP?: boolean;
  showPointers?: boolean;
  tasksTypes?: Readonly<Record<string, object | undefined>>;
  tasksConfig?: object;
}

/** The names of actions are keys of the action table. */
interface Offers {
  offerCategoryId?: string;
  offerId?: string;
  extraOfferId?: string;
  offersQueue?: readonly (readonly string[])[];
  showEventOfferWindowAction?: ActionId;
  showEventOfferAction?: ActionId;
  eventOfferWindowAvailableInRooms?: readonly number[];
  eventOfferWindowUnavailableInRooms?: readonly number[];
  disableEventOfferAutoShow?: boolean;
  showOfferOnMetaByCounter?: boolean;
  showOfferOnMetaCounterResetValue?: number;
  skipShowOfferOnStart?: boolean;
  needToSkipShowOfferOnStart?: boolean;
  showOnlyInRelatedRoom?: boolean;
  showEventOfferAfterMinRoomTutorialStep?: number;
  alwaysShowOfferInRoomWithoutAvailableTasks?: boolean;
}

interface Windows {
  showEventWindowAction?: ActionId;
  openEventRoomAction?: ActionId;
  progressRoomAction?: ActionId;
  leaveEventRoomAction?: ActionId;
  showIntroWindowAction?: ActionId;
  showNewLevelWindowAction?: ActionId;
  showTeaserWindowAction?: ActionId;
  showEventExtensionWindowAction?: ActionId;
  showProgressWindowAction?: ActionId;
  /** Spelt like this by everybody who reads it. */
  unavailableLAction?: ActionId;
  showEventFailWindowAction?: ActionId;
  mainWindow?: string;
  infoWindow?: string;
  offerWindow?: string;
  rewardsListWindow?: string;
  toyShopWindow?: string;
}

export interface ToyGroup {
  bigCard: boolean;
  availableAfterTask: number;
  toys: readonly string[];
}

interface Rooms {
  relatedRoomConfigId?: number;
  /** The С in the middle is Cyrillic, for everybody who reads it. */
  groupItemsDontСopy?: readonly number[];
  groupItemsDontCleaning?: readonly number[];
  toyGroups?: readonly ToyGroup[];
}

/** Everything that is fixed about one event. What is missing counts as zero, false or empty. */
export interface BaseEventGameConfig extends Links, Schedule, Gates, Progress, Offers, Windows, Rooms {}
