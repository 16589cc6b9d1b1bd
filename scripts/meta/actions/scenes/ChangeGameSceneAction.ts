import { Action } from '@quorvane/playrig';

/** Scenes change through the scene manager; old configurations that still ask here must hear of it. */
export class ChangeGameSceneAction extends Action {
  override run(): Promise<never> {
    return Promise.reject(new Error('DEPRECATED'));
  }
}
