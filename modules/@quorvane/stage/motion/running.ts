import { addFrameStep, frameNumber, onReset, Phase, reportError } from '../frame';
import { Component, Node } from '../nodes';
import type { Action, ActionTag, Run, RunContext } from './Action';

/** An action that is running on its target. */
export class Running implements RunContext {
  isOver = false;
  isPaused = false;
  /** Whether it has left its `ActionGroup` until its node is live again. */
  isSuspended = false;
  readonly ended: Promise<void>;
  private time = 0;
  private course: Run | null = null;
  /** The frame in which it was started, which doesn't advance it. */
  private readonly startFrame = frameNumber();
  private resolve = (): void => {};
  private forget: (() => void) | null = null;

  constructor(
    readonly target: object,
    readonly action: Action,
    readonly tag: ActionTag | undefined,
    /** The action pauses while this node isn't live. */
    readonly restsWith: Node | null,
  ) {
    this.ended = new Promise((resolve) => {
      this.resolve = resolve;
    });
  }

  get isTween(): boolean {
    return this.restsWith === null;
  }

  get isAwake(): boolean {
    return this.restsWith === null || this.restsWith.isLive;
  }

  /** Steps without duration at the start run within this call, so they can activate their own node. */
  start(): void {
    if (runningByTarget.has(this.target)) runningByTarget.get(this.target)!.add(this);
    else runningByTarget.set(this.target, new Set([this]));
    const node = this.target instanceof Component ? this.target.node : this.target;
    if (node instanceof Node) this.forget = node.whenDestroyed(() => this.finish());
    if (!this.isOver) this.go();
  }

  advance(dt: number): void {
    if (this.isOver || this.isPaused || !this.isAwake || this.startFrame === frameNumber()) return;
    // A component can be destroyed without its node.
    if (this.target instanceof Component && !this.target.isValid) {
      this.finish();
      return;
    }
    this.time += dt;
    this.go();
  }

  private go(): void {
    let isDone = true;
    try {
      this.course ??= this.action.begin(this.target, this);
      isDone = this.course.goTo(this.time, false);
    } catch (error) {
      // The action ends here, so that nobody waits for it forever.
      reportError(error);
    }
    if (isDone) this.finish();
  }

  /** Ends the action and resolves `ended`, also when the target is gone. */
  finish(): void {
    if (this.isOver) return;
    this.stop();
    this.resolve();
  }

  /** Stops the action. `ended` never resolves, so code that waits for it doesn't go on. */
  stop(): void {
    this.isOver = true;
    this.forget?.();
    runningByTarget.get(this.target)?.delete(this);
  }
}

const runningByTarget = new WeakMap<object, Set<Running>>();

/** Everything that moves the target, the oldest first. */
export function runningOn(target: object): readonly Running[] {
  return [...(runningByTarget.get(target) ?? [])];
}

/** Running actions that advance together. */
class ActionGroup {
  private members: Running[] = [];

  start(running: Running): void {
    running.start();
    if (!running.isOver) this.members.push(running);
  }

  /** Actions that join during this call advance from the next one on. */
  advance(dt: number): void {
    const { members } = this;
    const count = members.length;
    let isStale = false;
    for (let i = 0; i < count; i++) {
      members[i].advance(dt);
      isStale ||= members[i].isOver || !members[i].isAwake;
    }
    if (isStale) this.members = this.members.filter((running) => this.stays(running));
  }

  /**
   * Returns whether the action stays in the list. While its node isn't live, only the node keeps it, so that
   * a node that was removed and forgotten can be freed.
   */
  private stays(running: Running): boolean {
    if (running.isOver || running.isAwake) return !running.isOver;
    const node = running.restsWith!;
    running.isSuspended = true;
    node.$resume = () => this.restoreActions(node);
    return false;
  }

  private restoreActions(node: Node): void {
    for (const running of runningOn(node)) {
      if (!running.isSuspended) continue;
      running.isSuspended = false;
      this.members.push(running);
    }
  }

  stopAll(): void {
    for (const running of this.members) running.stop();
    this.members = [];
  }
}

/** Actions of nodes, which pause while their node isn't live. */
export const nodeActions = new ActionGroup();
/** Tweens, which go on even while their target is hidden, so that it ends where it should. */
export const tweens = new ActionGroup();

addFrameStep(Phase.Motion, (dt) => {
  nodeActions.advance(dt);
  tweens.advance(dt);
});
onReset(() => {
  nodeActions.stopAll();
  tweens.stopAll();
});
