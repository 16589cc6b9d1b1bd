import { WindowLayoutComponent } from '@quorvane/playrig';
import { component, type Node, tween } from '@quorvane/stage';

/** A speech bubble that pops up. It is still registered under its older name. Not used yet. */
@component('BoardGameEndCardLayoutComponent', { menu: 'Windows/BoardGameEndCardLayoutComponent' })
export class ChatBubbleWindowLayoutComponent extends WindowLayoutComponent {
  _bubble: Node | null = null;

  override onLoad(): void {
    if (!this._bubble) return;
    tween(this._bubble).delay(0.4).to(0.4, { scaleX: 1, scaleY: 1 }, { easing: 'backOut' }).start();
  }
}
