/** Events between the rows, their window and the action. */
export const dailyTaskEvents = {
  /** The player has tapped the reward of a finished task. { taskIndex, reward, extraReward } */
  GET_REWARD_CLICK: Symbol('DailyTasksWindowLayoutComponent.EVENT_GET_REWARD_CLICK'),
  /** The action has handled that tap, even if it has failed. The next tap counts again. */
  GET_REWARD_CLICK_FINISHED: Symbol('DailyTasksWindowLayoutComponent.EVENT_GET_REWARD_CLICK_FINISHED'),
  /** The player has tapped the reward for finishing all tasks. { rewardHolder, extraReward } */
  GET_FINAL_REWARD_CLICK: Symbol('DailyTasksWindowLayoutComponent.EVENT_GET_FINAL_REWARD_CLICK'),
} as const;
