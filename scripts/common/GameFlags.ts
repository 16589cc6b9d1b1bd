/**
 * Flags on the stage's `globals`. While one is set, scenes put off their checks and windows refuse to open.
 * They are set by `busy`, but for the first two, which stand from one scene into the next.
 */
export const GameFlags = {
  LOADING_SCENE: '_loadingScene',
  SCENE_IS_LOADING: 'sceneIsLoading',
  WINDOW_IS_OPEN: 'windowIsOpen',
  /** For a moment: the finger may still have been on its way to the window. */
  WINDOW_HAS_JUST_GONE: 'windowHasJustGone',
  DIALOG_IS_ACTIVE: 'isDialogManagerActive',
  /** A tap anywhere leads to the next line. */
  DIALOG_TAKES_TAPS: 'dialogTakesTaps',
  CHECKING_TUTORIAL: 'checkingTutorial',
  UPDATING_ROOM_STATE: 'updatingRoomState',
  UPDATING_MERGE_STATE: 'updatingMergeState',
  AWAIT_RECEIVED_TASKS_AWARD: 'awaitReceivedTasksAward',
  AWAIT_RECEIVED_ROOM_REWARD: 'awaitReceivedRoomReward',
  AWAIT_RECEIVED_LEVEL_UP_REWARD: 'awaitReceivedLevelUpReward',
  STARS_FLYING_TO_TASKS_BUTTON: 'starsFlyingToTasksButton',
  REWARDS_FLYING: 'rewardsFlying',
  /** Of a room task. The checks of the room go on meanwhile. */
  TASK_REWARDS_FLYING: 'taskRewardsFlying',
  PLACING_ITEM: 'placingItem',
  TASK_IN_EXECUTION: 'taskInExecution',
  CONTROL_PANEL_SHOWING: 'controlPanelShowing',
  MINI_SHOP_SHOWING: 'miniShopShowing',
  MERGE_GAME_ACTIONS_ACTIVE: 'mergeGameActionSystemActive',
  BOOSTER_HINT_SHOWS: 'boosterHintShows',
} as const;

export type GameFlag = (typeof GameFlags)[keyof typeof GameFlags];
