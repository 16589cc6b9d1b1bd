import type { WindowComponent } from '@quorvane/playrig';
import { WebViewWindowLayoutComponent } from '../../windows/system/WebViewWindowLayoutComponent';
import { BaseWindowAction, type BaseWindowActionOptions } from './BaseWindowAction';

export interface ShowWebViewWindowActionOptions extends BaseWindowActionOptions {
  url?: string;
}

/** Shows a page of the web where players can't leave the game. */
export class ShowWebViewWindowAction extends BaseWindowAction {
  private readonly url: string | undefined;

  constructor(options: ShowWebViewWindowActionOptions) {
    super(options);
    this.url = options.url;
  }

  protected override _configureWindow(window: WindowComponent): void {
    window.getLayout('content', WebViewWindowLayoutComponent)?.setContent({ url: this.url });
  }
}
