import { config } from '#scripts/configs/config';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import type { MetaTask, RoomRecord } from '#scripts/configs/meta/roomRecord';
import type { RoomState } from './SavedData';

interface OrderReward {
  type?: string;
  resource?: number;
  amount?: number;
}

/** Group number and its orders. */
export type OrderGroups = Iterable<
  readonly [group: number | string, orders: readonly { reward: readonly OrderReward[] }[]]
>;

const { money } = resourcesEnum;

const sum = (amounts: readonly number[]): number => amounts.reduce((total, amount) => total + amount, 0);

const roomRecord = (id: number): RoomRecord | undefined => config.meta.roomsConfig[id];
const roomRecords = (): RoomRecord[] => Object.values(config.meta.roomsConfig);

/**
 * Nobody knows which piece the player will choose. The first piece of each group stands for the group, and
 * the first of them with a price counts.
 */
function furniturePrice(room: RoomRecord, task: MetaTask, onlyMoney: boolean): number {
  const items = Object.values(room.itemsConfig ?? {}).filter(
    ({ resource }) => !onlyMoney || resource === money,
  );
  const costs = task.itemsGroups.map((group) => items.find((item) => item.group === group)?.cost ?? 0);
  return costs.find((cost) => cost !== 0) ?? 0;
}

function moneyPrice(room: RoomRecord, task: MetaTask): number {
  return task.price && task.resource === money ? task.price : furniturePrice(room, task, true);
}

/** The player's money and rooms. */
interface Progress {
  getResource(id: number): number;
  getRoomByConfigId(id: number): RoomState | false;
}

/** Returns what the room's remaining tasks and the way to the next room cost, counting only money. */
export function getMoneyToCompleteRoomRemainingTasks(player: Progress, roomConfigId: number): number {
  const room = roomRecord(roomConfigId);
  if (!room?.available) return 0;
  const state = player.getRoomByConfigId(roomConfigId) || undefined;
  const remaining = state?.tasksComplete
    ? []
    : Object.entries(room.tasks).filter(([id]) => !state?.tasks?.[Number(id)]?.completed);
  const opening = state?.openNewRoomTaskCompleted ? 0 : (room.openNewRoom?.price ?? 0);
  return sum(remaining.map(([, task]) => moneyPrice(room, task))) + opening;
}

/** Returns how much money the player lacks for the room's remaining tasks and the way to the next room. */
export function getNeededMoneyToCompleteRoomTasks(player: Progress, roomConfigId: number): number {
  const total = getMoneyToCompleteRoomRemainingTasks(player, roomConfigId);
  return Math.max(0, total - player.getResource(money));
}

/** Returns how much money the player lacks to do all tasks and still have what a new player begins with. */
export function getNeededMoneyToCompleteTasks(player: Progress, withEventRooms: boolean): number {
  const rooms = roomRecords().filter(({ eventRoom }) => withEventRooms || !eventRoom);
  const total = sum(rooms.map(({ configId }) => getMoneyToCompleteRoomRemainingTasks(player, configId)));
  const initial = config.general.initialResources[money] ?? 0;
  return Math.max(0, total - player.getResource(money) + initial);
}

/**
 * Returns the room's full price in all resources, as if nothing was done yet. Rooms of events and rooms that
 * aren't available count as 0.
 */
export function getMoneyToCompleteRoomTasks(roomConfigId: number): number {
  const room = roomRecord(roomConfigId);
  if (!room?.available || room.eventRoom) return 0;
  const prices = Object.values(room.tasks).map((task) => task.price || furniturePrice(room, task, false));
  return sum(prices) + (room.openNewRoom?.price ?? 0);
}

/** Returns the full price of all available rooms except those of events, as if nothing was done yet. */
export function getNeededMoneyToCompleteAllTasks(): number {
  return sum(roomRecords().map(({ configId }) => getMoneyToCompleteRoomTasks(configId)));
}

/** Returns how much money the orders of all groups pay. */
export function getMoneyRewardForAllMergeTask(groups: OrderGroups): number {
  let total = 0;
  for (const { amount } of moneyRewards(groups)) total += amount;
  return total;
}

/** Returns the first group with which the rewards add up to the amount, or false. */
export function getMergeTaskGroupByNeedMoney(groups: OrderGroups, neededMoney: number): number | false {
  let total = 0;
  for (const { group, amount } of moneyRewards(groups)) {
    total += amount;
    // If nothing is needed, this is the first group that pays any money.
    if (total && total >= neededMoney) return group;
  }
  return false;
}

function* moneyRewards(groups: OrderGroups): Generator<{ group: number; amount: number }> {
  for (const [group, orders] of groups) {
    for (const { type, resource, amount = 0 } of orders.flatMap(({ reward }) => reward)) {
      if (type === 'resource' && resource === money) yield { group: Number(group), amount };
    }
  }
}
