import {
  type Asset,
  bundles,
  globals,
  JsonAsset,
  type LoadProgress,
  type Node,
  type Vec2,
} from '@quorvane/stage';
import type { DialogLine } from '#scripts/common/DialogEvents';

export type QueueStep = (next: () => void) => void;

type ResourceDone = (error: unknown, value?: unknown) => void;

const restoredFields = ['scaleX', 'scaleY', 'zIndex', 'opacity', 'active'] as const;

function resourceCache(): Record<string, unknown> {
  const cache = (globals['_cacheResources'] ?? {}) as Record<string, unknown>;
  globals['_cacheResources'] = cache;
  return cache;
}

const contentOf = (asset: Asset): unknown => (asset instanceof JsonAsset ? (asset.json ?? asset) : asset);

export const gameHelper = {
  /** Runs the steps one after the other, each when the one before has called `next`. Empties the list. */
  queueRun(steps: QueueStep[]): void {
    steps.shift()?.(() => gameHelper.queueRun(steps));
  },

  call(callback: unknown, ...args: unknown[]): void {
    if (typeof callback === 'function') callback(...args);
  },

  /** Loads an asset of the "resources" bundle once, and keeps it. Of a JSON file, `done` gets the content. */
  getResource(path: string, done: ResourceDone, warnIfNotCached = false, progress?: LoadProgress): void {
    const cache = resourceCache();
    if (Object.hasOwn(cache, path)) {
      done(null, cache[path]);
      return;
    }
    if (warnIfNotCached) console.log(`Should have loaded from cache, but didn't: ${path}`);
    const loading = bundles.load('resources').then((bundle) => bundle.load(path, progress));
    loading.then(
      (asset) => {
        cache[path] = contentOf(asset);
        done(null, cache[path]);
      },
      (error: unknown) => done(error),
    );
  },

  /** Returns the rows of a conversation, up to the next one or to an empty row. */
  getDialog(conversation: string): DialogLine[] {
    const rows = (globals._dialogs ?? []) as DialogLine[];
    const start = rows.findIndex((row) => row.Conversation === conversation);
    if (start < 0) return [];
    const isOver = (row: DialogLine): boolean =>
      row.Conversation !== conversation && (Boolean(row.Conversation) || !row.Dialog_ID);
    const length = rows.slice(start).findIndex(isOver);
    return rows.slice(start, length < 0 ? undefined : start + length).filter((row) => row.Dialog_ID);
  },

  /** Remembers how the nodes stand; the function it returns puts them back. */
  generateResetFunc(nodes: readonly Node[]): () => void {
    const places = nodes.map((node) => {
      const { position, scaleX, scaleY, zIndex, opacity, active } = node;
      return { node, position, former: { scaleX, scaleY, zIndex, opacity, active } };
    });
    return () => {
      for (const { node, position, former } of places) {
        node.position = position;
        for (const field of restoredFields)
          if (node[field] !== former[field]) Object.assign(node, { [field]: former[field] });
      }
    };
  },

  /**
   * Activates the node and everything below it for a moment, so that what they prepare on load is ready.
   * Below a hidden parent this does nothing, unless `force` is set.
   */
  activeRecursively(node: Node, force = false): void {
    if (!node.parent || !(force || node.parent.activeInHierarchy)) return;
    const wasActive = node.active;
    node.active = true;
    for (const child of [...node.children]) gameHelper.activeRecursively(child, true);
    node.active = wasActive;
  },

  /** Returns the first node's position in the coordinates of the second. */
  convertPos: (from: Node, to: Node): Vec2 => to.toLocal(from.toWorld({ x: 0, y: 0 })),
};

export type GameHelper = typeof gameHelper;

declare module '#scripts/common/services' {
  interface Services {
    gameHelper: GameHelper;
  }
}
