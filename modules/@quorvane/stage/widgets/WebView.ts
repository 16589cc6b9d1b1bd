import { Component, component } from '../nodes';
import { watched } from './fields';
import { pageParts } from './pageParts';

/** Shows another page over its node's box. */
@component('WebView')
export class WebView extends Component {
  @watched url = '';
  #close: (() => void) | null = null;

  override onEnable(): void {
    this.open();
  }
  override onDisable(): void {
    this.close();
  }

  fieldChanged(): void {
    if (this.isRunning) this.open();
  }

  private open(): void {
    this.close();
    if (this.url !== '') this.#close = pageParts().openWebFrame(this);
  }

  private close(): void {
    this.#close?.();
    this.#close = null;
  }
}
