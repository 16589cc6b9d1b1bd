import { Bundle } from './Bundle';
import { type BundleSource, bundleNotFound } from './BundleSource';

const empty: BundleSource = { index: (name) => Promise.reject(bundleNotFound(name)) };

let source = empty;
let loaded = new Map<string, Bundle>();
let loading = new Map<string, Promise<Bundle>>();

/** All bundles of the game by name. */
export const bundles = {
  /** Null until the bundle is loaded. */
  get(name: string): Bundle | null {
    return loaded.get(name) ?? null;
  },

  /** Returns the same bundle every time. A failure isn't remembered. */
  load(name: string): Promise<Bundle> {
    const cached = loading.get(name);
    if (cached) return cached;
    // `setSource` may replace all of these before the index arrives.
    const current = { source, loaded, loading };
    const opening = current.source.index(name).then((index) => {
      const bundle = new Bundle(name, index, bundles.load);
      current.loaded.set(name, bundle);
      return bundle;
    });
    current.loading.set(name, opening);
    opening.catch(() => current.loading.delete(name));
    return opening;
  },

  /** Sets the source and forgets all loaded bundles. */
  setSource(next: BundleSource | null): void {
    source = next ?? empty;
    loaded = new Map();
    loading = new Map();
  },
};
