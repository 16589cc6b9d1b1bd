/** Events between the rows, their window and the action. */
export const dailyTaskEvents = {
  GET_REWARD_CLICK: Symbol('DailyTasksWindowLayoutComponent.EVENT_GET_REWARD_CLICK'),
  GET_REWARD_CLICK_FINISHED: Symbol('DailyTasksWindowLayoutComponent.EVENT_GET_REWARD_CLICK_FINISHED'),
  GET_FINAL_REWARD_CLICK: Symbol('DailyTasksWindowLayoutComponent.EVENT_GET_FINAL_REWARD_CLICK'),
} as const;
