import type { ActionId } from '@quorvane/playrig';
import type { WeeklySpec } from '#scripts/utils/calendar';
import type { RewardRecord } from '../general/rewardRecord';
import type { TuneName } from '../general/sounds';
import type { EventGroup } from './EventGroup';
import type { EventName } from './EventNames';
import type { EventType } from './EventType';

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
  /**
   * Only one event of a group runs at a time. Until one of them has ended a run, the group is in its first
   * run, which can have dates of its own.
   */
  eventGroup?: EventGroup;
  /** The picture that announces the event; by default the one with the event's name. */
  teaserImage?: string;
  /** The event from which this one takes its dates. */
  masterEvent?: EventName;
  /** The event that an offer belongs to. The offer ends with it. */
  parentEventName?: EventName;
  /** The offer before this one. No code reads it: the start conditions decide. */
  requiredCompletedEvent?: EventName;
  /** Despite its name, the event that the offer belongs to. No code reads it. */
  relatedOffer?: EventName;
  /** The same as `requiredCompletedEvent`, for offers of long orders. No code reads it. */
  previousOffer?: EventName;
  /** The pass that belongs to the event. */
  battlePass?: EventName;
  /**
   * Makes `launchEventIntroDialog` set the event's dialog step to 1. No event has it, and nothing calls that
   * function yet.
   */
  hasDialogStep?: boolean;
}

/** Times without a zone are the device's own; durations are milliseconds. */
interface Schedule {
  /** The event is announced and can begin between these two dates, such as "2025-10-27T10:00:00". */
  availableAfter?: string;
  availableBefore?: string;
  /** When the event is announced. */
  availableDate?: Date | GetDate;
  /** From when on an offer can begin. Only `winBackSales.ts` reads it. */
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
  /** Until when a run can begin. */
  getCanStartBeforeDate?: GetDate;
  /** The regular start and end, and until when a run can begin. Statistics use the weekly ones. */
  scheduledEventStart?: MonthlyTime | WeeklySpec;
  scheduledEventEnd?: MonthlyTime | WeeklySpec;
  scheduledEventStartEnd?: MonthlyTime | WeeklySpec;
  /** When the current day of the pass's tasks began. */
  getDailyTasksStartDate?: GetDate;
  /** When the latest run began. Not used: the game asks the event itself for its `startedAt`. */
  getStartedAt?: GetDate;
  /** A second pair of dates, noted for two makeovers. Not used, as the start conditions decide. */
  altStartDate?: Date;
  altEndDate?: Date;
  /** How long a run lasts. */
  durationAfterStarted?: number;
  /** The same, but counted from the start of the day on which the run begins. */
  maxDuration?: number;
  /** The hour at which such a day starts. */
  restartHour?: number;
  /** The same hour. No code reads it, as the end condition has its own. */
  startingHour?: number;
  /** The pause between two runs. */
  restartDelayAfterEnded?: number;
  /** The pause after the long order before this one, or after the last run of an offer for long orders. */
  delayAfterEnded?: number;
  /** Such an offer begins this long after its order, or after the offer before it. */
  delayAfterRelatedStarted?: number;
  delayAfterPreviousStarted?: number;
  /** The pause between the two sales of `winBackSales.ts`, and the time without payments before them. */
  delayBetween?: number;
  timeWithoutPayments?: number;
  /** The pause before the second chance of `patrickDay.ts`, whose condition has its own copy. */
  restartAfter?: number;
  /** How long the player can decide whether to buy more time. */
  awaitExtensionDuration?: number;
  /** How often the player may buy more time in one run. */
  extensionCountLimit?: number;
  /** The countdown goes on when the player has won. */
  countTimeAfterCompletion?: boolean;
  /** How long after its end a long order from an older version still pays its last reward. */
  rewardPeriodForOldEvent?: number;
}

interface Gates {
  /** The event is announced from this player level on, and can be played from `requiredUserLevel` on. */
  availableFromUserLevel?: number;
  requiredUserLevel?: number;
  requiredEventLevelToComplete?: number;
  boughtOffersCountToComplete?: number;
  /** The name of the merge item that the player has to make. */
  mergeItemIdToComplete?: string;
  /** The number of the same item. */
  completionItemId?: number;
  /** How often a run can restart with better rewards. */
  maxPrestigeCounter?: number;
  /** From this level of a pass on, it is offered once more at the end to players who haven't bought it. */
  lastChanceAvailableLevel?: number;
}

