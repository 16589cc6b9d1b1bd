import type { LayoutOptions } from '@quorvane/playrig';
import { component } from '@quorvane/stage';
import type { ExtendedButtonControlComponent } from '../../components/ExtendedButtonControlComponent';
import { type FriendRowContent, FriendsListUserItemComponent } from './FriendsListUserItemComponent';

/** A friend who asks for energy. */
@component('FriendsListMessageSendItemComponent', {
  menu: 'Ruzid/Common/Windows/Layouts/Friends/FriendsListMessageSendItemComponent',
})
export class FriendsListMessageSendItemComponent extends FriendsListUserItemComponent {
  static readonly EVENT_SEND_CLICK = Symbol('FriendsListMessageSendItemComponent.EVENT_SEND_CLICK');

  _sendButton: ExtendedButtonControlComponent | null = null;

  override initialize(options?: LayoutOptions): void {
    super.initialize(options);
    this._emitOnClick(this._sendButton, FriendsListMessageSendItemComponent.EVENT_SEND_CLICK);
    this._hintWhenDisabled(this._sendButton, 'sendButtonLimitMessage');
  }

  override setContent(content: FriendRowContent & { sendAvailable?: boolean }): void {
    super.setContent(content);
    if (content.sendAvailable !== undefined) this._sendButton?.setInteractable(content.sendAvailable);
  }
}
