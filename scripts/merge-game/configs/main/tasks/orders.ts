import { type ResourceName, resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import type { MergeLine } from '#scripts/configs/merge/mergeItemsLines';
import type { MergeOrder, MergeOrderList } from '../../../orders/MergeOrder';
import { type Bonuses, orderBonuses } from './orderBonuses';
import { orderPrices } from './orderPrices';
import { usualBonuses } from './usualBonuses';

/** What an order pays on top if it has several items, by their number. */
const MULTI_ITEM_BONUS = [0, 0, 10, 25];

function priceOf(item: string): number {
  const [, line, level] = /^(.+)-(\d+)$/.exec(item) ?? [];
  const price = orderPrices[line as MergeLine]?.[Number(level) - 1];
  if (price === undefined) throw new Error(`No order price for the item "${item}"`);
  return price;
}

/** Reads "design-food-4 + design-food-2*2 = 93 extra". If there is no price, it follows from the items. */
function readOrder(text: string, index: number, pay: ResourceName, rowBonuses?: Bonuses): MergeOrder {
  const [, items, price, extra] = /^(.*?)(?: = (\d+))?( extra)?$/.exec(text) ?? [];
  const parts = items.split(' + ').map((part): [string, number] => {
    const [item, count = '1'] = part.split('*');
    return [item, Number(count)];
  });
  const worth = parts.reduce((sum, [item, count]) => sum + priceOf(item) * count, 0);
  const units = parts.reduce((sum, [, count]) => sum + count, 0);
  const amount = price ? Number(price) : worth + (MULTI_ITEM_BONUS[units] ?? MULTI_ITEM_BONUS[3]);
  const bonuses = pay === 'money' ? orderBonuses(amount, rowBonuses ?? usualBonuses(amount)) : [];
  return {
    type: `task-${index + 1}`,
    parts: Object.fromEntries(parts),
    reward: [{ type: 'resource', resource: resourcesEnum[pay], amount }, ...bonuses],
    payload: { events: bonuses.map(({ event }) => String(event)), availByMoney: extra ? 0 : 1 },
  };
}

function readRow(row: string, index: number, columns: readonly string[]): MergeOrder {
  const words = row.trim().split(/\s+/);
  const cells = columns.map((column, at) => [column, Number(words[at])] as const);
  const bonuses = Object.fromEntries(cells.filter(([, bonus]) => bonus > 0));
  return readOrder(words.slice(columns.length).join(' '), index, 'money', { others: 1, ...bonuses });
}

function readGroup(text: string, columns: readonly string[], pay: ResourceName): MergeOrder[] {
  const lines = text.split('\n');
  const rows = lines.filter((line) => /^\s*\d/.test(line));
  const others = lines.slice(rows.length).join(' ').replace(/\s+/g, ' ').trim().split(' | ').filter(Boolean);
  return [
    ...rows.map((row, index) => readRow(row, index, columns)),
    ...others.map((order, index) => readOrder(order, rows.length + index, pay)),
  ];
}

/**
 * Reads order lists as they are written: an empty line separates groups, and "|" the orders of a group.
 *
 * - "design-food-4 + design-food-2*2 = 93" asks for one item and two of another, and pays 93. Without "=",
 *   the price follows from the items.
 * - Players only get orders until these pay for all that the room still needs. The money of an "extra" order
 *   isn't counted, so it takes the place of no other.
 * - If an order has event bonuses of its own, its row begins with them, "-" for none. The head of the list
 *   names them by their fields in `Bonuses`, with "level" above those that aren't amounts. Orders without
 *   such a row come after these.
 */
export function orders(text: string, pay: ResourceName = 'money'): MergeOrderList {
  const [, header = '', body = text] = /^(?:\s*level\b)*\s*(.*) order\n([\s\S]*)$/.exec(text) ?? [];
  const columns = header.split(' ').filter(Boolean);
  const list: MergeOrder[][] = [];
  for (const [index, group] of body
    .trim()
    .split(/\n\s*\n/)
    .entries()) {
    // Read on demand, as there are thousands of orders and a player sees one group at a time.
    const get = (): MergeOrder[] => {
      const value = readGroup(group, columns, pay);
      Object.defineProperty(list, index, { value });
      return value;
    };
    Object.defineProperty(list, index, { get, enumerable: true, configurable: true });
  }
  return list;
}
