import { EventObject } from '@quorvane/corebits';
import { director, type Scene } from '@quorvane/stage';
import type { GameLoaderController } from '#scripts/game-loader/GameLoaderController';
import type { StateMachineController } from '#scripts/utils/state-machine/StateMachineController';
import { abortSceneChange } from './abortSceneChange';
import { askForInterstitials } from './askForInterstitials';
import type { ILoadSceneOptions } from './ILoadSceneOptions';
import type { SceneManagerContext } from './SceneManagerContext';
import { isBootScene, type SceneName } from './SceneName';
import { SceneManagerIdleState } from './states/SceneManagerIdleState';

interface Dependencies {
  gameLoader: GameLoaderController;
  context: SceneManagerContext;
  stateMachine: StateMachineController<SceneManagerContext>;
}

/** Changes scenes one after the other, in the order in which they were asked for. */
export class SceneManagerController extends EventObject {
  private readonly context: SceneManagerContext;
  private readonly stateMachine: StateMachineController<SceneManagerContext>;
  private readonly gameLoader: GameLoaderController;
  /** The turn of the latest request. Turns are numbered from 0. */
  private lastTurn = -1;
  /** The turn of the change that may run now. */
  private servedTurn = 0;

  constructor({ context, stateMachine, gameLoader }: Dependencies) {
    super();
    this.gameLoader = gameLoader;
    this.context = context;
    this.stateMachine = stateMachine;
    stateMachine.start();
  }

  /** Whether another change follows the one under way. */
  get hasNext(): boolean {
    return this.servedTurn < this.lastTurn;
  }

  /** Completes with the new scene when the curtain is open. For the launch scene, it stays closed. */
  async loadScene(options: ILoadSceneOptions): Promise<Scene | null> {
    // On the first load, `SceneManagerFinishState` asks for the ads, once the player has seen the game.
    if (options.isFirstLoad !== true && !isBootScene(options.sceneName)) {
      askForInterstitials(this.context.actionManager, options);
    }
    const turn = ++this.lastTurn;
    await this.waitForTurn(turn);
    try {
      return await this.change(options);
    } finally {
      // Waiting changes must get their turn even if this one failed.
      this.servedTurn++;
    }
  }

  private async change(options: ILoadSceneOptions): Promise<Scene | null> {
    const full = { ...this.defaultOptions(options.sceneName), ...options };
    if (director.paused) throw new Error('Scene manager cannot be used while the game is paused');
    this.context.reset();
    this.context.updateSceneOptions(full);
    try {
      await this.stateMachine.next();
    } catch (error) {
      await abortSceneChange(this.context, this.stateMachine);
      throw error;
    }
    // The machine doesn't throw if it refuses a state.
    if (!this.context.loadedScene) await abortSceneChange(this.context, this.stateMachine);
    return this.context.loadedScene;
  }

  private defaultOptions(next: SceneName): Partial<ILoadSceneOptions> {
    const isBooting = isBootScene(director.scene?.name);
    // If everything is already loaded, a bar would only hold the player up.
    const hasToLoad = !this.gameLoader.lookAhead.isReady(next);
    return {
      enableProgress: isBooting ? this.context.sdks.platform.hasLoadingProgress() : hasToLoad,
      showPercent: true,
      showAgeRating: isBooting ? this.context.needAgeRating.get() : false,
    };
  }

  private async waitForTurn(turn: number): Promise<void> {
    const isIdle = (): boolean => this.stateMachine.getCurrentState() instanceof SceneManagerIdleState;
    while (!isIdle() || this.servedTurn !== turn) {
      await new Promise<void>((resolve) => director.afterUpdate(resolve));
    }
  }
}

declare module '#scripts/common/services' {
  interface Services {
    SceneManager: SceneManagerController;
  }
}