interface Progress {
  /** The resources that count the player's levels and points. */
  levelResourceType?: number;
  pointsResourceType?: number;
  /** The last level repeats for ever. */
  endlessLevelUp?: boolean;
  /** Tunes for the merge board. How often the music has changed so far decides which one is played. */
  mergeSceneMusic?: readonly TuneName[];
  /** Points of a full progress bar. */
  pointPackDivider?: number;
  /** The price of a level that the player skips. It falls with the time left. */
  levelSkipPrice?: number;
  levelSkipResource?: number;
  /** Their form depends on the kind of event. */
  rewards?: readonly object[];
  /** Paid to owners of the pass for each level beyond the last one. */
  safeReward?: readonly RewardRecord[];
  introReward?: readonly RewardRecord[];
  completionReward?: readonly RewardRecord[];
  /** What the customer of a long order gives afterwards as thanks. */
  completionExtraReward?: readonly RewardRecord[];
  /** Only owners of the pass see what `showPointers` shows: the names of the two rows of rewards. */
  hidePointersNoBP?: boolean;
  /** True by default. */
  showPointers?: boolean;
  /** The tasks that can be drawn, and the slots for which they are drawn. */
  tasksTypes?: Readonly<Record<string, object | undefined>>;
  tasksConfig?: object;
}

/** What the event sells, and when the offer opens by itself. */
interface Offers {
  /** The pass in the shop: its category and its one or two tickets. */
  offerCategoryId?: string;
  offerId?: string;
  extraOfferId?: string;
  /** Lists of offers. A run sells one list, and if the player buys from it, the next run sells the next. */
  offersQueue?: readonly (readonly string[])[];
  /** Opens the event's offer, which comes up by itself or when the player taps its button. */
  showEventOfferWindowAction?: ActionId;
  /** Opens the window that sells the pass, after a tap or in a lesson. */
  showEventOfferAction?: ActionId;
  /** If it names any rooms, the next list is ignored. */
  eventOfferWindowAvailableInRooms?: readonly number[];
  eventOfferWindowUnavailableInRooms?: readonly number[];
  disableEventOfferAutoShow?: boolean;
  /** The offer opens again and again, and rests for the given number of visits to the rooms in between. */
  showOfferOnMetaByCounter?: boolean;
  showOfferOnMetaCounterResetValue?: number;
  /** The offer doesn't open in the first check of a run. */
  skipShowOfferOnStart?: boolean;
  /** Only the New Year's offer has it. It has no effect: the game uses `skipShowOfferOnStart`. */
  needToSkipShowOfferOnStart?: boolean;
  /** The offer opens by itself in the event's room, usually once after each start of the game. */
  showOnlyInRelatedRoom?: boolean;
  /** The offer doesn't open by itself before the current room's story has reached this step. */
  showEventOfferAfterMinRoomTutorialStep?: number;
  /** The offer also opens when the player comes into the event's room and can't pay for any task there. */
  alwaysShowOfferInRoomWithoutAvailableTasks?: boolean;
}

interface Windows {
  /** Opens the event's main window, for example from its button on the merge board. */
  showEventWindowAction?: ActionId;
  /** For the event's button in the rooms. In the event's own room, the same button runs the next one. */
  openEventRoomAction?: ActionId;
  progressRoomAction?: ActionId;
  leaveEventRoomAction?: ActionId;
  showIntroWindowAction?: ActionId;
  showNewLevelWindowAction?: ActionId;
  showTeaserWindowAction?: ActionId;
  showEventExtensionWindowAction?: ActionId;
  /** For the info button of the event's items. */
  showProgressWindowAction?: ActionId;
  /** For the event's button while the event isn't running. All code uses this spelling. */
  unavailableLAction?: ActionId;
  showEventFailWindowAction?: ActionId;
  mainWindow?: string;
  infoWindow?: string;
  offerWindow?: string;
  rewardsListWindow?: string;
  toyShopWindow?: string;
}

/** A tab of the event's toy shop, which a task of the room unlocks. */
export interface ToyGroup {
  bigCard: boolean;
  availableAfterTask: number;
  toys: readonly string[];
}

interface Rooms {
  relatedRoomConfigId?: number;
  /** Groups of items that aren't copied into the event's room. The С in the name is Cyrillic everywhere. */
  groupItemsDontСopy?: readonly number[];
  /** Groups of items that stay when the room is cleared. */
  groupItemsDontCleaning?: readonly number[];
  toyGroups?: readonly ToyGroup[];
}

/** The fixed settings of one event. Flags that are missing count as false, unless noted. */
export interface BaseEventGameConfig extends Links, Schedule, Gates, Progress, Offers, Windows, Rooms {}
