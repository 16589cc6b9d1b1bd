import type { MetaCondition } from './MetaCondition';

/** A keyed map is taken in the order of its keys. */
export type Conditions<T = MetaCondition> = readonly T[] | Readonly<Record<string, T>>;

/** Later conditions may count on what earlier ones have fetched. */
export async function updateInTurn(conditions: Conditions): Promise<void> {
  for (const condition of Object.values(conditions)) await condition.update();
}
