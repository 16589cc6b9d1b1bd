import { itemGroups } from '../itemGroups';
import type { MetaTask } from '../roomRecord';
import { decorations } from './decorations';
import { furnishings } from './furnishings';
import type { Kind, Things } from './kinds';
import { outdoors } from './outdoors';
import { sharedGroups } from './sharedGroups';
import { surfaces } from './surfaces';

interface Thing {
  kind: Kind;
  /** In PascalCase, as in the item's name. */
  thing: string;
}

function byKey(...tables: Things[]): Map<string, Thing> {
  const found = new Map<string, Thing>();
  for (const table of tables)
    for (const [kind, things] of Object.entries(table))
      for (const [thing, keys] of Object.entries(things))
        for (const key of keys) found.set(key, { kind: kind as Kind, thing });
  return found;
}

const taskThings = byKey(surfaces, furnishings, decorations, outdoors);
const groupThings = byKey(sharedGroups);
const groupNames = new Map<number, string>(Object.entries(itemGroups).map(([name, id]) => [id, name]));

/** True for groups such as `sofa`; false for `group1` and so on, which mean something else in each room. */
export const isSharedGroup = (group: number): boolean => groupThings.has(groupNames.get(group) ?? '');

/** Returns what a task furnishes: found by its group if that is shared, or else by the task's name. */
export function thingOf(task: MetaTask): Thing {
  const thing = groupThings.get(groupNames.get(task.itemsGroups[0]) ?? '') ?? taskThings.get(task.name);
  if (!thing) throw new Error(`No furniture is defined for the task "${task.name}"`);
  return thing;
}
