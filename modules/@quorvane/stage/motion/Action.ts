export type ActionTag = number | string;

/** The plan of a motion, or of several. It can be run many times, nested in others and given a tag. */
export interface Action {
  /** Seconds; `Infinity` for what never ends. */
  readonly duration: number;
  readonly tag?: ActionTag;
  /** Of an endless action, what it repeats. */
  readonly pass?: Action;
  /** The layer's own: sets out to do it to the target. */
  begin(target: object, running: Performer): Run;
}

/** One course through an action. */
export interface Run {
  /**
   * Brings the target to where it is `time` seconds after the start; true once all is done.
   * `loose` times come from an easing: they may turn back, and swing beyond both ends.
   */
  goTo(time: number, loose: boolean): boolean;
}

/** What a run knows of the whole that it belongs to. */
export interface Performer {
  /** Ended or stopped: no further step may run. */
  readonly isOver: boolean;
  /** False while only steps without duration may run. */
  readonly isAwake: boolean;
  /** Has another value in each frame. */
  readonly turn: number;
  finish(): void;
}

/** Sums of frame times miss round numbers by a hair. */
export const HAIR = 1e-9;
