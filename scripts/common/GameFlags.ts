/**
 * What the game is busy with, as flags on the stage's `globals`. Most of them make scenes put off their
 * checks, and some keep windows from opening.
 * `busy` sets them, except for the first two, which last from one scene into the next.
 */
export const GameFlags = {
  /** Only set by `faderScript`, for scene changes without the scene manager. */
  LOADING_SCENE: '_loadingScene',
  SCENE_IS_LOADING: 'sceneIsLoading',
  WINDOW_IS_OPEN: 'windowIsOpen',
  /** Set for a moment after a window has closed: a tap may still have been meant for it. */
  WINDOW_HAS_JUST_GONE: 'windowHasJustGone',
  DIALOG_IS_ACTIVE: 'isDialogManagerActive',
  /** A tap anywhere leads to the next line. */
  DIALOG_TAKES_TAPS: 'dialogTakesTaps',
  /** The room's story is playing a step. */
  CHECKING_TUTORIAL: 'checkingTutorial',
  /** The room is checking what is due. */
  UPDATING_ROOM_STATE: 'updatingRoomState',
  /** The same for merge boards and the scenes of events. */
  UPDATING_MERGE_STATE: 'updatingMergeState',
  AWAIT_RECEIVED_TASKS_AWARD: 'awaitReceivedTasksAward',
  AWAIT_RECEIVED_ROOM_REWARD: 'awaitReceivedRoomReward',
  AWAIT_RECEIVED_LEVEL_UP_REWARD: 'awaitReceivedLevelUpReward',
  STARS_FLYING_TO_TASKS_BUTTON: 'starsFlyingToTasksButton',
  REWARDS_FLYING: 'rewardsFlying',
  /** Rewards of a room task are flying. The room's checks go on meanwhile. */
  TASK_REWARDS_FLYING: 'taskRewardsFlying',
  PLACING_ITEM: 'placingItem',
  TASK_IN_EXECUTION: 'taskInExecution',
  CONTROL_PANEL_SHOWING: 'controlPanelShowing',
  MINI_SHOP_SHOWING: 'miniShopShowing',
  /** Animations are playing on the merge board. */
  MERGE_GAME_ACTIONS_ACTIVE: 'mergeGameActionSystemActive',
  /** A booster is being dragged, and what it can't act on is dimmed. */
  BOOSTER_HINT_SHOWS: 'boosterHintShows',
} as const;

export type GameFlag = (typeof GameFlags)[keyof typeof GameFlags];
