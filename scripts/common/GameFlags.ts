/**
 * What the game is busy with, as flags on the stage's `globals`. Most of them make scenes put off their
 * checks, and some keep windows from opening.
 * `busy` sets them, except for the first two, which last from one scene into the next.
 */
export const GameFlags = {
  /** Only set by `faderScript`, for scene changes without the scene manager. */
  LOADING_SCENE: '_loadingScene',
  /** The scene is changing. With the scene manager, this lasts until the curtain has opened. */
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
  /** A merge board or an event's scene is checking what is due. */
  UPDATING_MERGE_STATE: 'updatingMergeState',
  /** The player is getting the prize for half of the room's tasks, or for all. */
  AWAIT_RECEIVED_TASKS_AWARD: 'awaitReceivedTasksAward',
  /** After that prize, the people in the room are thanking the player. */
  AWAIT_RECEIVED_ROOM_REWARD: 'awaitReceivedRoomReward',
  /** The player is getting the reward for a new level. */
  AWAIT_RECEIVED_LEVEL_UP_REWARD: 'awaitReceivedLevelUpReward',
  STARS_FLYING_TO_TASKS_BUTTON: 'starsFlyingToTasksButton',
  REWARDS_FLYING: 'rewardsFlying',
  /** Rewards of a room task are flying. The room's checks go on meanwhile. */
  TASK_REWARDS_FLYING: 'taskRewardsFlying',
  /** Furniture is being put into the room. */
  PLACING_ITEM: 'placingItem',
  /** The scene of a room task is playing. */
  TASK_IN_EXECUTION: 'taskInExecution',
  /** The panel with the buttons for a piece of furniture is opening. `controlPanelOpen` lasts until it closes. */
  CONTROL_PANEL_SHOWING: 'controlPanelShowing',
  /** The player is choosing a variant of a piece of furniture. */
  MINI_SHOP_SHOWING: 'miniShopShowing',
  /** Animations are playing on the merge board. */
  MERGE_GAME_ACTIONS_ACTIVE: 'mergeGameActionSystemActive',
  /** A booster is being dragged, and what it can't act on is dimmed. */
  BOOSTER_HINT_SHOWS: 'boosterHintShows',
  /** The player is watching an ad for a reward, or waiting for it to begin. */
  WATCHING_AD: 'watchingAd',
} as const;

export type GameFlag = (typeof GameFlags)[keyof typeof GameFlags];

/** While one of these is set, taps on the room and on the interface around it don't count. */
export const TAP_BLOCKERS: readonly string[] = [
  GameFlags.UPDATING_ROOM_STATE,
  // Nothing sets this one yet.
  'awaitReceivedEventReward',
  GameFlags.AWAIT_RECEIVED_TASKS_AWARD,
  GameFlags.STARS_FLYING_TO_TASKS_BUTTON,
  GameFlags.PLACING_ITEM,
  GameFlags.AWAIT_RECEIVED_LEVEL_UP_REWARD,
  GameFlags.WINDOW_IS_OPEN,
];
