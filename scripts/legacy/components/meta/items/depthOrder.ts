import { itemPlaces } from '#scripts/configs/meta/itemVocabulary';
import type { baseItemMetaComponent } from './baseItemMetaComponent';

interface Entry {
  item: baseItemMetaComponent;
  y: number;
  hangs: boolean;
}

/** Orders items back to front: what stands lower is nearer, and on the ceiling what hangs higher. */
function compare(a: Entry, b: Entry): number {
  return a.hangs && b.hangs ? a.y - b.y : b.y - a.y;
}

/** Gives each item its place in the drawing order of its layer. */
export function sortByDepth(items: readonly baseItemMetaComponent[]): void {
  const layers = new Map<number, Entry[]>();
  for (const item of items) {
    if (!item.config || !item.data || item.isInStorage()) continue;
    const entry = { item, y: item.getSortPoint(), hangs: item.config.places.includes(itemPlaces.top) };
    const layer = layers.get(item.layer);
    if (layer) layer.push(entry);
    else layers.set(item.layer, [entry]);
  }
  for (const entries of layers.values()) {
    for (const [index, { item }] of entries.sort(compare).entries()) {
      if (item.data) item.data.index = index;
      item.updateZIndex();
    }
  }
}
