import type { Node, Vec2 } from '@quorvane/stage';
import type { Animation } from '../animations';

export interface FlightOptions {
  /** Seconds. */
  delay?: number;
  /** How far from its place it may start its flight, to either side. */
  range?: Readonly<Vec2>;
}

/** Shows one node flying to another. */
export abstract class TargetAnimationCreator {
  abstract create(node: Node, target: Node, options?: FlightOptions): Animation;
}
