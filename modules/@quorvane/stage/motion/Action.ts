export type ActionTag = number | string;

/** The description of one or more motions. It can be run many times, nested in others and given a tag. */
export interface Action {
  /** Seconds; `Infinity` for what never ends. */
  readonly duration: number;
  readonly tag?: ActionTag;
  /** The part that an endless action repeats. */
  readonly pass?: Action;
  /** Internal: starts a run of the action on the target. */
  begin(target: object, running: RunContext): Run;
}

/** One run of an action. */
export interface Run {
  /**
   * Moves the target to its state `time` seconds after the start. Returns true once all is done. `loose`
   * times come from an easing: they may go back, and beyond both ends.
   */
  goTo(time: number, loose: boolean): boolean;
}

/** What a run knows about the whole action that it belongs to. */
export interface RunContext {
  /** Whether the action has ended or was stopped, so that no further step may run. */
  readonly isOver: boolean;
  /** False while the node isn't live. Then only steps without duration may run. */
  readonly isAwake: boolean;
  /** Ends the whole action, whatever steps are left. */
  finish(): void;
}

/** A tolerance, because sums of frame times miss round numbers slightly. */
export const EPSILON = 1e-9;
