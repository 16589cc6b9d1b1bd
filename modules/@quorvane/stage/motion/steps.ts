import { frameNumber, reportError } from '../frame';
import { Node } from '../nodes';
import { type Action, EPSILON, type Run } from './Action';
import { type Mover, setField } from './fields';

/** The fields of a target that a step can set. */
export type Settable<T> = { [K in keyof T as T[K] extends (...args: never[]) => unknown ? never : K]?: T[K] };

/** An action that is done once and takes no time. */
export function once(act: (target: object, finish: () => void) => void): Action {
  return {
    duration: 0,
    begin(target, running) {
      let isDone = false;
      const goTo = (): boolean => {
        if (isDone) return true;
        isDone = true;
        try {
          act(target, () => running.finish());
        } catch (error) {
          reportError(error);
        }
        return true;
      };
      return { goTo };
    },
  };
}

/** A motion over time. Its start values are read when its turn comes. */
export function motion(
  duration: number,
  makeMovers: (target: object) => readonly Mover[],
  onChange?: (share: number) => void,
): Action {
  return {
    duration: Math.max(0, duration),
    begin(target, running) {
      let movers: readonly Mover[] | null = null;
      const notify = onChange && guarded(onChange);
      const goTo = (time: number, loose: boolean): boolean => {
        const isInstant = duration <= EPSILON;
        if (!movers) {
          if (!isInstant && !running.isAwake) return false;
          movers = makeMovers(target);
          // Nothing has changed yet that `onChange` could report.
          if (!isInstant && time <= 0) return false;
        }
        const isDone = time >= duration - EPSILON;
        const share = isInstant || (isDone && !loose) ? 1 : time / duration;
        const reached = loose ? share : Math.max(0, share);
        for (const mover of movers) mover.moveTo(reached);
        notify?.(reached);
        return isDone;
      };
      return { goTo };
    },
  };
}

/** Wraps a callback for every frame: after its first error, it isn't called again. */
function guarded(callback: (share: number) => void): (share: number) => void {
  let isBroken = false;
  return (share) => {
    if (isBroken) return;
    try {
      callback(share);
    } catch (error) {
      isBroken = true;
      reportError(error);
    }
  };
}

/** Waits; 0 seconds wait for the next frame. */
export function delay(seconds: number): Action {
  const duration = Math.max(0, seconds);
  return {
    duration,
    begin(): Run {
      const since = frameNumber();
      return {
        goTo: (time) => (duration > EPSILON ? time >= duration - EPSILON : frameNumber() !== since),
      };
    },
  };
}

export function call(callback: () => void): Action {
  return once(() => callback());
}

/** Calls back in every frame with the progress, the last time with 1. */
export function progress(seconds: number, callback: (share: number) => void): Action {
  return motion(seconds, () => [], callback);
}

export function set<T extends object = Node>(values: Settable<T>): Action {
  return once((target) => {
    for (const [field, value] of Object.entries(values)) setField(target, field, value);
  });
}

/** Removes the node from the tree or destroys it. Later steps don't run. */
export function removeSelf(destroy = false): Action {
  return once((target, finish) => {
    if (target instanceof Node) {
      if (destroy) target.destroy();
      else target.removeFromParent();
    }
    finish();
  });
}
