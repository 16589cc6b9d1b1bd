import type { BundleRecipes } from './recipe';

/** All recipes of one bundle. */
export type Joined = Required<Omit<BundleRecipes, 'needed'>>;

/** Joins the sets of each bundle. Throws with the address of a file that is missing or made twice. */
export function joinSets(sets: readonly BundleRecipes[]): Joined[] {
  const bundles = new Map<string, Joined>();
  const errors: string[] = [];
  for (const set of sets) {
    const joined = bundles.get(set.bundle) ?? {
      bundle: set.bundle,
      pictures: {},
      json: {},
      skeletons: {},
      sounds: {},
      soundGroups: [],
    };
    bundles.set(set.bundle, joined);
    joined.soundGroups = [...joined.soundGroups, ...(set.soundGroups ?? [])];
    for (const kind of ['pictures', 'json', 'skeletons', 'sounds'] as const) {
      for (const path of Object.keys(set[kind] ?? {}))
        if (Object.hasOwn(joined[kind], path)) errors.push(`${set.bundle}/${path}: two recipes`);
      Object.assign(joined[kind], set[kind]);
    }
  }
  for (const { bundle, needed = [] } of sets)
    for (const path of needed) {
      const { pictures, json, skeletons, sounds } = bundles.get(bundle)!;
      if (![pictures, json, skeletons, sounds].some((recipes) => Object.hasOwn(recipes, path)))
        errors.push(`${bundle}/${path}: no recipe`);
    }
  // The game finds files by their address alone, so the skeleton would hide the picture.
  for (const { bundle, pictures, skeletons } of bundles.values())
    for (const path of Object.keys(skeletons))
      if (Object.hasOwn(pictures, path)) errors.push(`${bundle}/${path}: a picture and a skeleton`);
  if (errors.length) throw new AggregateError(errors);
  return [...bundles.values()];
}
