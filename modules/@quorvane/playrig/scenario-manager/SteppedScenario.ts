import { director } from '@quorvane/stage';
import type { Action } from '../action-manager';
import { Scenario } from './Scenario';

/**
 * Plays groups of steps. If one fails or the scene is destroyed, those of `steps` that are scenarios are
 * cancelled. After a failure, `undo` also reverts what they and earlier scenarios have left on the screen.
 */
export class SteppedScenario extends Scenario {
  constructor(
    groups: readonly Action[],
    private readonly steps: readonly Action[],
    private readonly undo: () => void,
  ) {
    super(groups);
  }

  override async run(): Promise<void> {
    const unsubscribe = director.scene?.whenDestroyed(() => this.cancel());
    try {
      await super.run();
    } catch (error) {
      this.cancel();
      this.undo();
      throw error;
    } finally {
      unsubscribe?.();
    }
  }

  override cancel(): void {
    for (const step of this.steps) if (step instanceof Scenario) step.cancel();
  }
}
