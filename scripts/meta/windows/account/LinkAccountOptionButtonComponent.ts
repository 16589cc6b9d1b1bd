import { ButtonControlComponent, WindowLayoutComponent } from '@quorvane/playrig';
import { component } from '@quorvane/stage';
import type { TextKey } from '#assets/locales/TextKey';
import type { LocalisedLabel } from '#scripts/common/LocalisedLabel';
import type { AuthEntry } from '#scripts/legacy/components/saved-data/SavedData';
import { AuthConfig } from '#scripts/user/AuthConfig';
import { ExtendedButtonControlComponent } from '../../components/ExtendedButtonControlComponent';

const { BINDED_STATUS, UNBINDED_STATUS, WAIT_UNBIND_STATUS } = AuthConfig;

/** The button that links or unlinks one account. Disabled until the backend has confirmed the last change. */
@component('LinkAccountOptionButtonComponent', {
  menu: 'Ruzid/Common/Windows/Layouts/LinkAccountOptionButtonComponent',
})
export class LinkAccountOptionButtonComponent extends WindowLayoutComponent {
  /** Emitted with `{ userAuthData }`. */
  static readonly EVENT_USER_LINK_DATA = Symbol('LinkAccountOptionButtonComponent.EVENT_USER_LINK_DATA');

  _label: LocalisedLabel | null = null;
  _linkLabelKey: TextKey = 'linkAccount';
  _unlinkLabelKey: TextKey = 'unlinkAccount';

  override setContent(userAuthData: AuthEntry): void {
    const { status, type } = userAuthData;
    const isLinked = status === BINDED_STATUS || status === WAIT_UNBIND_STATUS;
    this._label?.setString(isLinked ? this._unlinkLabelKey : this._linkLabelKey);
    const button = this.getComponent(ExtendedButtonControlComponent);
    if (!button) return;
    button.icon = type;
    button.setInteractable(status === BINDED_STATUS || status === UNBINDED_STATUS);
    button.events.on(ButtonControlComponent.EVENT_CLICK, () =>
      this.emitWindowEvent({ userAuthData }, LinkAccountOptionButtonComponent.EVENT_USER_LINK_DATA),
    );
  }
}
