import {
  type ConditionRecord,
  type ConditionTable,
  type ScenarioPart,
  type TutorialData,
  TutorialRegistry,
  type World,
} from '@quorvane/tesselix/engine';
import type { TutorialEntry, TutorialsRecord } from '../configs/tutorials/steps';
import type { TutorialRegistryAdapter } from '../tutorial/TutorialRegistryAdapter';

/**
 * Prepares the steps of a tutorial during which the game was closed. The item that the first step points at
 * may be gone, so the step waits for the tutorial's condition again, and blocks nothing until then.
 */
function restartTutorial(
  condition: ConditionRecord | undefined,
  steps: TutorialEntry['steps'],
): TutorialEntry['steps'] {
  if (!condition || steps.length === 0) return steps;
  const [{ data, ...first }, ...others] = steps;
  const start = { condition, ...(data?.['start'] as ScenarioPart) };
  return [{ ...first, givesWay: true, data: { ...data, start } }, ...others];
}

/** Provides the tutorials of a board, in the order in which they are offered. */
export class UserStorageTutorialRegistry extends TutorialRegistry {
  constructor(
    private readonly _world: World,
    private readonly _tutorials: TutorialsRecord,
    private readonly _completed: TutorialRegistryAdapter,
    private readonly _conditions: ConditionTable = {},
  ) {
    super();
  }

  protected override _getTutorialData(key: string): TutorialData | null {
    if (!key) return null;
    if (Object.hasOwn(this._tutorials, key)) {
      const { condition, steps } = this._tutorials[key];
      return { key, steps: this._isGoalReached(steps) ? [] : restartTutorial(condition, steps) };
    }
    console.warn(`Not found tutorial: ${key}`);
    return null;
  }

  protected override _getNextTutorialData(currentKey = ''): TutorialData | null {
    const completed = new Set(this._completed.getCompletedTutorials());
    const next = Object.entries(this._tutorials).find(
      ([key, { condition }]) =>
        key !== currentKey && !completed.has(key) && (!condition || this._holds(condition)),
    );
    return next ? { key: next[0], steps: next[1].steps } : null;
  }

  /** Whether the condition that completes the last step already holds, so that no step has to be shown. */
  private _isGoalReached(steps: TutorialEntry['steps']): boolean {
    const { condition } = (steps.at(-1)?.data?.['complete'] ?? {}) as ScenarioPart;
    return condition !== undefined && this._holds(condition);
  }

  private _holds(condition: ConditionRecord): boolean {
    return (
      Object.hasOwn(this._conditions, condition.type) &&
      this._conditions[condition.type].check(condition, this._world)
    );
  }
}
