import type { Color, Size, Vec2 } from '../geometry';
import type { Action, ActionTag } from './Action';
import type { Easing, EasingName } from './easings';
import { moversFor } from './fields';
import { aimed, ease, forever, parallel, repeat, sequence } from './groups';
import { Running, runningOn, tweens } from './running';
import * as steps from './steps';

type MovableField<V> = [Extract<V, number>] extends [never] ? Extract<V, Vec2 | Size | Color> : number;

/** The fields of a target that can move: numbers, and records of them such as a position. */
export type Movable<T> = {
  [K in keyof T as MovableField<T[K]> extends never ? never : K]?: MovableField<T[K]>;
};

export interface TweenOptions {
  easing?: EasingName | Easing;
  /** Called after each change, with how far the step is. */
  onChange?: (share: number) => void;
}

type Part = Action | Tween<object>;

/** Moves fields of any object, step by step, also while a node is hidden. */
export class Tween<T extends object> {
  private steps: Action[] = [];
  private name: ActionTag | undefined;
  private running: Running | null = null;
  private resolve = (): void => {};
  private end = this.awaitEnd();

  constructor(private target: T | null) {}

  /** Gives the steps to another target. */
  on(target: T): this {
    this.target = target;
    return this;
  }

  to(seconds: number, values: Movable<T>, options: TweenOptions = {}): this {
    return this.move(seconds, values, false, options);
  }

  /** Adds to the fields. */
  by(seconds: number, values: Movable<T>, options: TweenOptions = {}): this {
    return this.move(seconds, values, true, options);
  }

  set(values: steps.Settable<T>): this {
    return this.append(steps.set<T>(values));
  }

  delay(seconds: number): this {
    return this.append(steps.delay(seconds));
  }

  call(callback: () => void): this {
    return this.append(steps.call(callback));
  }

  progress(seconds: number, callback: (share: number) => void): this {
    return this.append(steps.progress(seconds, callback));
  }

  removeSelf(destroy = false): this {
    return this.append(steps.removeSelf(destroy));
  }

  /** Other tweens and actions, one after the other; a tween with a target of its own moves that. */
  append(...parts: readonly Part[]): this {
    this.steps.push(...parts.map((part) => this.toAction(part)));
    return this;
  }

  sequence(...parts: readonly Part[]): this {
    return this.append(...parts);
  }

  parallel(...parts: readonly Part[]): this {
    return this.append(parallel(...parts.map((part) => this.toAction(part))));
  }

  /** Repeats the part, or without one all steps so far: `times` in all. */
  repeat(times: number, part?: Part): this {
    return this.wrap((action) => repeat(action, times), part);
  }

  /** Repeats the part, or without one all steps so far, until it is stopped. */
  forever(part?: Part): this {
    return this.wrap(forever, part);
  }

  /** Bends the time of the part, or without one of all steps so far. */
  ease(easing: EasingName | Easing, part?: Part): this {
    return this.wrap((action) => ease(action, easing), part);
  }

  tag(tag: ActionTag): this {
    this.name = tag;
    return this;
  }

  /** From the first step on, also when it has run before. */
  start(): this {
    if (!this.target) throw new Error('A tween needs a target before it can start');
    if (this.running) {
      this.stop();
      this.end = this.awaitEnd();
    }
    this.running = new Running(this.target, sequence(...this.steps), this.name, null);
    this.running.ended.then(this.resolve);
    tweens.start(this.running);
    return this;
  }

  /** Whoever waits for the end is left waiting. */
  stop(): this {
    this.running?.stop();
    return this;
  }

  /** Resolves at the end and when the target is destroyed, never when stopped. */
  get finished(): Promise<void> {
    return this.end;
  }

  private awaitEnd(): Promise<void> {
    return new Promise((resolve) => {
      this.resolve = resolve;
    });
  }

  private move(seconds: number, values: object, adds: boolean, options: TweenOptions): this {
    const step = steps.motion(seconds, (target) => moversFor(target, values, adds), options.onChange);
    return this.append(options.easing ? ease(step, options.easing) : step);
  }

  private wrap(wrap: (action: Action) => Action, part?: Part): this {
    if (part) return this.append(wrap(this.toAction(part)));
    this.steps = [wrap(sequence(...this.steps))];
    return this;
  }

  private toAction(part: Part): Action {
    if (!(part instanceof Tween)) return part;
    const action = sequence(...part.steps);
    return part.target && part.target !== this.target ? aimed(action, part.target) : action;
  }
}

/** Without a target it is a part for other tweens, or gets one with `on`. */
export function tween<T extends object>(target: T | null = null): Tween<T> {
  return new Tween(target);
}

/** Stops the tweens that move this very object. */
export function stopTweens(target: object): void {
  for (const running of runningOn(target)) if (running.isTween) running.stop();
}
