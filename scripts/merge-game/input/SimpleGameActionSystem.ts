import { reportError } from '@quorvane/stage';
import { GameActionSystem } from '@quorvane/tesselix/view';

/** Also emits an event when the rules run, before any of the result is shown. */
export class SimpleGameActionSystem extends GameActionSystem {
  static readonly EVENT_START = 'start';

  override process(): boolean {
    try {
      this.events.emit(SimpleGameActionSystem.EVENT_START).catch(reportError);
    } catch (error) {
      reportError(error);
    }
    return super.process();
  }
}
