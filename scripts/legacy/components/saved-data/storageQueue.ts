import type { SavedMergeItem } from './SavedData';

/** Prioritized items come first, the latest of them leading. The rest follow in the order they came. */
export function inStorageOrder(items: readonly SavedMergeItem[]): SavedMergeItem[] {
  return [...items].sort(compare);
}

function compare(a: SavedMergeItem, b: SavedMergeItem): number {
  if (Boolean(a.isPrioritized) !== Boolean(b.isPrioritized)) return a.isPrioritized ? -1 : 1;
  // Above 0 if `a` was stored later. Items of old saves have no `sortIndex`.
  const later =
    a.sortIndex && b.sortIndex
      ? a.sortIndex - b.sortIndex
      : Number(a.updatedAt ?? 0) - Number(b.updatedAt ?? 0);
  return a.isPrioritized ? -later : later;
}
