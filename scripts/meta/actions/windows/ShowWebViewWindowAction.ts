import type { WindowComponent } from '@quorvane/playrig';
import { WebViewWindowLayoutComponent } from '../../windows/system/WebViewWindowLayoutComponent';
import { BaseWindowAction, type BaseWindowActionOptions } from './BaseWindowAction';

export interface ShowWebViewWindowActionOptions extends BaseWindowActionOptions {
  url?: string;
}

/** Shows a web page inside the game, for places where players can't leave it. */
export class ShowWebViewWindowAction extends BaseWindowAction<ShowWebViewWindowActionOptions> {
  protected override _configureWindow(window: WindowComponent): void {
    window.getLayout('content', WebViewWindowLayoutComponent)?.setContent({ url: this.options.url });
  }
}
