import {
  type ActionId,
  type ActionManager,
  type Scenario,
  ScenarioBuilder,
  ScenarioProducer,
  type ScenarioStep,
} from '@quorvane/playrig';

export interface ActionStep extends ScenarioStep {
  /** Of the action. */
  key: ActionId;
  options?: object;
}

/** Runs a game action and waits for its end. */
export class ActionScenarioProducer extends ScenarioProducer {
  constructor(private readonly _actionManager: Pick<ActionManager, 'run'>) {
    super();
  }

  override produce(step: ActionStep): Scenario {
    return new ScenarioBuilder()
      .addAction(() => (this._canRun(step) ? this._actionManager.run(step.key, step.options) : null))
      .build();
  }

  /** Asked when the step plays. */
  protected _canRun(_step: ActionStep): boolean {
    return true;
  }
}
