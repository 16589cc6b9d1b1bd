import { addFrameStep, frameNumber, isInFrame, onReset, Phase, reportError } from '../frame';
import { Component, Node } from '../nodes';
import type { Action, ActionTag, Performer, Run } from './Action';

let turn = 0;

/** An action on its way, with its target. */
export class Running implements Performer {
  isOver = false;
  isPaused = false;
  /** Left out of the frames until its node is live. */
  isParked = false;
  readonly ended: Promise<void>;
  private time = 0;
  private course: Run | null = null;
  /** The frame in which it starts doesn't count for it. */
  private readonly bornIn = isInFrame() ? frameNumber() : -1;
  private resolve = (): void => {};
  private forget: (() => void) | null = null;

  constructor(
    readonly target: object,
    readonly action: Action,
    readonly tag: ActionTag | undefined,
    /** Rests while this node isn't live. */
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

  get turn(): number {
    return turn;
  }

  /** Leading steps without duration run within this call, so they can switch their own node on. */
  start(): void {
    if (ofTarget.has(this.target)) ofTarget.get(this.target)!.add(this);
    else ofTarget.set(this.target, new Set([this]));
    const node = this.target instanceof Component ? this.target.node : this.target;
    if (node instanceof Node) this.forget = node.whenDestroyed(() => this.finish());
    if (!this.isOver) this.go();
  }

  advance(dt: number): void {
    if (this.isOver || this.isPaused || !this.isAwake) return;
    if (isInFrame() && this.bornIn === frameNumber()) return;
    // A component can go alone, without its node.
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
      // Whoever waits must not wait for ever.
      reportError(error);
    }
    if (isDone) this.finish();
  }

  /** At the end, and when the target is gone: whoever waits goes on. */
  finish(): void {
    if (this.isOver) return;
    this.stop();
    this.resolve();
  }

  /** Whoever waits is left waiting: a newer action takes over. */
  stop(): void {
    this.isOver = true;
    this.forget?.();
    ofTarget.get(this.target)?.delete(this);
  }
}

const ofTarget = new WeakMap<object, Set<Running>>();

/** Everything that moves the target, the oldest first. */
export function runningOn(target: object): readonly Running[] {
  return [...(ofTarget.get(target) ?? [])];
}

/** What moves on together. */
class Troupe {
  private members: Running[] = [];

  start(running: Running): void {
    running.start();
    if (!running.isOver) this.members.push(running);
  }

  /** Those that join meanwhile begin next time. */
  advance(dt: number): void {
    turn++;
    const { members } = this;
    const count = members.length;
    let isStale = false;
    for (let i = 0; i < count; i++) {
      members[i].advance(dt);
      isStale ||= members[i].isOver || !members[i].isAwake;
    }
    if (isStale) this.members = this.members.filter((running) => this.stays(running));
  }

  /** Only its node knows a resting one, so a node that was taken away and forgotten can go. */
  private stays(running: Running): boolean {
    if (running.isOver || running.isAwake) return !running.isOver;
    const node = running.restsWith!;
    running.isParked = true;
    node.$resume = () => this.takeBack(node);
    return false;
  }

  private takeBack(node: Node): void {
    for (const running of runningOn(node)) {
      if (!running.isParked) continue;
      running.isParked = false;
      this.members.push(running);
    }
  }

  stopAll(): void {
    for (const running of this.members) running.stop();
    this.members = [];
  }
}

/** Actions of nodes: they rest while their node isn't live. */
export const nodeActions = new Troupe();
/** Tweens go on whatever becomes of the screen, so that hidden things end where they should. */
export const tweens = new Troupe();

/** Drives the tweens. Once paused, only `advance` moves them. */
export const tweenTicker = {
  isPaused: false,
  pause(): void {
    this.isPaused = true;
  },
  resume(): void {
    this.isPaused = false;
  },
  advance(milliseconds: number): void {
    tweens.advance(milliseconds / 1000);
  },
};

addFrameStep(Phase.Motion, (dt) => {
  nodeActions.advance(dt);
  if (!tweenTicker.isPaused) tweens.advance(dt);
});
onReset(() => {
  nodeActions.stopAll();
  tweens.stopAll();
  tweenTicker.resume();
});
