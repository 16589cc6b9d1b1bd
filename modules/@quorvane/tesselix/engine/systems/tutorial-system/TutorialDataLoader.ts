import type { World } from '../../entities/World';
import type { ComponentKey } from '../../keys';
import { DataLoader } from '../load-system/DataLoader';
import { Tutorial, TutorialStep, type TutorialStepOptions } from './Tutorial';
import type { SavedTutorial, TutorialComponent } from './TutorialComponent';

export interface TutorialRecord extends Partial<SavedTutorial> {
  /** As a rule the steps come from the registry. */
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
