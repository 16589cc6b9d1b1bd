import { onReset } from '../frame/reset';
import type { Node } from './Node';

/** What the renderer has to look at again. */
export enum Change {
  TRANSFORM = 1,
  CHILDREN = 2,
  /** Opacity and colour. */
  APPEARANCE = 4,
  GROUP = 8,
  ACTIVE = 16,
  /** The node's own picture. */
  CONTENT = 32,
}

/** The part of a node that change tracking writes. */
export interface Tracked {
  readonly isLive: boolean;
  /** Bits since the last taking. */
  pending: number;
  /** Bits that the last taking found. */
  changed: number;
}

let queue: Tracked[] = [];
let taken: Tracked[] = [];
/** Without a screen nobody takes the changes, and they would keep every node that ever was. */
let isWatched = false;

/** Nodes that aren't live are not queued: going live queues the root of what appears. */
export function markChanged(node: Tracked, bits: number): void {
  if (!isWatched || !node.isLive) return;
  if (node.pending === 0) queue.push(node);
  node.pending |= bits;
}

/**
 * The nodes that changed since the last call, each with its `changed` bits; the first call only
 * begins the watch. Some may have left the stage meanwhile. The list is only good until the next call.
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
  takeChanges();
  takeChanges();
  isWatched = false;
});
