import { service } from '#scripts/common/services';

const PARAM = 'progressTracking';

type Counts = Record<string, number>;

export interface ProgressAddress {
  key: string;
  /**
   * An entry of the record under `key`. If it is neither a string nor a number, `key` itself holds the count.
   */
  subKey?: string | number | false | null;
}

const isSubKey = (subKey: ProgressAddress['subKey']): subKey is string | number =>
  typeof subKey === 'string' || typeof subKey === 'number';

const read = ({ key, subKey }: ProgressAddress): number | undefined => {
  const value = service('userStorage').getParam<Record<string, number | Counts>>(PARAM)?.[key];
  return (isSubKey(subKey) ? (value as Counts | undefined)?.[subKey] : value) as number | undefined;
};

/** Totals of what the player has done, kept in the player's record. Daily and battle pass tasks use them. */
export const progressCounters = {
  getProgress: (address: ProgressAddress): number => read(address) ?? 0,

  /**
   * Whether the counter exists. Those in "createCount" start at 0, when a battle pass task asks for the item.
   * Others begin with the first thing counted.
   */
  haveProgress: (address: ProgressAddress): boolean => (read(address) ?? null) !== null,

  setProgress({ key, subKey, progress }: ProgressAddress & { progress: number }): void {
    const userStorage = service('userStorage');
    const counters = userStorage.getParam<Record<string, number | Counts>>(PARAM) ?? {};
    if (isSubKey(subKey)) counters[key] = Object.assign(counters[key] ?? {}, { [subKey]: progress });
    else counters[key] = progress;
    userStorage.setParam(PARAM, counters);
  },

  addProgress({ key, subKey, count }: ProgressAddress & { count: number }): void {
    const progress = progressCounters.getProgress({ key, subKey }) + count;
    progressCounters.setProgress({ key, subKey, progress });
  },
};
