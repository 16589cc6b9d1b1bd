import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';

type Params = Pick<UserStorage, 'getParam' | 'setParam' | 'save'>;
type Items = readonly (string | number)[];

interface Counters {
  createCount?: Record<string, number>;
}

/** From now on the board counts how often these items are created. */
export function beginCounting(userStorage: Params, items: Items): void {
  if (!userStorage.getParam('progressTracking')) userStorage.setParam('progressTracking', {});
  const counters = userStorage.getParam<Counters>('progressTracking')!;
  counters.createCount ??= {};
  const missing = items.filter((item) => !counters.createCount![item]);
  for (const item of missing) counters.createCount[item] = 0;
  if (missing.length > 0) userStorage.save();
}

export function endCounting(userStorage: Params, items: Items): void {
  const { createCount = {} } = userStorage.getParam<Counters>('progressTracking') ?? {};
  const counted = items.filter((item) => item in createCount);
  for (const item of counted) delete createCount[item];
  if (counted.length > 0) userStorage.save();
}
