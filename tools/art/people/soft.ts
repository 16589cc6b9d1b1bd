import type { Keys } from '@quorvane/stage';

type Value = number | readonly [time: number, value: number];

/** Keys spread evenly over the length unless a time is given. Each move starts and ends softly. */
export const soft = (length: number, ...values: Value[]): Keys =>
  values.map((value, i) => {
    const [time, target] =
      typeof value === 'number' ? [(length * i) / (values.length - 1), value] : [value[0], value[1]];
    return [time, target, 'sineInOut'] as const;
  });
