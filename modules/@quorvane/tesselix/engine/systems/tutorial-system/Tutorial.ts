// A tutorial, its steps, and where both come from.

import type { World } from '../../entities/World';
import type { ComponentKey } from '../../keys';
import type { Options } from '../../models/records';
import { DataLoader } from '../load-system/LoadSystem';
import type { SavedTutorial, TutorialComponent } from './TutorialComponent';

export interface TutorialStepOptions {
  /** Names the step in the configuration; the engine doesn't read it. */
  key?: string;
  /** Names the strategy that plays the step. */
  type?: string;
  /** Later animations don't wait for those of this step. */
  async?: boolean;
  /** The step can be completed as soon as it has started, without another run of the rules. */
  completeImmediately?: boolean;
  /** Until the step starts, the board works as if there were no tutorial, and another may take its place. */
  givesWay?: boolean;
  /** For the strategy. */
  data?: Options;
}

export class TutorialStep {
  readonly key: string;
  readonly type: string;
  readonly async: boolean;
  readonly completeImmediately: boolean;
  readonly givesWay: boolean;
  readonly data: Options;
  /** Not saved: after a reload the step starts again. */
  isStarted = false;

  constructor({
    key = '',
    type = '',
    async = false,
    completeImmediately = false,
    givesWay = false,
    data = {},
  }: TutorialStepOptions = {}) {
    this.key = key;
    this.type = type;
    this.async = async;
    this.completeImmediately = completeImmediately;
    this.givesWay = givesWay;
    this.data = data;
  }
}

/** A tutorial as the configuration has it. */
export interface TutorialData {
  key?: string;
  steps?: readonly TutorialStepOptions[];
}

export class Tutorial {
  constructor(
    readonly key = '',
    readonly steps: readonly TutorialStep[] = [],
  ) {}

  /** Null for a record that lacks its key or its steps. */
  static from(data: TutorialData | null | undefined): Tutorial | null {
    if (!data?.key || !data.steps) return null;
    return new Tutorial(
      data.key,
      data.steps.map((step) => new TutorialStep(step)),
    );
  }
}

/** Has no tutorials. Subclasses provide those of a board, and decide which one comes next. */
export class TutorialRegistry {
  getTutorial(key: string): Tutorial | null {
    return Tutorial.from(this._getTutorialData(key));
  }

  getNextTutorial(currentKey?: string): Tutorial | null {
    return Tutorial.from(this._getNextTutorialData(currentKey));
  }

  protected _getTutorialData(_key: string): TutorialData | null {
    return null;
  }

  protected _getNextTutorialData(_currentKey = ''): TutorialData | null {
    return null;
  }
}

export interface TutorialRecord extends Partial<SavedTutorial> {
  /** Usually missing, since the steps come from the registry. */
  steps?: readonly TutorialStepOptions[];
}

export class TutorialDataLoader extends DataLoader {
  constructor(private readonly _world: World) {
    super();
  }

  override load(componentKey: ComponentKey<TutorialComponent>, record: TutorialRecord | null): void {
    const component = this._world.getEnabledComponent(componentKey);
    if (!component || !record) return;
    const { key = '', currentStepIndex = 0, isComplete = false, steps } = record;
    if (Array.isArray(steps)) {
      const tutorialSteps = steps.map((step: TutorialStepOptions) => new TutorialStep(step));
      component.setTutorial(new Tutorial(key, tutorialSteps));
    }
    component.key = key;
    component.currentStepIndex = currentStepIndex;
    component.isComplete = isComplete;
  }
}
