import { reportError } from '@quorvane/stage';
import type { State } from '../../engine';
import { FunctionAnimation } from '../animations';
import { AnimationData, GameActionBuilder } from '../game-actions';

interface Scenario {
  run(): Promise<unknown>;
}

/** Builds playable scenarios from their descriptions. */
export interface ScenarioSource {
  createScenario(config: unknown): Scenario;
}

interface TutorialStepRecord {
  type: string;
  /** The board goes on while the scenario plays. */
  async?: boolean;
  /** The description of the scenario. */
  data?: unknown;
}

/** Plays the scenarios of a tutorial. */
export class ScenarioGameActionBuilder extends GameActionBuilder {
  static readonly TYPE = 'scenario';

  constructor(private readonly _scenarioManager: ScenarioSource) {
    super();
  }

  override build(state: State<TutorialStepRecord> | null): AnimationData[][] {
    if (state?.data?.type !== ScenarioGameActionBuilder.TYPE) return [];
    const { async: isAsync, data } = state.data;
    const scenario = this._create(data);
    if (!scenario) return [];
    const play = (): Promise<unknown> | void => {
      if (!isAsync) return scenario.run();
      scenario.run().catch(reportError);
    };
    // The player may read for as long as they like.
    return [[new AnimationData(null, new FunctionAnimation(play, Number.POSITIVE_INFINITY))]];
  }

  /** A faulty tutorial must not stop the board. */
  private _create(data: unknown): Scenario | null {
    try {
      return this._scenarioManager.createScenario(data);
    } catch (error) {
      reportError(error);
      return null;
    }
  }
}
