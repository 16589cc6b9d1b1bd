import { Action, type ActionOptions } from '@quorvane/playrig';
import { director, globalEvents } from '@quorvane/stage';
import { ActionEvents } from '../../../common/ActionEvents';

export interface LoadSceneActionOptions extends ActionOptions {
  sceneName: string;
}

/** Changes the scene at once, without curtain and loading screen. */
export class LoadSceneAction extends Action {
  private readonly sceneName: string;

  constructor(options: LoadSceneActionOptions) {
    super(options);
    this.sceneName = options.sceneName;
  }

  override async run(): Promise<void> {
    globalEvents.emit(ActionEvents.LOAD_SCENE, { scene: this.sceneName });
    await new Promise<void>((resolve, reject) => {
      director.loadScene(this.sceneName, (error) => (error ? reject(error) : resolve()));
    });
  }
}
