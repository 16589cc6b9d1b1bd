import type { World } from '../../entities/World';
import type { StateKey } from '../../keys';
import { type ConditionRecord, TutorialStepCondition } from './TutorialStepCondition';

/** Something happened in this pass. */
export class StateTutorialStepCondition extends TutorialStepCondition {
  /** The names under which tutorials know the states of the board. */
  constructor(private readonly _states: Readonly<Record<string, StateKey>> = {}) {
    super();
  }

  override check({ state }: ConditionRecord & { state?: StateKey }, world: World): boolean {
    if (!state) return false;
    const isName = typeof state === 'string' && Object.hasOwn(this._states, state);
    return world.hasState(isName ? this._states[state] : state);
  }
}
