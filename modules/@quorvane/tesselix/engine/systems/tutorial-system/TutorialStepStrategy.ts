import type { World } from '../../entities/World';
import type { TutorialStep } from './Tutorial';

/** Plays one type of steps. What it returns is announced; null: not yet. */
export class TutorialStepStrategy {
  start(_step: TutorialStep, _world: World): unknown {
    return null;
  }

  complete(_step: TutorialStep, _world: World): unknown {
    return null;
  }
}
