import { type Scenario, ScenarioBuilder, ScenarioProducer, type ScenarioStep } from '@quorvane/playrig';
import { Input, type InputOptions, type InputSystem, type PipelineSystem } from '@quorvane/tesselix/engine';

interface InputStep extends ScenarioStep {
  input?: InputOptions;
}

/** Lets a tutorial send input to the board, even while the player can't. */
export class InputSystemScenarioProducer extends ScenarioProducer {
  constructor(
    private readonly _inputSystem: InputSystem,
    private readonly _pipelineSystem: PipelineSystem,
  ) {
    super();
  }

  override produce({ input }: InputStep): Scenario {
    return new ScenarioBuilder()
      .addAction(() => {
        if (this._inputSystem.process(new Input(input), true)) this._pipelineSystem.process();
      })
      .build();
  }
}
