import {
  type Scenario,
  ScenarioBuilder,
  ScenarioProducer,
  type ScenarioStep,
  type ScenarioTargetResolver,
} from '@quorvane/playrig';
import { Changes } from './Changes';

interface ToggleNodeStep extends ScenarioStep {
  status: boolean;
  targets: readonly unknown[];
}

/** Shows or hides nodes. */
export class ToggleNodeScenarioProducer extends ScenarioProducer {
  private readonly _changes = new Changes();

  constructor(private readonly _targetResolver: ScenarioTargetResolver) {
    super();
  }

  override produce({ status, targets }: ToggleNodeStep): Scenario {
    return new ScenarioBuilder()
      .addAction(() => {
        for (const node of this._targetResolver.resolveTargets(targets)) {
          this._changes.set(node, 'active', status);
        }
      })
      .build();
  }

  override giveBack(): void {
    this._changes.undoAll();
  }
}
