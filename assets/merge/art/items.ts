import { mergeItemsEnum } from '#scripts/configs/merge/mergeItemsEnum';
import { type MergeLine, mergeItemsLines } from '#scripts/configs/merge/mergeItemsLines';
import { type Row, toLook } from './brush';
import { everyday } from './everyday';
import type { Look } from './look';
import { trades } from './trades';
import { visits } from './visits';

/** One row for each line, lowest level first. */
export const itemRows: Readonly<Record<MergeLine, Row>> = {
  ...everyday,
  ...trades,
  ...visits,
};

/** Returns the picture for each item name. An item that its row forgets has none, which the test reports. */
export function itemLooks(): Record<string, Look> {
  const names = new Map(Object.entries(mergeItemsEnum).map(([name, id]) => [id, name]));
  const looks: Record<string, Look> = {};
  for (const [line, ids] of Object.entries(mergeItemsLines))
    for (const [level, id] of ids.entries()) {
      const entry = itemRows[line as MergeLine][level];
      if (entry) looks[names.get(id)!] = toLook(entry);
    }
  return looks;
}
