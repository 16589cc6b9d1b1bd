import type { TextKey } from '#assets/locales/TextKey';
import { type ResourceName, resourcesEnum } from '../general/resourcesEnum';
import { pay, payItem, type RewardRecord } from '../general/rewardRecord';
import { itemGroups } from '../meta/itemGroups';
import type { MetaTask, OpenNewRoomTask, RoomTasks } from '../meta/roomRecord';

type Icon = 'cleaning' | 'interaction' | 'decor' | 'garden' | 'talk' | 'transition';

interface FurnishRow {
  icon: Icon;
  /** The kind of furniture to choose from. `group1` and so on mean something else in each room. */
  kind: keyof typeof itemGroups;
  /** Where the item is put when two tasks ask for the same group: a name from the room's `content.ts`. */
  spawnPoint?: string;
}

interface WorkRow {
  icon: Icon;
  /**
   * The event "actionTasks:" + `actionId` makes the room play the task's scene. If left out, the task only
   * shows or hides the parts of the room that have its number. Talks then follow in the room's story.
   */
  actionId?: string;
  /** Plays the scene with this name in `storyScenes`, instead of an `actionId`. */
  actionName?: string;
  /** The characters cheer when the room has changed. No effect if `actionId` plays a scene of its own. */
  cheers?: true;
}

interface InGroup {
  /** Tasks of one group are offered together; the next group opens when all of them are done. */
  group: number;
}

interface Paid extends InGroup {
  price: number;
  /** What it is paid with: money if left out. */
  resource?: ResourceName;
}

/** A task without a group and a price, which `eventTasks` adds. */
type EventTask = Omit<MetaTask, 'tasksGroupId'>;

export const xp = (amount: number): RewardRecord => pay('experiencePoint', amount);
/** An item for the merge board as a reward. */
export const gift = payItem;

/** A task to place furniture, which has its own price. `name` is the title's text key. */
export function furnish(name: TextKey, row: FurnishRow & InGroup, ...rewards: RewardRecord[]): MetaTask;
export function furnish(name: TextKey, row: FurnishRow, ...rewards: RewardRecord[]): EventTask;
export function furnish(
  name: TextKey,
  row: FurnishRow & Partial<InGroup>,
  ...rewards: RewardRecord[]
): EventTask {
  const { group, icon, kind, spawnPoint } = row;
  return {
    name,
    amount: 1,
    ...(group !== undefined && { tasksGroupId: group }),
    icon: `${icon}_icon`,
    itemsGroups: [itemGroups[kind]],
    rewards,
    ...(spawnPoint !== undefined && { spawnPoint }),
  };
}

/** A task that runs a scene: cleaning, building, a talk. `name` is the text key of its title. */
export function work(name: TextKey, row: WorkRow & Paid, ...rewards: RewardRecord[]): MetaTask;
export function work(name: TextKey, row: WorkRow, ...rewards: RewardRecord[]): EventTask;
export function work(name: TextKey, row: WorkRow & Partial<Paid>, ...rewards: RewardRecord[]): EventTask {
  const { group, icon, price, resource = 'money', actionName, cheers = false } = row;
  return {
    name,
    amount: 1,
    ...(group !== undefined && { tasksGroupId: group, price, resource: resourcesEnum[resource] }),
    icon: `${icon}_icon`,
    itemsGroups: [],
    rewards,
    ...(actionName === undefined ? { actionId: row.actionId ?? 'checkTaskCompletion' } : { actionName }),
    isAnimateApproval: cheers,
  };
}

/**
 * The tasks of a timed event's room. The first can be done from level 2 of the event on, and each further one
 * a level later. The levels, which `eventLevel` counts, aren't spent.
 */
export function eventTasks(eventLevel: ResourceName, tasks: Readonly<Record<number, EventTask>>): RoomTasks {
  const resource = resourcesEnum[eventLevel];
  const numbered = Object.entries(tasks).map(([key, task]): [number, MetaTask] => {
    const number = Number(key);
    return [number, { ...task, tasksGroupId: number, price: number + 1, resource, notSpending: true }];
  });
  return { tasks: Object.fromEntries(numbered), openNewRoomTask: null };
}

/** The closing task, which opens the next room. `icon` is the character whose portrait it shows. */
export const nextRoom = ({ icon }: { icon: string }): OpenNewRoomTask => ({
  name: 'openNewRoomTask',
  icon: `character${icon}`,
  price: 0,
  actionId: 'openNewRoom',
});
