/**
 * Ids of actions that only windows, other actions, timed events and scripted scenes run. Nothing runs
 * `SHOW_TECH_ISSUES` yet.
 */
export const windowFollowUps = {
  TOGGLE_MUSIC: 'window:toggleMusic',
  MOVE_NODE_TO_TOP: 'window:moveNodeToTop',
  KEEP_USER_DATA: 'window:keepUserData',
  GET_ITEM_FROM_INVENTORY: 'window:getItemFromInventory',
  MARK_ITEM_AWARDED: 'window:markItemAwarded',
  BOARD_INPUT: 'window:boardInput',
  SHOW_TECH_ISSUES: 'window:showTechIssues',
  SHOW_WEB_VIEW: 'window:showWebView',
  PLAY_MERGE: 'window:playMerge',
  SHOW_NO_SNOWFLAKES: 'window:showNoSnowflakes',
  SHOW_NEW_ROOM_AVAILABLE: 'window:showNewRoomAvailable',
  SHOW_DAILY_TASKS: 'window:showDailyTasks',
  COMPLETE_DAILY_TASKS: 'window:completeDailyTasks',
  TOGGLE_ROOM_CHARACTERS: 'window:toggleRoomCharacters',
  TAKE_PHOTO: 'window:takePhoto',
  SHOW_PHOTO_SHARE: 'window:showPhotoShare',
  SHARE_PHOTO: 'window:sharePhoto',
  GIVE_PHOTO_REWARD: 'window:payForPhoto',
  PRECISE_THROW_END_REWARDS: 'window:preciseThrowEndRewards',
} as const;

declare module '@quorvane/playrig' {
  interface ActionIds {
    windowFollowUps: (typeof windowFollowUps)[keyof typeof windowFollowUps];
  }
}
