import type { TextKey } from './TextKey';

/** What the game puts in place of "{0}", "{1}" and so on. A text may leave out those that end in "?". */
export const filled = {
  raw: 'text',
  adBreakText: 'seconds',
  browserPurchaseTitle: 'price',
  currency_USD: 'price',
  currency_EUR: 'price',
  percentAmount: 'percent',
  progressValue: 'reached total',
  resourceAmount: 'amount',
  plusAmount: 'amount',
  level: 'level',
  maxCounter: 'level?',
  version: 'number',

  timerDays: 'days hours',
  timerHours: 'hours minutes seconds?',
  timerMinutes: 'minutes seconds',
  timerMinutesFull: 'minutes seconds',
  timerSeconds: 'seconds',
  timerSecondsFull: 'seconds',
  comingSoon: 'time',

  'lockByFuel-progress': 'lineBreak percent',
  'merge-info-resource-item': 'resource amount',
  'merge-info-resource-item-max': 'resource amount',
  'merge-info-booster-scissors': 'level',
  'merge-info-booster-mirror': 'level',
  'merge-info-booster-alarm': 'minutes',
  'merge-info-fuel-xmas2024-coal-max': 'amount',
  inventorySlotPrice: 'price',
  sellFor: 'price',
  itemsInsideCount: 'count',
  cardsInside: 'count',

  decorateRoom: 'room',
  roomUnfinished: 'room',
  goToNewRoom: 'room nextRoom',
  journalCompleteEpisode: 'room',
  journalGoOn: 'room',
  Chapter: 'number',
  numberedEpisode: 'number',

  eventLevelLocked: 'level',
  eventWindowLevelLockedText: 'level',
  officePartyLevelUpForTask: 'level',
  eventPointsMissing: 'points',
  newYearPointsMissing: 'points',
  swimDayPointsMissing: 'points',
  mergeItemEventGoal: 'level',
  mergeItemEventBest: 'level',
  availableMultiplier: 'rolls',
  placeNumber: 'place',
  battlePassTaskCreateOne: 'item',
  battlePassTaskCreateMany: 'count item',
  battlePassTaskMerge: 'count',
  battlePassTaskComplete: 'count',
  battlePassTaskSpendEnergy: 'amount',
  battlePassTaskEarn: 'amount',

  hardCurrencyNeededTitle: 'amount',
  hardCurrencyHeader: 'percent',
  left: 'count',
  watchMany: 'watched needed',
  discountBadge: 'percent',
  starterPackWindowNewPrice: 'price',

  takePhotoHintReward: 'amount',
  shareHint: 'amount',
  yourStars: 'amount',
  friendsWindowUnlockMessage: 'level',
  confirmDeletion: 'code',
} as const satisfies Readonly<Partial<Record<TextKey, string>>>;

type Filled = typeof filled;

/** A value for each name; those that end in "?" may be missing. */
type Values<Names extends string> = Names extends `${infer First} ${infer Rest}`
  ? [...Values<First>, ...Values<Rest>]
  : Names extends `${string}?`
    ? [value?: unknown]
    : [value: unknown];

/** The values that fill a key's text. For a key that is only known at run time, they can be anything. */
type ValuesOf<Key extends string> = TextKey extends Key
  ? readonly unknown[]
  : Key extends keyof Filled
    ? Readonly<Values<Filled[Key]>>
    : readonly [];

/**
 * The parameters that follow a key where its text is shown: a text with placeholders needs their values.
 * `settings` names an entry of the language's label settings.
 */
export type Filling<Key extends string> =
  readonly [] extends ValuesOf<Key>
    ? [values?: ValuesOf<Key>, settings?: string]
    : [values: ValuesOf<Key>, settings?: string];
