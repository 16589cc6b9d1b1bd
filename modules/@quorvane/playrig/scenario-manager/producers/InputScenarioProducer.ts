import type { Scenario } from '../Scenario';
import type { ScenarioStep } from '../ScenarioStep';
import { TargetScenarioProducer } from './TargetScenarioProducer';

export interface InputStep extends ScenarioStep {
  /**
   * "lock" blocks all touches until "unlock", except on attached targets: "attach" lets touches reach the
   * targets, "detach" ends that. "wait" waits for a tap on a target, or anywhere if none are given.
   */
  action?: 'wait' | 'attach' | 'detach' | 'lock' | 'unlock';
  targets?: readonly unknown[];
  /** Seconds until the action begins. */
  delay?: number;
}

/** Controls what the player can touch, and can wait for a tap. */
export class InputScenarioProducer extends TargetScenarioProducer {
  override produce({ action, targets = [], delay }: InputStep): Scenario {
    const builder = this._createBuilder();
    if (delay) builder.addDelay(delay);
    if (action === 'wait') builder.addWaitInput(targets);
    if (action === 'attach') builder.attachInput(targets);
    if (action === 'detach') builder.detachInput(targets);
    if (action === 'lock') builder.lockInput();
    if (action === 'unlock') builder.unlockInput();
    return builder.build();
  }
}
