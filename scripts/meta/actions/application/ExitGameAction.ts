import { Action } from '@quorvane/playrig';
import { director, system } from '@quorvane/stage';

export class ExitGameAction extends Action {
  override async run(): Promise<void> {
    director.pause();
    system.exit();
  }
}
