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

/** The tutorials of a board, in the order in which they come up. */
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
      const { steps } = this._tutorials[key];
      return { key, steps: this._isPointless(steps) ? [] : steps };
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

  /** The game was closed during the tutorial, and what it leads to has come about without it. */
  private _isPointless(steps: TutorialEntry['steps']): boolean {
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
