import { Action } from '@quorvane/playrig';
import { system } from '@quorvane/stage';

/** The page or the app begins anew. */
export class RestartGameAction extends Action {
  override async run(): Promise<void> {
    system.restart();
  }
}
