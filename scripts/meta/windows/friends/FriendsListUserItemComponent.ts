import type { EventKey } from '@quorvane/corebits';
import { WindowLayoutComponent } from '@quorvane/playrig';
import { component, type Sprite } from '@quorvane/stage';
import type { TextKey } from '#assets/locales/TextKey';
import { type LocalisedLabel, showRaw } from '#scripts/common/LocalisedLabel';
import { ExtendedButtonControlComponent } from '../../components/ExtendedButtonControlComponent';
import { loadAvatar } from './avatars';

export interface FriendRowContent {
  label?: string;
  subLabel?: string;
  /** The picture's address. */
  avatar?: string;
  /** Passed along with the events of the row's buttons. */
  payload?: unknown;
}

/** A row with a friend's name and picture. Rows with buttons extend it. */
@component('FriendsListUserItemComponent')
export class FriendsListUserItemComponent extends WindowLayoutComponent {
  /** Emitted with the button's node, and the text key of why it can't be pressed. */
  static readonly EVENT_SHOW_BUTTON_HINT = Symbol('FriendsListUserItemComponent.EVENT_SHOW_BUTTON_HINT');

  _mainLabel: LocalisedLabel | null = null;
  _subLabel: LocalisedLabel | null = null;
  _avatar: Sprite | null = null;
  protected _payload: unknown;

  override setContent({ label, subLabel, avatar, payload }: FriendRowContent): void {
    if (label) showRaw(this._mainLabel, label);
    if (subLabel) showRaw(this._subLabel, subLabel);
    if (avatar) this.#showAvatar(avatar).catch((error) => console.warn(`No picture of ${label}:`, error));
    if (payload !== undefined) this._payload = payload;
  }

  /** The button shows its spinner until the listeners are done. */
  protected _emitOnClick(
    button: ExtendedButtonControlComponent | null,
    event: EventKey,
    data: () => readonly unknown[] = () => [],
  ): void {
    button?.events.on(ExtendedButtonControlComponent.EVENT_CLICK, () =>
      this.window?.events.emit(event, this._payload, ...data()),
    );
  }

  protected _hintWhenDisabled(button: ExtendedButtonControlComponent | null, key: TextKey): void {
    button?.events.on(ExtendedButtonControlComponent.EVENT_CLICK_DISABLED, () =>
      this.window?.events.emit(FriendsListUserItemComponent.EVENT_SHOW_BUTTON_HINT, button.node, key),
    );
  }

  async #showAvatar(address: string): Promise<void> {
    const picture = await loadAvatar(address);
    if (this._avatar?.isValid) this._avatar.spriteFrame = picture;
  }
}
