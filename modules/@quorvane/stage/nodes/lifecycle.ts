import { NodeEvent } from '../events/NodeEvent';
import { addFrameStep, onReset, Phase, reportError, reportRejection } from '../frame';
import type { Component } from './Component';
import { Change, markChanged } from './changes';
import type { Mutable } from './mutable';
import type { Node } from './Node';
import { isOnStage } from './running';
import { cancelAllTimers, setTimersPaused } from './timers';

/** What has happened to a component, and what state it is in. The bits are combined in `$life`. */
export enum Life {
  LOADED = 1,
  /** Between `onEnable` and `onDisable`. */
  AWAKE = 2,
  STARTED = 4,
  /** In the list of components that wait for `start`, or in that of those that are updated. */
  LISTED = 8,
  DESTROYED = 16,
}

type Callback = 'onLoad' | 'onEnable' | 'start' | 'onDisable' | 'onDestroy';

let starting: Component[] = [];
let updating: Component[] = [];

/** Wakes a node or puts it to sleep, according to its place in the tree. */
export function settle(node: Node): void {
  const shouldLive = node.isValid && node.active && isOnStage(node);
  if (shouldLive === node.isLive) return;
  if (shouldLive) wake(node);
  else sleep(node);
  markChanged(node, Change.CHILDREN | Change.ACTIVE);
}

/** Any callback may deactivate its node again, which stops the waking of the rest. */
function wake(node: Node): void {
  (node as Mutable<Node>).isLive = true;
  node.$resume?.();
  node.$resume = null;
  node.$isLoading = true;
  for (const part of node.components) if (node.isLive) load(part);
  node.$isLoading = false;
  for (const part of node.components) if (node.isLive) enable(part);
  for (const child of node.children) {
    if (node.isLive && child.active && !child.isLive && child.parent === node) wake(child);
  }
  if (node.isLive) node.emit(NodeEvent.ACTIVE_CHANGED);
}

function sleep(node: Node): void {
  (node as Mutable<Node>).isLive = false;
  for (const part of node.components) if (!node.isLive) disable(part);
  for (const child of node.children) if (!node.isLive && child.isLive) sleep(child);
  if (!node.isLive) node.emit(NodeEvent.ACTIVE_CHANGED);
}

/** Starts a component that joins a live node. */
export function join(part: Component): void {
  if (!part.node.isLive) return;
  load(part);
  if (!part.node.$isLoading) enable(part);
}

export function setEnabled(part: Component, enabled: boolean): void {
  if (part.$enabled === enabled) return;
  part.$enabled = enabled;
  if (!enabled) disable(part);
  else if (part.node?.isLive && !part.node.$isLoading && part.$life & Life.LOADED) enable(part);
}

function load(part: Component): void {
  if (part.$life & (Life.LOADED | Life.DESTROYED)) return;
  part.$life |= Life.LOADED;
  call(part, 'onLoad');
}

function enable(part: Component): void {
  if (!part.$enabled || !part.node.isLive || part.$life & (Life.AWAKE | Life.DESTROYED)) return;
  part.$life |= Life.AWAKE;
  setTimersPaused(part, false);
  if (!(part.$life & Life.LISTED)) {
    if (part.$life & Life.STARTED) {
      if (part.update) list(part, updating);
    } else if (part.start || part.update) list(part, starting);
  }
  call(part, 'onEnable');
}

function disable(part: Component): void {
  if (!(part.$life & Life.AWAKE)) return;
  part.$life &= ~Life.AWAKE;
  setTimersPaused(part, true);
  call(part, 'onDisable');
}

/** Ends a component's life; its node may live on. */
export function endComponent(part: Component): void {
  if (part.$life & Life.DESTROYED) return;
  part.$life |= Life.DESTROYED;
  disable(part);
  call(part, 'onDestroy');
  cancelAllTimers(part);
}

/** Ends the life of a whole tree, except for the branches in `keep`. */
export function endTree(root: Node, keep?: ReadonlySet<Node>): void {
  const nodes: Node[] = [];
  collect(root, keep, nodes);
  for (const node of nodes) (node as Mutable<Node>).isValid = false;
  for (const node of nodes) {
    (node as Mutable<Node>).isLive = false;
    for (const part of node.components) disable(part);
  }
  for (const node of nodes) {
    for (const part of node.components) endComponent(part);
    node.$end();
  }
}

/** Children first: a parent tidies up last. */
function collect(node: Node, keep: ReadonlySet<Node> | undefined, into: Node[]): void {
  for (const child of node.children) if (!keep?.has(child)) collect(child, keep, into);
  into.push(node);
}

function call(part: Component, name: Callback): void {
  try {
    reportRejection(part[name]?.());
  } catch (error) {
    reportError(error);
  }
}

function list(part: Component, into: Component[]): void {
  part.$life |= Life.LISTED;
  into.push(part);
}

/** Components that come to life during a `start` are started in the next frame. */
function startComponents(): void {
  if (starting.length === 0) return;
  const newcomers = starting;
  starting = [];
  for (const part of newcomers) {
    part.$life &= ~Life.LISTED;
    if (!(part.$life & Life.AWAKE)) continue;
    part.$life |= Life.STARTED;
    if (part.update) list(part, updating);
    call(part, 'start');
  }
}

function updateAll(dt: number): void {
  const count = updating.length;
  let stale = false;
  for (let i = 0; i < count; i++) {
    const part = updating[i];
    if (!(part.$life & Life.AWAKE)) {
      stale = true;
      continue;
    }
    try {
      part.update!(dt);
    } catch (error) {
      reportError(error);
    }
  }
  if (stale) updating = updating.filter(staysListed);
}

function staysListed(part: Component): boolean {
  if (part.$life & Life.AWAKE) return true;
  part.$life &= ~Life.LISTED;
  return false;
}

addFrameStep(Phase.Start, startComponents);
addFrameStep(Phase.Update, updateAll);
onReset(() => {
  starting = [];
  updating = [];
});
