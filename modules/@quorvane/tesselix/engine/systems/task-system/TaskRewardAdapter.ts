import type { TaskReward } from './Task';

/** Pays one kind of reward. */
export class TaskRewardAdapter {
  applyReward(_reward: TaskReward): void {}
}
