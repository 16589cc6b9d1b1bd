import { onReset } from '../frame/reset';
import type { Node } from './Node';

/** What the renderer has to update. */
export enum Change {
  TRANSFORM = 1,
  CHILDREN = 2,
  /** Opacity and colour. */
  APPEARANCE = 4,
  /** The render group. */
  GROUP = 8,
  ACTIVE = 16,
  /** The node's own picture. */
  CONTENT = 32,
}

/** The part of a node that change tracking uses. */
export interface Tracked {
  readonly isLive: boolean;
  /** Bits since the last `takeChanges`. */
  pending: number;
  /** Bits that the last `takeChanges` found. */
  changed: number;
}

let queue: Tracked[] = [];
let taken: Tracked[] = [];
/** False without a screen: nobody would take the changes, and the queue would keep every node in memory. */
let isWatched = false;

/** Nodes that aren't live are skipped: going live queues the root of what appears. */
export function markChanged(node: Tracked, bits: number): void {
  if (!isWatched || !node.isLive) return;
  if (node.pending === 0) queue.push(node);
  node.pending |= bits;
}

/**
 * Returns the nodes that changed since the last call, each with its `changed` bits; the first call only
 * starts the tracking. Some may have left the stage in the meantime. The list is only valid until the next
 * call.
 */
export function takeChanges(): readonly Node[] {
  isWatched = true;
  const nodes = queue;
  queue = taken;
  queue.length = 0;
  taken = nodes;
  for (let i = 0; i < nodes.length; i++) {
    nodes[i].changed = nodes[i].pending;
    nodes[i].pending = 0;
  }
  return nodes as Node[];
}

onReset(() => {
  // Twice, to empty both lists.
  takeChanges();
  takeChanges();
  isWatched = false;
});
