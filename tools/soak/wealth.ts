import { config } from '#scripts/configs/config';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { DEVICE_RECORDS_KEY } from '#scripts/data-storage/deviceRecords';
import type { SavedData } from '#scripts/legacy/components/saved-data/SavedData';
import type { WorldState } from './World';

/** How many of each thing somebody has. */
export type Wealth = ReadonlyMap<string, number>;

/** Resources that come back by themselves. */
const REFILLING: readonly string[] = [resourcesEnum.energy, resourcesEnum.eventEnergy].map(String);

/** Keeps parsed records, as each is used many times and parsing takes long. */
const parsedRecords = new WeakMap<WorldState['phone'], SavedData>();

export function recordOn({ phone }: WorldState): Readonly<SavedData> {
  let record = parsedRecords.get(phone);
  if (!record) {
    const records = JSON.parse(phone.get(DEVICE_RECORDS_KEY) ?? '{}');
    record = (records[`user-${config.currentAppPlatform}`] ?? {}) as SavedData;
    parsedRecords.set(phone, record);
  }
  return record;
}

/** All that must be there exactly once, whatever happens to the game. */
export function wealthOf({ resources = {}, rooms = {}, mergeGames = {} }: SavedData): Wealth {
  const wealth = new Map<string, number>();
  const count = (thing: string, amount = 1): unknown =>
    amount && wealth.set(thing, (wealth.get(thing) ?? 0) + amount);
  for (const [id, amount] of Object.entries(resources))
    if (!REFILLING.includes(id)) count(`resource ${id}`, amount);
  for (const [key, { items }] of Object.entries(mergeGames)) {
    for (const { id } of Object.values(items)) count(`${key} item ${id}`);
  }
  for (const { configId: room, tasks = {}, items = {}, unlockedItems = {} } of Object.values(rooms)) {
    for (const id of Object.keys(unlockedItems)) count(`room ${room} unlocked ${id}`);
    for (const [id, { completed }] of Object.entries(tasks)) if (completed) count(`room ${room} task ${id}`);
    for (const { configId, applied, inStorage } of Object.values(items)) {
      if (applied || inStorage) count(`room ${room} furniture ${configId}`);
    }
  }
  return wealth;
}

/** Returns everything by which the game remembers what it has paid and done. */
export function marksIn({ params, rooms, events, tasks }: SavedData): string {
  // These two also change when nothing has happened. `Player.act` sets the first one.
  const { touches: _, analyticsEventCount: __, ...marks } = params ?? {};
  return JSON.stringify([marks, rooms, events, tasks]);
}

/** Describes the differences between the two. */
export function difference(before: Wealth, after: Wealth): string[] {
  const things = new Set([...before.keys(), ...after.keys()]);
  return [...things]
    .map((thing) => ({ thing, more: (after.get(thing) ?? 0) - (before.get(thing) ?? 0) }))
    .filter(({ more }) => more !== 0)
    .map(({ thing, more }) => `${thing} ${more > 0 ? '+' : ''}${more}`);
}
