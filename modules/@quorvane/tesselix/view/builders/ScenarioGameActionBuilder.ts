import { reportError } from '@quorvane/stage';
import type { State } from '../../engine';
import { FunctionAnimation } from '../animations';
import { AnimationData, GameActionBuilder } from '../game-actions';

/** Builds playable scenarios from their descriptions. */
export interface ScenarioSource {
  createScenario(config: unknown): { run(): Promise<unknown> };
}

interface TutorialStepRecord {
  type: string;
  /** The board goes on while the scenario plays. */
  async?: boolean;
  data?: unknown;
}

/** Plays the scenarios of a tutorial. */
export class ScenarioGameActionBuilder extends GameActionBuilder {
  static readonly TYPE = 'scenario';

  constructor(private readonly _scenarioManager: ScenarioSource) {
    super({});
  }

  override build(state: State<TutorialStepRecord> | null): AnimationData[][] {
    if (state?.data?.type !== ScenarioGameActionBuilder.TYPE) return [];
    const { async: isAsync, data } = state.data;
    const scenario = this._scenarioManager.createScenario(data);
    const play = (): Promise<unknown> | void => {
      if (!isAsync) return scenario.run();
      scenario.run().catch(reportError);
    };
    // The player may read for as long as he likes.
    return [[new AnimationData(null, new FunctionAnimation(play, Number.POSITIVE_INFINITY))]];
  }
}
