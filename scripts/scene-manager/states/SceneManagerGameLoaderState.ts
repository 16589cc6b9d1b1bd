import { Inject } from '@quorvane/corebits';
import type { GameLoaderController } from '#scripts/game-loader/GameLoaderController';
import { BaseState } from '#scripts/utils/state-machine/BaseState';
import type { SceneManagerContext } from '../SceneManagerContext';

/** Loads everything that the next scene shows. */
export class SceneManagerGameLoaderState extends BaseState<SceneManagerContext> {
  @Inject('GameLoader') private readonly gameLoader!: GameLoaderController;

  override async guard(): Promise<boolean> {
    return this.context.loadSceneOptions !== null;
  }

  override async enter(): Promise<void> {
    await this.gameLoader.doLoad(this.context);
  }
}
