import type { EventKey } from '@quorvane/corebits';
import { WindowComponent, WindowLayoutComponent } from '@quorvane/playrig';
import { type Button, component, type Node, NodeEvent } from '@quorvane/stage';

export type SocialLogin = 'google' | 'apple' | 'microsoft' | 'facebook';

/** Shows the services with which the player can sign in. */
@component('LoginSocialLayoutComponent', {
  menu: 'Ruzid/Common/Windows/Layouts/LoginSocialLayoutComponent',
})
export class LoginSocialLayoutComponent extends WindowLayoutComponent {
  /** Emitted with the service's name. */
  static readonly EVENT_LOGIN_SOCIAL_TYPE = Symbol('LoginSocialLayoutComponent.EVENT_LOGIN_SOCIAL_TYPE');

  /** A tap on it closes the window. */
  _background: Button | null = null;
  _googleBtn: Node | null = null;
  _appleBtn: Node | null = null;
  _microsoftBtn: Node | null = null;
  _facebookBtn: Node | null = null;

  override onLoad(): void {
    this.#tellOnTap(this._background?.node, WindowComponent.EVENT_CLOSE);
    const nodes: Record<SocialLogin, Node | null> = {
      google: this._googleBtn,
      apple: this._appleBtn,
      microsoft: this._microsoftBtn,
      facebook: this._facebookBtn,
    };
    for (const [name, node] of Object.entries(nodes)) {
      this.#tellOnTap(node, LoginSocialLayoutComponent.EVENT_LOGIN_SOCIAL_TYPE, name);
    }
  }

  #tellOnTap(node: Node | null | undefined, event: EventKey, data?: string): void {
    node?.on(NodeEvent.TOUCH_END, () => this.tellWindow(event, data), this);
  }
}
