import { EventObject } from '@quorvane/corebits';
import type { SceneManagerContext } from '../scene-manager/SceneManagerContext';
import type { StateMachineController } from '../utils/state-machine/StateMachineController';
import type { GameLoaderContext } from './GameLoaderContext';

interface Collaborators {
  context: GameLoaderContext;
  stateMachine: StateMachineController<GameLoaderContext>;
}

/** Gets into memory what the next scene needs, step by step. */
export class GameLoaderController extends EventObject {
  private readonly context: GameLoaderContext;
  private readonly stateMachine: StateMachineController<GameLoaderContext>;

  constructor({ context, stateMachine }: Collaborators) {
    super();
    this.context = context;
    this.stateMachine = stateMachine;
    stateMachine.start();
  }

  async doLoad(sceneManagerContext: SceneManagerContext): Promise<void> {
    this.context.setSceneManagerContext(sceneManagerContext);
    try {
      await this.stateMachine.next();
    } catch (error) {
      // The next load must begin with the first step.
      await this.stateMachine.recover();
      throw error;
    }
  }
}
