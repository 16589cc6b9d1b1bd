import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import type { MetaTask, RoomRecord } from '#scripts/configs/meta/roomRecord';
import { itemsOf } from '#scripts/meta/modules/meta-tasks/TaskList';

export interface TaskPrice {
  resource: number;
  /** None when the room has nothing to sell for the task. */
  amount?: number;
  /** Otherwise it is enough to have it. */
  isTaken: boolean;
}

/** A task without a price of its own costs as much as the cheapest thing that does it. */
export function priceOfTask(task: MetaTask, room: RoomRecord): TaskPrice {
  const { resource = resourcesEnum.money, price, notSpending } = task;
  if (price !== undefined) return { resource, amount: price, isTaken: !notSpending };
  const [cheapest] = itemsOf(room, task).sort((a, b) => a.cost - b.cost);
  return { resource, amount: cheapest?.cost, isTaken: !cheapest?.notSpending };
}

const makeoverLevels: readonly number[] = [
  resourcesEnum.makeover1Level,
  resourcesEnum.makeover2Level,
  resourcesEnum.makeover3Level,
  resourcesEnum.makeoverRudur1Level,
  resourcesEnum.makeoverRudur2Level,
  resourcesEnum.makeoverRudur3Level,
];

const eventLevels: readonly number[] = [
  ...makeoverLevels,
  resourcesEnum.halloweenLevel,
  resourcesEnum.officePartyLevel,
  resourcesEnum.officePartyNewLevel,
  resourcesEnum.gardenPartyLevel,
  resourcesEnum.xmasLevel,
];

export const isMakeoverLevel = (resource: number): boolean => makeoverLevels.includes(resource);

/** Levels can't be bought: who lacks them has to play on. */
export const isEventLevel = (resource: number): boolean => eventLevels.includes(resource);
