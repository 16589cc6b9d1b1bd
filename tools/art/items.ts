import { itemLooks } from '#assets/merge/art/items';
import { resourceLooks } from '#assets/merge/art/resources';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { mergeItemsEnum } from '#scripts/configs/merge/mergeItemsEnum';
import type { BundleRecipes, Look } from './recipe';

/** Pixels. On a phone an item is only 40 px wide, but dense screens have up to three pixels for each. */
const size = 160;

/** "plant-tree-3" lies in the folder "plant-tree"; a name without a number is its own folder. */
export const itemPath = (name: string) => `merge/sprites/${name.replace(/-\d+$/, '')}/${name}`;

export const resourcePath = (name: string) => `ui/resources/${name}`;

const pictures = (looks: Readonly<Record<string, Look>>, path: (name: string) => string) =>
  Object.fromEntries(
    Object.entries(looks).map(([name, look]) => [path(name), { width: size, height: size, look }]),
  );

export const itemSets = (): BundleRecipes[] => [
  {
    bundle: 'resources',
    pictures: { ...pictures(itemLooks(), itemPath), ...pictures(resourceLooks, resourcePath) },
    needed: [...Object.keys(mergeItemsEnum).map(itemPath), ...Object.keys(resourcesEnum).map(resourcePath)],
  },
];
