// How a tutorial step is played.

import type { World } from '../../entities/World';
import type { TutorialStep } from './Tutorial';
import type { ConditionRecord, ConditionTable } from './TutorialStepCondition';

/**
 * Base of the strategies that play the steps of one type. Their methods return the data for the views, or
 * null if it is too early.
 */
export class TutorialStepStrategy {
  start(_step: TutorialStep, _world: World): unknown {
    return null;
  }

  complete(_step: TutorialStep, _world: World): unknown {
    return null;
  }
}

/** What to play when a scenario step starts or completes, and the condition for it. */
export interface ScenarioPart {
  /** If missing, the step never starts, or never completes. An empty list plays nothing. */
  scenario?: unknown;
  condition?: ConditionRecord;
}

export class ScenarioStepStrategy extends TutorialStepStrategy {
  constructor(private readonly _conditions: ConditionTable = {}) {
    super();
  }

  override start({ data }: TutorialStep, world: World): unknown {
    return this._getScenario(data.start as ScenarioPart | undefined, world);
  }

  override complete({ data }: TutorialStep, world: World): unknown {
    return this._getScenario(data.complete as ScenarioPart | undefined, world);
  }

  private _getScenario(part: ScenarioPart | undefined, world: World): unknown {
    const scenario = part?.scenario ?? null;
    return scenario !== null && this._check(part?.condition, world) ? scenario : null;
  }

  /** A condition that the game does not know must not stop the tutorial. */
  private _check(condition: ConditionRecord | undefined, world: World): boolean {
    if (!condition) return true;
    if (Object.hasOwn(this._conditions, condition.type)) {
      return this._conditions[condition.type].check(condition, world);
    }
    console.warn(`Not found condition: ${condition.type}`);
    return true;
  }
}
