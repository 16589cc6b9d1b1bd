import type { ActionManager } from '@quorvane/playrig';
import type { Node } from '@quorvane/stage';
import { director, reportError } from '@quorvane/stage';
import { service } from '#scripts/common/services';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { EventNames } from '#scripts/configs/event-games/EventNames';
import type { RewardRecord } from '#scripts/configs/general/rewardRecord';
import type { resourceMetaComponent } from '#scripts/legacy/components/room-scene/widgets/resourceMetaComponent';
import type { MetaHelper } from '#scripts/legacy/components/services/metaHelper';
import type { EventGameManager } from '../../modules/events/EventGameManager';
import type { GivenReward } from '../rewards/AddRewardToStorageAction';
import { payAndMark } from '../rewards/payAndMark';
import type { DailyTask, DailyTasksEvent } from './DailyTask';

type Events = Pick<EventGameManager, 'getEventByName'>;

const ICON_SCALE = 1.4;
/** Between the middles of two icons. */
const DISTANCE = 170;
/** Seconds until the first reward flies, and between two of them. */
const [LOOK, PAUSE] = [1, 0.2];

/** Returns the rewards for completing all tasks of a day. */
export function rewardOfDay({ config }: DailyTasksEvent, events: Events): readonly RewardRecord[] {
  const { defaultCompletionReward = [], championshipCompletionReward = [] } = config;
  const championship = events.getEventByName(EventNames.CHAMPIONSHIP);
  return championship?.isActive ? championshipCompletionReward : defaultCompletionReward;
}

/** Adds the rewards' icons to `holder`, ready to fly. A reward whose icon can't be loaded goes without. */
export async function withIcons(
  rewards: readonly RewardRecord[],
  holder: Node,
  metaHelper: Pick<MetaHelper, 'getResourceAsync'>,
): Promise<GivenReward[]> {
  const icons = await Promise.all(
    rewards.map(({ type, mergeItemId }) => metaHelper.getResourceAsync(type, { mergeItemId })),
  );
  return rewards.map((record, index) => {
    const icon = icons[index] as resourceMetaComponent | false;
    if (!icon || !holder.isValid) return { ...record, isPrioritized: true };
    icon.node.scale = ICON_SCALE;
    icon.node.active = true;
    icon.setRewardConfig(record);
    holder.addChild(icon.node);
    return { ...record, animatedNode: icon.node, isPrioritized: true };
  });
}

/** Pays the rewards that the player has earned and not claimed, before new tasks replace the old ones. */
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
  const rewardSource = eventGame.eventName;
  // The room's buttons are visible, and should stay so.
  await payAndMark(actions, { reward, rewardSource, hideInterface: false }, (isPaid) => {
    for (const task of unpaid) task.isRewarded = isPaid;
    // `false`, as `syncData` saves it together with the other marks.
    if (isWholeDay) eventGame.setParam('isRewardsReceived', isPaid, false);
    eventGame.syncData();
  });
  showPayment(actions, reward).catch(reportError);
}

/** Shows the rewards in the middle of the screen, and then where they go. */
async function showPayment(
  actions: Pick<ActionManager, 'run'>,
  rewards: readonly RewardRecord[],
): Promise<void> {
  const canvas = director.scene?.canvas;
  if (!canvas) return;
  const shown = await withIcons(rewards, canvas, service('metaHelper'));
  const reward = shown.map((item, index) => {
    if (item.animatedNode) item.animatedNode.x = (index - (shown.length - 1) / 2) * DISTANCE;
    return { ...item, delay: LOOK + index * PAUSE };
  });
  await actions.run(ACTIONS.GIVE_REWARD, { reward, onlyAnimation: true, hideInterface: false });
}
