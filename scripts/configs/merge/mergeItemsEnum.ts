import { type MergeLine, mergeItemsLines } from './mergeItemsLines';

/** Lines whose only item is named like the line, without a number. */
const unnumbered = [
  'design-web-box',
  'garden-web-box',
  'cleaning-web-box',
  'repair-web-box',
  'cabinet-web-box',
  'shop-web-box',
  'designer-pack',
  'tools-pack',
  'shopping-pack',
] as const satisfies MergeLine[];

type Unnumbered = (typeof unnumbered)[number];

export type MergeItemName = Unnumbered | `${Exclude<MergeLine, Unnumbered>}-${number}`;

function nameItems(): Record<MergeItemName, number> {
  const names: Record<string, number> = {};
  for (const [line, ids] of Object.entries(mergeItemsLines)) {
    const bare = unnumbered.some((name) => name === line);
    for (const [index, id] of ids.entries()) names[bare ? line : `${line}-${index + 1}`] = id;
  }
  return names;
}

/** Maps the names of merge items, made of the line and the level from 1, to their ids. */
export const mergeItemsEnum = nameItems();
