import type { WindowComponent } from '@quorvane/playrig';
import { CompletionLayoutComponent } from '../../../windows/events/CompletionLayoutComponent';
import { BaseWindowAction } from '../BaseWindowAction';

/** Announces the next chapter; its only button closes the window. Not used yet, nor are its slots. */
export class ChapterNextWindowAction extends BaseWindowAction {
  static readonly CALLER_REWARD = Symbol('ChapterNextWindowAction.CALLER_REWARD');
  static readonly CALLER_SHARE = Symbol('ChapterNextWindowAction.CALLER_SHARE');
  static readonly CALLER_BACK_TO_LAST_ROOM = Symbol('ChapterNextWindowAction.CALLER_BACK_TO_LAST_ROOM');

  protected override _configureWindow(window: WindowComponent): void {
    window.events.on(CompletionLayoutComponent.EVENT_BACK_TO_LAST_ROOM, () => this.closeWindow(window));
  }
}
