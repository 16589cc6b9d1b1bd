import type { Random } from '@quorvane/corebits';
import type { Thing } from './things';

export type Chances = readonly (readonly [thing: Thing, weight: number])[];

/** Picks a thing at random, by the weights. */
export function draw(chances: Chances, random: Random): Thing {
  let rest = random.getNumber() * chances.reduce((sum, [, weight]) => sum + weight, 0);
  for (const [each, weight] of chances) {
    rest -= weight;
    if (rest < 0) return each;
  }
  return chances.at(-1)![0];
}
