import type { ActionId, ActionManager } from '@quorvane/playrig';
import type { State } from '@quorvane/tesselix/engine';
import {
  AnimationData,
  DummyAnimation,
  FunctionAnimation,
  GameActionBuilder,
  GroupAnimation,
} from '@quorvane/tesselix/view';

export interface RunActionOptions {
  actionManager: Pick<ActionManager, 'run'>;
  action: ActionId;
  options?: object;
  /** The board goes on while the action runs. */
  async?: boolean;
}

/** Seconds. The action may open a window, and the player takes his time there. */
const PATIENCE = 600;

/** Runs an action of the game as a step among the animations. */
export class RunActionActionBuilder extends GameActionBuilder {
  constructor(private readonly _options: RunActionOptions) {
    super({});
  }

  override build(...states: (State | null)[]): AnimationData[][] {
    const step = new FunctionAnimation(() => this._processRun(states), PATIENCE);
    const group = new GroupAnimation([new DummyAnimation(), step], this._options.async);
    return [[new AnimationData(null, group)]];
  }

  protected _processRun(states: readonly (State | null)[], extraOptions: object = {}): Promise<unknown> {
    const { actionManager, action, options } = this._options;
    return actionManager.run(action, { ...options, states, ...extraOptions });
  }
}
