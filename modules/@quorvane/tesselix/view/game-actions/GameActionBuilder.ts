import type { State } from '../../engine';
import type { AnimationData } from './AnimationQueue';

export interface GameActionBuilderOptions {
  /** Names of the builder's own events, by state or kind of input. */
  eventMap?: Readonly<Record<string, string>> | null;
}

/** Turns the states of a pass into animations. */
export class GameActionBuilder {
  private readonly _eventMap: Readonly<Record<string, string>>;

  constructor(options: GameActionBuilderOptions = {}) {
    this._eventMap = options.eventMap ?? {};
  }

  /**
   * Called during the pass, with null for each state that is missing. What has to happen when it becomes
   * visible belongs in the animations. The animations of one group start together.
   */
  build(..._states: (State | null)[]): AnimationData[][] {
    return [];
  }

  protected _getEventFromMap(key: string): string | undefined {
    return this._eventMap[key];
  }
}
