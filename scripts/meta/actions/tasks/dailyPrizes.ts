import type { ActionManager } from '@quorvane/playrig';
import type { RewardRecord } from '#scripts/configs/general/rewardRecord';
import { EventNames } from '../../../configs/event-games/EventNames';
import type { EventGameManager } from '../../modules/events/EventGameManager';
import { payAndMark } from '../rewards/payAndMark';
import type { DailyTask, DailyTasksEvent } from './DailyTask';

type Events = Pick<EventGameManager, 'getEventByName'>;

/** For all tasks of a day. */
export function rewardOfDay({ config }: DailyTasksEvent, events: Events): readonly RewardRecord[] {
  const { defaultCompletionReward = [], championshipCompletionReward = [] } = config;
  const championship = events.getEventByName(EventNames.CHAMPIONSHIP);
  return championship?.isActive ? championshipCompletionReward : defaultCompletionReward;
}

/** Pays what the player has done and not claimed, before the tasks of a new day take its place. */
export async function payLastDay(
  actions: Pick<ActionManager, 'run'>,
  eventGame: DailyTasksEvent,
  events: Events,
): Promise<void> {
  const tasks = eventGame.getParam<DailyTask[]>('tasks') ?? [];
  if (tasks.length === 0 || eventGame.getParam('isRewardsReceived')) return;
  const unpaid = tasks.filter(({ isComplete, isRewarded }) => isComplete && !isRewarded);
  const isWholeDay = tasks.every(({ isComplete }) => isComplete);
  const reward = [
    ...unpaid.flatMap((task) => task.reward ?? []),
    ...(isWholeDay ? rewardOfDay(eventGame, events) : []),
  ];
  if (reward.length === 0) return;
  await payAndMark(actions, { reward, rewardSource: eventGame.eventName }, (isPaid) => {
    for (const task of unpaid) task.isRewarded = isPaid;
    if (isWholeDay) eventGame.setParam('isRewardsReceived', isPaid, false);
    eventGame.syncData();
  });
}
