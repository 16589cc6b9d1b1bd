import { scripts } from '#assets/dialogs/form/scripts';
import { textsOf } from '#assets/dialogs/form/table';
import { config } from '#scripts/configs/config';
import { dialogCharacters } from '#scripts/configs/general/dialogCharacters';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { mergeItemsEnum } from '#scripts/configs/merge/mergeItemsEnum';
import { mergeItemsLines } from '#scripts/configs/merge/mergeItemsLines';
import { rooms } from '#scripts/configs/meta/rooms';
import { roomTaskLists } from '#scripts/configs/roomTasksMetaConfigs/roomTaskLists';
import { windowTexts } from './windowTexts';

/** Keys that are put together while the game runs, or stand in prefabs, so no search through the code finds them. */
const plain = `
  accelerate activate allRoomsCompleted breakBubble collect enoughCoinsForTask progressButton remove repair sell
  undo unlock pop-up-charging pop-up-field-full pop-up-wait loading waitingForConnection

  merge-info-default merge-info-no-entity merge-info-not-for-sale merge-info-undo-sale merge-info-undo-sale-free
  merge-info-base-item merge-info-base-item-max merge-info-generator-item merge-info-generator-item-max
  merge-info-autogenerator merge-info-box merge-info-booster-alarm-max
  merge-info-locked-chest merge-info-locked-chest-max
  merge-info-unique-locked-chest merge-info-unique-locked-chest-max
  merge-info-web-locked-item merge-info-bubble-locked-item merge-info-broken-locked-item
  merge-info-lockByEntity-locked-item merge-info-lockByFuel-locked-item merge-info-lockByChargeSpend-locked-item
  merge-info-timer-locked-item merge-info-delayTimer-locked-item merge-info-time-locked-no-accelerate-item

  newYearTapToSeeTurorial newYearCelebrateTimeTurorial newYearPlantTreeTurorial newYearDecorateTreeTutorial
  newYearTapTreeTutorial newYearPrepareTreatsTutorial newYearCookTutorialTutorial newYearTakeFoodTutorial

  accept attention choose continue okay receive timeShortMinutes linkAccount unlinkAccount
  signInApple signInFacebook signInGoogle signInMicrosoft
  statusBarAcceptCookies statusBarProcessSignIn statusBarSignIn ratingWindowDescribeProblem
  requestEnergy.socialMessage sendEnergy.socialMessage invitePublication.message
  artGalleryWinPublication.message photoGalleryWinPublication.message easterWinPublication.message

  acceptToPlayTitle acceptToPlayText acceptToPlayClose termsPanelText termsPanelAccept newPrivacyPolicyText
  manyDevicesText manyTabsText techIssuesWindowText copied currentProgressLabel currentProgressWarning
  boardNotSavedText deviceIsFullText paymentWaitsText storeAwayText confirmItemSaleText breakBubbleConfirmText: canContainItems officeHouse
  nextTaskRewards eventTasksDone nextEpisodeSoon makeoverRewardSoFar eventExtensionRejectText chapterNextText
  tapToContinue grandReward pictureComplete rewardWindowRewardsLabel galleryPointsTitle earnGalleryPoints
  swimDayWindowStage1 swimDayWindowStage2 swimDayWindowStage3 swimDayWindowStage4 swimDayWindowStage5
  swimDayWindowStage6 swimDayWindowStage7 swimDayWindowStage8 swimDayWindowStage9 swimDayWindowStage10
  swimDayWindowStage11 swimDayWindowVictory swimDayWindowLoss
  supportCompensationTitle supportCompensationText supportRewardTitle supportRewardText supportRebalanceTitle
  supportRebalanceText authCompensationWindowHeader authCompensationWindowText welcomeBackText yourRewards
  journalChapterLocked journalChapters journalComingSoon journalLocked journalRoomLocked enterRoom openRoom
  newRoomAvailableText unlockRoomItemText noFilmNow
  dailyTaskCreate dailyTaskMerge dailyTaskComplete dailyTaskSpend dailyTaskEarn dailyTasksPrizeText
   roomPhoto.message toyShopLocked toyInUse selectItemText
  boardGameStart rollDice hintDoubleChance cashDashWindowHeader eventmoneydashemeraldticket1Name hmHBGiftTitle hmHBGiftContent

  acceptTerms acceptPolicy termsReadAll termsAcceptAll noConnection accountConnectText accountConnectRewardText
  accountLinkEmpty askEnergy sendEnergy take invite inviteFriends friendsEmpty friendsEnergyLeft
  friendNamePlaceholder forEachFriend inviteFriendsSubLabelRewarded inviteFriendsSubLabelNotRewarded
  inviteWindowSubHeaderRewarded inviteWindowSubHeaderNotRewarded sendButtonLimitMessage
  requestButtonLimitMessage sendEnergy.listMessage requestEnergy.listMessage sendInviteReward.listMessage
  groupSubscriptionText compensationMessageTitle compensationMessageText rewardMessageTitle rewardMessageText
  rebalanceMessageTitle rebalanceMessageText rewardWindowRewardsLabel authCompensationWindowHeader
  authCompensationWindowText studioNameQuestion studioNameError ratingWindowQuestion ratingWindowProblem
  ratingWindowHelp later send resetProgressWarning deleteGame resetProgressDone
`;

