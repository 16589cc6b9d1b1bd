import { WindowLayoutComponent } from '@quorvane/playrig';
import { component, reportError, type WebView } from '@quorvane/stage';

/** Shows a web page inside the game. */
@component('WebViewWindowLayoutComponent')
export class WebViewWindowLayoutComponent extends WindowLayoutComponent {
  _webView: WebView | null = null;

  override setContent({ url }: { url?: string }): void {
    if (url && this._webView) this._webView.url = url;
  }

  /** For prefabs with a close button of their own. At present the window's frame has one instead. */
  closeWindow(): void {
    this.window?.emitEventClose().catch(reportError);
  }
}
