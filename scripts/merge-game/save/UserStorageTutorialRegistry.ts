import {
  type ConditionTable,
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
    if (Object.hasOwn(this._tutorials, key)) return { key, steps: this._tutorials[key].steps };
    console.warn(`Not found tutorial: ${key}`);
    return null;
  }

  protected override _getNextTutorialData(currentKey = ''): TutorialData | null {
    const completed = new Set(this._completed.getCompletedTutorials());
    const next = Object.entries(this._tutorials).find(
      ([key, entry]) => key !== currentKey && !completed.has(key) && this._mayBegin(entry),
    );
    return next ? { key: next[0], steps: next[1].steps } : null;
  }

  private _mayBegin({ condition }: TutorialEntry): boolean {
    if (!condition) return true;
    return (
      Object.hasOwn(this._conditions, condition.type) &&
      this._conditions[condition.type].check(condition, this._world)
    );
  }
}
