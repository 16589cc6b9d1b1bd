import type { ActionId } from '@quorvane/playrig';
import type { EventGroup } from '#scripts/configs/event-games/EventGroup';
import type { EventName } from '#scripts/configs/event-games/EventNames';
import type { EventType } from '#scripts/configs/event-games/EventType';
import type { TuneName } from '#scripts/configs/general/sounds';
import type { WeeklySpec } from '#scripts/utils/calendar';
import type { RewardRecord } from '../general/rewardRecord';

/** A moment that recurs every month, in the device's own time. */
export interface MonthlyTime {
  dayOfMonth: number;
  hours: number;
  minutes?: number;
}

/** Called each time the date is needed. */
export type GetDate = () => Date | undefined;

interface Links {
  /** Only one event of a type runs at a time. */
  eventType?: EventType;
  /** The first run of any event in a group counts as the first run of them all. */
  eventGroup?: EventGroup;
  /** The event's name if left out. */
  teaserImage?: string;
  /** The event from which this one takes its dates. */
  masterEvent?: EventName;
  /** The event that an offer belongs to. The offer ends with it. */
  parentEventName?: EventName;
  requiredCompletedEvent?: EventName;
  relatedOffer?: EventName;
  previousOffer?: EventName;
  /** The pass that belongs to the event. */
  battlePass?: EventName;
  /** After its introduction, the event goes on with a dialog, step by step. */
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
  /** A run in the first period may begin until this date. */
  startEndDate?: Date;
  secondStartDate?: Date;
  secondStartEndDate?: Date;
  secondEndDate?: Date;
  thirdStartDate?: Date;
  thirdStartEndDate?: Date;
  thirdEndDate?: Date;
  /** These take precedence over the fixed dates. */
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
  /** Counted from the start of the day on which the run begins. */
  maxDuration?: number;
  /** The hour at which such a day starts, for the countdown and for the end. */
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
  /** How often the player may buy more time in one run. */
  extensionCountLimit?: number;
  countTimeAfterCompletion?: boolean;
  rewardPeriodForOldEvent?: number;
}

interface Gates {
  /** The event is announced from this player level on, and can be played from `requiredUserLevel` on. */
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
  /** After the last level, it repeats. */
  endlessLevelUp?: boolean;
  /** Music for the merge board, played in turn. */
  mergeSceneMusic?: readonly TuneName[];
  pointPackDivider?: number;
  levelSkipPrice?: number;
  levelSkipResource?: number;
  /** Their form depends on the kind of event. */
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
  /** All code that reads it uses this spelling. */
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
  /** The С in the middle is Cyrillic, and all code that reads it uses this spelling. */
  groupItemsDontСopy?: readonly number[];
  groupItemsDontCleaning?: readonly number[];
  toyGroups?: readonly ToyGroup[];
}

/** The fixed settings of one event. What is missing counts as zero, false or empty. */
export interface BaseEventGameConfig extends Links, Schedule, Gates, Progress, Offers, Windows, Rooms {}
