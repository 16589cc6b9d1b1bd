import type { TextKey } from '#assets/locales/TextKey';
import { type ResourceName, resourcesEnum } from '../general/resourcesEnum';
import { pay, payItem, type RewardRecord } from '../general/rewardRecord';
import { itemGroups } from '../meta/itemGroups';
import type { MetaTask, OpenNewRoomTask } from '../meta/roomRecord';

type Icon = 'cleaning' | 'interaction' | 'decor' | 'garden' | 'talk' | 'transition';

interface Row {
  /** Tasks of one group are offered together; the next group opens when all of them are done. */
  group: number;
  icon: Icon;
}

/** For tasks in the room of a timed event. */
interface AtLevel {
  /** The event level from which the task can be done. It isn't spent. */
  price: number;
  /** The resource that counts the event's levels. */
  eventLevel: ResourceName;
}

interface FurnishRow extends Row, Partial<AtLevel> {
  /** The kind of furniture to choose from. `group1` and so on mean something else in each room. */
  kind: keyof typeof itemGroups;
  /** Where the item is put when two tasks ask for the same group: a name from the room's `content.ts`. */
  spawnPoint?: string;
}

interface WorkRow extends Row {
  /** What the task costs. With `eventLevel`, the event level from which it can be done, which isn't spent. */
  price: number;
  /** What it is paid with: money if left out. */
  resource?: ResourceName;
  /** For tasks in the room of a timed event: the resource that counts the event's levels. */
  eventLevel?: ResourceName;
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

export const xp = (amount: number): RewardRecord => pay('experiencePoint', amount);
/** An item for the merge board as a reward. */
export const gift = payItem;

const atLevel = (price: number, eventLevel: ResourceName) =>
  ({ price, resource: resourcesEnum[eventLevel], notSpending: true }) as const;

/** A task to place furniture, which has its own price if `row` has none. `name` is the title's text key. */
export function furnish(name: TextKey, row: FurnishRow, ...rewards: RewardRecord[]): MetaTask {
  const { group, icon, kind, price, eventLevel, spawnPoint } = row;
  return {
    name,
    amount: 1,
    tasksGroupId: group,
    icon: `${icon}_icon`,
    itemsGroups: [itemGroups[kind]],
    rewards,
    ...(price !== undefined && eventLevel !== undefined && atLevel(price, eventLevel)),
    ...(spawnPoint !== undefined && { spawnPoint }),
  };
}

/** A task that runs a scene: cleaning, building, a talk. `name` is the text key of its title. */
export function work(name: TextKey, row: WorkRow, ...rewards: RewardRecord[]): MetaTask {
  const { group, icon, price, eventLevel, resource = 'money', actionName, cheers = false } = row;
  return {
    name,
    amount: 1,
    tasksGroupId: group,
    icon: `${icon}_icon`,
    itemsGroups: [],
    rewards,
    ...(actionName === undefined ? { actionId: row.actionId ?? 'checkTaskCompletion' } : { actionName }),
    ...(eventLevel === undefined ? { price, resource: resourcesEnum[resource] } : atLevel(price, eventLevel)),
    isAnimateApproval: cheers,
  };
}

/** The closing task, which opens the next room. `icon` is the character whose portrait it shows. */
export const nextRoom = ({ icon }: { icon: string }): OpenNewRoomTask => ({
  name: 'openNewRoomTask',
  icon: `character${icon}`,
  price: 0,
  actionId: 'openNewRoom',
});
