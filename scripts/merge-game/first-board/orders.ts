/*
 * Keeps the list of customers' orders and turns it into tasks for the engine. Each row gives a
 * customer and the wanted items; the items are counted, and the reward follows from their levels.
 * The customers are also handed out by themselves, so that their portraits can be loaded before
 * the board opens.
 */
import { Task, TaskRegistry, type TaskReward } from '@quorvane/tesselix/engine';
import type { DialogCharacter } from '#scripts/configs/general/dialogCharacters';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';

/**
 * A part has to end in a dash and its level, since worthOf reads the number there.
 */
type Order = readonly [customer: DialogCharacter, ...parts: string[]];

/** In the order in which the customers come; then they start again. */
const ORDERS: readonly Order[] = [
  ['Doravi', 'design-tool-2'],
  ['William', 'design-food-2'],
  ['Kiana', 'design-tool-3', 'design-food-1'],
  ['Grannie', 'design-food-3'],
  ['Rirov', 'design-tool-4'],
  ['Lotty', 'design-tool-3', 'design-food-2'],
  ['Tom', 'design-tool-5'],
  ['Karima', 'design-food-3', 'design-tool-4'],
  ['Cheng', 'design-food-4'],
  ['Amber', 'design-tool-5', 'design-tool-3'],
  ['Henry', 'design-tool-6'],
  ['Margo', 'design-food-4', 'design-tool-5'],
  ['Joan', 'design-tool-7'],
  ['Diego', 'design-food-5'],
  ['Eve', 'design-tool-6', 'design-food-4'],
  ['Vincent', 'design-tool-8'],
];

/** A level takes twice as many items as the one below, so it is worth a little more than twice as much. */
const worthOf = (part: string): number => 2.15 ** Number(part.slice(part.lastIndexOf('-') + 1));

/**
 * For design-tool-3 and design-food-1 the worth is 9.94 + 2.15 = 12.09, which pays 25 money and 7
 * experience after rounding up.
 */
function rewardFor(parts: readonly string[]): TaskReward[] {
  const worth = parts.reduce((sum, part) => sum + worthOf(part), 0);
  const pay = (resource: number, amount: number): TaskReward => ({
    type: 'resource',
    resource,
    amount: Math.ceil(amount),
  });
  return [pay(resourcesEnum.money, worth * 2), pay(resourcesEnum.experiencePoint, worth / 2)];
}

export const customers = [...new Set(ORDERS.map(([customer]) => customer))];

export class OrderBook extends TaskRegistry {
  /**
   * The type comes from the place in the list, so a row put in the middle renames all orders after
   * it.
   */
  override getTasks(group: number): Task[] {
    return ORDERS.map(([customer, ...parts], i) => {
      const counts: Record<string, number> = {};
      // A part named twice becomes one entry with a count of 2, while the reward still adds up
      // both.
      for (const part of parts) counts[part] = (counts[part] ?? 0) + 1;
      return new Task({
        type: `order-${i}`,
        group,
        parts: counts,
        reward: rewardFor(parts),
        payload: { customer },
      });
    });
  }
}
