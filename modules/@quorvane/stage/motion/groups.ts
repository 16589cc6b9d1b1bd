import { frameNumber } from '../frame';
import { type Action, type ActionTag, EPSILON, type Run, type RunContext } from './Action';
import { type Easing, type EasingName, toEasing } from './easings';

/** One after the other; time that one leaves over goes to the next. */
export function sequence(...actions: readonly Action[]): Action {
  const starts: number[] = [];
  let duration = 0;
  for (const action of actions) {
    starts.push(duration);
    duration += action.duration;
  }
  return { duration, begin: (target, running) => new SequenceRun(actions, starts, target, running) };
}

class SequenceRun implements Run {
  private readonly runs: Run[] = [];
  private at = 0;

  constructor(
    private readonly actions: readonly Action[],
    private readonly starts: readonly number[],
    private readonly target: object,
    private readonly running: RunContext,
  ) {}

  goTo(time: number, loose: boolean): boolean {
    const { actions, starts, runs, running } = this;
    // An easing can go back in time. Steps that are then still to come return to their start.
    while (this.at > 0 && time < starts[this.at] - EPSILON) {
      runs[this.at].goTo(0, false);
      this.at--;
    }
    for (; this.at < actions.length; this.at++) {
      runs[this.at] ??= actions[this.at].begin(this.target, running);
      const isLast = this.at === actions.length - 1;
      const stepTime = time - starts[this.at];
      // Only the first step can go back beyond its start, and only the last one beyond its end.
      const isDone = runs[this.at].goTo(
        loose ? stepTime : Math.max(0, stepTime),
        loose && (isLast || stepTime < 0),
      );
      if (!isDone || running.isOver) return false;
      // `at` stays on the last step, as an easing may still go back.
      if (isLast) return true;
    }
    return true;
  }
}

/** All at the same time; ends with the longest. */
export function parallel(...actions: readonly Action[]): Action {
  const duration = Math.max(0, ...actions.map((action) => action.duration));
  return { duration, begin: (target, running) => new ParallelRun(actions, duration, target, running) };
}

class ParallelRun implements Run {
  private readonly runs: Run[] = [];
  /** Whether each run came to rest exactly at the end, where it stays unless time goes back. */
  private readonly rests: boolean[] = [];

  constructor(
    private readonly actions: readonly Action[],
    private readonly duration: number,
    private readonly target: object,
    private readonly running: RunContext,
  ) {}

  goTo(time: number, loose: boolean): boolean {
    let isDone = true;
    for (let i = 0; i < this.actions.length; i++) {
      const action = this.actions[i];
      if (this.rests[i] && time >= action.duration - EPSILON) continue;
      this.runs[i] ??= action.begin(this.target, this.running);
      // Only the longest actions follow an easing beyond the end. Shorter ones stay at theirs.
      const swings = loose && (time < 0 || action.duration === this.duration);
      const isThrough = this.runs[i].goTo(swings ? time : Math.min(time, action.duration), swings);
      if (this.running.isOver) return false;
      this.rests[i] = isThrough && !swings;
      isDone &&= isThrough;
    }
    return isDone;
  }
}

export function repeat(action: Action, times: number): Action {
  if (times === Number.POSITIVE_INFINITY) return forever(action);
  return sequence(...new Array<Action>(Math.max(0, Math.trunc(times))).fill(action));
}

/** Repeats the action until it is stopped. An action without duration runs once per frame. */
export function forever(action: Action): Action {
  return {
    duration: Number.POSITIVE_INFINITY,
    pass: action,
    begin: (target, running) => new EndlessRun(action, target, running),
  };
}

class EndlessRun implements Run {
  private pass: Run | null = null;
  private start = 0;
  /** The frame in which the last pass began. */
  private since = Number.NaN;

  constructor(
    private readonly action: Action,
    private readonly target: object,
    private readonly running: RunContext,
  ) {}

  goTo(time: number): boolean {
    const { action, running } = this;
    const takesTime = action.duration > EPSILON;
    for (;;) {
      if (!this.pass) {
        if (!takesTime && this.since === frameNumber()) return false;
        this.since = frameNumber();
        this.pass = action.begin(this.target, running);
      }
      if (!this.pass.goTo(Math.max(0, time - this.start), false) || running.isOver) return false;
      this.pass = null;
      this.start = takesTime ? this.start + action.duration : time;
    }
  }
}

/** Applies an easing to the whole action, even to a group. An endless action is eased pass by pass. */
export function ease(action: Action, easing: EasingName | Easing): Action {
  if (action.pass) return forever(ease(action.pass, easing));
  const bend = toEasing(easing);
  const { duration } = action;
  // Such as a group with an endless action in it.
  if (duration === Number.POSITIVE_INFINITY) throw new Error('Cannot ease an endless action');
  if (duration <= EPSILON) return action;
  return {
    duration,
    begin(target, running) {
      const run = action.begin(target, running);
      return {
        goTo(time) {
          if (time >= duration - EPSILON) return run.goTo(duration, false);
          run.goTo(bend(Math.max(0, time / duration)) * duration, true);
          return false;
        },
      };
    },
  };
}

/** Returns the action with a tag, by which it can be found and stopped, except as a part of another one. */
export function tagged(action: Action, tag: ActionTag): Action {
  return { duration: action.duration, tag, begin: (target, running) => action.begin(target, running) };
}

/** Returns the same action, always applied to this target, whatever node runs it. */
export function aimed(action: Action, target: object): Action {
  return { duration: action.duration, begin: (_target, running) => action.begin(target, running) };
}