/** What fills "{0}", "{1}" and so on. A text may leave out what ends in "?". */
const filled: Record<string, string> = {
  confirmDeletion: 'code',
  friendsWindowUnlockMessage: 'level',
  raw: 'text',
  adBreakText: 'seconds',
  browserPurchaseTitle: 'price',
  level: 'level',
  Chapter: 'number',
  numberedEpisode: 'number',
  resourceAmount: 'amount',
  eventWindowLevelLockedText: 'level',
  mergeItemEventGoal: 'level',
  mergeItemEventBest: 'level',
  swimDayPointsMissing: 'number',
  maxCounter: 'level?',
  percentAmount: 'percent',
  progressValue: 'from to',
  timerDays: 'days hours',
  timerHours: 'hours minutes seconds?',
  timerMinutes: 'minutes seconds',
  timerMinutesFull: 'minutes seconds',
  timerSeconds: 'seconds',
  timerSecondsFull: 'seconds',
  sellFor: 'price',
  itemsInsideCount: 'count',
  cardsInside: 'count',
  inventorySlotPrice: 'price',
  journalCompleteEpisode: 'room',
  version: 'number',
  'lockByFuel-progress': 'lineBreak percent',
  'merge-info-resource-item': 'resource amount',
  'merge-info-resource-item-max': 'resource amount',
  'merge-info-booster-scissors': 'level',
  'merge-info-booster-mirror': 'level',
  'merge-info-booster-alarm': 'minutes',
  'merge-info-fuel-xmas2024-coal-max': 'amount',
};

const notifications = [10, 20, 21, 22, 30, 31, 40, 41, 50, 51, 61, 70, 71].flatMap((id) =>
  ['ticker', 'title', 'text'].map((part) => `${id}-local-notification-${part}`),
);

/** The rooms that the journal tells about. */
const ranked = Object.values(config.meta.roomsConfig).filter(({ rank }) => rank);

const taskTitles = Object.values(roomTaskLists).flatMap(({ tasks, openNewRoomTask }) =>
  [...Object.values(tasks), openNewRoomTask].flatMap((task) => task?.name ?? []),
);

/** Every key that the game's tables ask for, with the names of its parameters. */
export const askedTexts: ReadonlyMap<string, readonly string[]> = new Map([
  ...[
    ...plain.trim().split(/\s+/),
    ...notifications,
    ...Object.keys(mergeItemsEnum),
    ...Object.keys(mergeItemsLines).map((line) => `${line}-line`),
    ...Object.keys(resourcesEnum).flatMap((resource) => [resource, `${resource}Plural`]),
    ...Object.keys(rooms).map((room) => `${room}Full`),
    ...ranked.map(({ configId }) => `${config.meta.rooms[configId]}TasksDescription`),
    ...taskTitles,
    ...Object.keys(dialogCharacters),
    ...Object.values(scripts).flatMap((script) => textsOf(script).map(([key]) => key)),
    ...windowTexts(),
  ].map((key): [string, string[]] => [key, []]),
  ...Object.entries(filled).map(([key, names]): [string, string[]] => [key, names.split(' ')]),
]);
