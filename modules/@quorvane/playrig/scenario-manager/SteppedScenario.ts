import { director } from '@quorvane/stage';
import type { Action } from '../action-manager';
import { Scenario } from './Scenario';

/** A whole scenario. If it fails or its scene ends, its steps no longer change the screen. */
export class SteppedScenario extends Scenario {
  constructor(
    groups: readonly Action[],
    private readonly steps: readonly Action[],
    private readonly giveBack: () => void,
  ) {
    super(groups);
  }

  override async run(): Promise<void> {
    const forget = director.scene?.whenDestroyed(() => this.callOff());
    try {
      await super.run();
    } catch (error) {
      this.callOff();
      this.giveBack();
      throw error;
    } finally {
      forget?.();
    }
  }

  override callOff(): void {
    for (const step of this.steps) if (step instanceof Scenario) step.callOff();
  }
}
