import type { Color, Size, Vec2 } from '../geometry';
import type { Action, ActionTag } from './Action';
import type { Easing, EasingName } from './easings';
import { moversFor } from './fields';
import { aimed, ease, forever, parallel, repeat, sequence } from './groups';
import { Running, runningOn, tweens } from './running';
import * as steps from './steps';

/** What a field of type `V` can be animated to, or `never`. */
type MovableField<V> = [Extract<V, number>] extends [never] ? Extract<V, Vec2 | Size | Color> : number;

/** The fields of a target that can be animated: numbers, and records of numbers such as a position. */
export type Movable<T> = {
  [K in keyof T as MovableField<T[K]> extends never ? never : K]?: MovableField<T[K]>;
};

export interface TweenOptions {
  easing?: EasingName | Easing;
  /** Called after each change with the eased progress of the step. */
  onChange?: (share: number) => void;
}

type Part = Action | Tween<object>;

/** Animates fields of any object, step by step, even while a node is hidden. */
export class Tween<T extends object> {
  private steps: Action[] = [];
  private name: ActionTag | undefined;
  private running: Running | null = null;
  private resolve = (): void => {};
  private end = this.awaitEnd();

  constructor(private target: T | null) {}

  /** Applies the steps to another target. */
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

  /** Removes the target, a node, from the tree or destroys it. Later steps don't run. */
  removeSelf(destroy = false): this {
    return this.append(steps.removeSelf(destroy));
  }

  /** Appends tweens and actions, to run one after another. A tween with its own target animates that one. */
  append(...parts: readonly Part[]): this {
    this.steps.push(...parts.map((part) => this.toAction(part)));
    return this;
  }

  parallel(...parts: readonly Part[]): this {
    return this.append(parallel(...parts.map((part) => this.toAction(part))));
  }

  /** Runs all steps so far `times` times in total. */
  repeat(times: number): this {
    this.steps = [repeat(sequence(...this.steps), times)];
    return this;
  }

  /** Repeats all steps so far until the tween is stopped. */
  forever(): this {
    this.steps = [forever(sequence(...this.steps))];
    return this;
  }

  tag(tag: ActionTag): this {
    this.name = tag;
    return this;
  }

  /** Starts with the first step, even if the tween has run before. */
  start(): this {
    if (!this.target) throw new Error('A tween needs a target before it can start');
    if (this.running) {
      this.stop();
      this.end = this.awaitEnd();
    }
    // `null`: no node has to be live for a tween to go on.
    this.running = new Running(this.target, sequence(...this.steps), this.name, null);
    this.running.ended.then(this.resolve);
    tweens.start(this.running);
    return this;
  }

  /** Stops the tween, so that `finished` never resolves. */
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

  private toAction(part: Part): Action {
    if (!(part instanceof Tween)) return part;
    const action = sequence(...part.steps);
    return part.target && part.target !== this.target ? aimed(action, part.target) : action;
  }
}

/** Without a target, the tween is a part for others or gets its target from `on`. */
export function tween<T extends object>(target: T | null = null): Tween<T> {
  return new Tween(target);
}

/** Stops the tweens whose target is this object. */
export function stopTweens(target: object): void {
  for (const running of runningOn(target)) if (running.isTween) running.stop();
}
