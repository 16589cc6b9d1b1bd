import { TutorialScenarioBuilder } from '../builders';
import type { Scenario } from '../Scenario';
import type { ScenarioStep } from '../ScenarioStep';
import { BaseScenarioProducer } from './BaseScenarioProducer';

export interface BackdropStep extends ScenarioStep {
  action?: 'show' | 'hide';
  /** Seconds until the action begins. */
  delay?: number;
}

/** Dims the screen and lights it up again. */
export class BackdropScenarioProducer extends BaseScenarioProducer {
  override produce({ action, delay }: BackdropStep): Scenario {
    const builder = new TutorialScenarioBuilder({
      backdropManager: this._backdropManager,
      changes: this._changes,
    });
    if (delay) builder.addDelay(delay);
    if (action === 'show') builder.showBackdrop();
    if (action === 'hide') builder.hideBackdrop();
    return builder.build();
  }
}
