import { reportError } from '@quorvane/stage';
import { GameActionSystem } from '@quorvane/tesselix/view';

/** Also emits an event in each pass of the rules, before the animations of the run play. */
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
