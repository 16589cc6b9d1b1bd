import type { WindowComponent } from '@quorvane/playrig';
import { CompletionLayoutComponent } from '../../../windows/events/CompletionLayoutComponent';
import { BaseWindowAction } from '../BaseWindowAction';

/** Announces the next chapter; its only button closes the window. Not used yet. */
export class ChapterNextWindowAction extends BaseWindowAction {
  protected override _configureWindow(window: WindowComponent): void {
    window.events.on(CompletionLayoutComponent.EVENT_BACK_TO_LAST_ROOM, () => this.closeWindow(window));
  }
}
