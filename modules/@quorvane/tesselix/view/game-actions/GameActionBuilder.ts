import type { State } from '../../engine';
import type { AnimationData } from './AnimationQueue';

export interface GameActionBuilderOptions {
  /** Names of the builder's own events, by state or kind of input. No builder uses it yet. */
  eventMap?: Readonly<Record<string, string>> | null;
}

/** Subclasses turn the states of a pass into animations. This class itself shows nothing. */
export class GameActionBuilder {
  private readonly _eventMap: Readonly<Record<string, string>>;

  constructor(options: GameActionBuilderOptions = {}) {
    this._eventMap = options.eventMap ?? {};
  }

  /**
   * Called during the pass, with null for each missing state. Earlier animations may not have played yet, so
   * what has to come after them belongs in the animations. Those of one group start together. `[]` and `[[]]`
   * both show nothing, but an empty group still locks the input for a moment.
   */
  build(..._states: (State | null)[]): AnimationData[][] {
    return [];
  }

  protected _getEventFromMap(key: string): string | undefined {
    return this._eventMap[key];
  }
}
