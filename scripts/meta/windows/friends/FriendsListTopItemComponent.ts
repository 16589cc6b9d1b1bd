import type { IconComponent, LayoutOptions } from '@quorvane/playrig';
import { component, type Node } from '@quorvane/stage';
import { type LocalisedLabel, showRaw } from '#scripts/common/LocalisedLabel';
import type { ExtendedButtonControlComponent } from '../../components/ExtendedButtonControlComponent';
import { type FriendRowContent, FriendsListUserItemComponent } from './FriendsListUserItemComponent';

export interface ChartRowContent extends FriendRowContent {
  /** From 1. */
  place?: number;
  level?: number;
  /** Whether this is the player himself. */
  selected?: boolean;
  buttonsAvailable?: boolean;
  sendAvailable?: boolean;
  requestAvailable?: boolean;
}

/** The first places have a medal instead of a number. */
const MEDAL_COUNT = 3;

/** A friend's place in the chart, with buttons to send energy or ask for it. */
@component('FriendsListTopItemComponent', {
  menu: 'Ruzid/Common/Windows/Layouts/Friends/FriendsListTopItemComponent',
})
export class FriendsListTopItemComponent extends FriendsListUserItemComponent {
  static readonly EVENT_SEND_CLICK = Symbol('FriendsListTopItemComponent.EVENT_SEND_CLICK');
  static readonly EVENT_REQUEST_CLICK = Symbol('FriendsListTopItemComponent.EVENT_REQUEST_CLICK');

  _backgroundIcon: IconComponent | null = null;
  _placeIcon: IconComponent | null = null;
  _placeLabel: LocalisedLabel | null = null;
  _levelLabel: LocalisedLabel | null = null;
  _buttonsNode: Node | null = null;
  _sendButton: ExtendedButtonControlComponent | null = null;
  _requestButton: ExtendedButtonControlComponent | null = null;

  override initialize(options?: LayoutOptions): void {
    super.initialize(options);
    this._emitOnClick(this._sendButton, FriendsListTopItemComponent.EVENT_SEND_CLICK);
    this._hintWhenDisabled(this._sendButton, 'sendButtonLimitMessage');
    this._emitOnClick(this._requestButton, FriendsListTopItemComponent.EVENT_REQUEST_CLICK);
    this._hintWhenDisabled(this._requestButton, 'requestButtonLimitMessage');
  }

  override setContent(content: ChartRowContent): void {
    super.setContent(content);
    const { place, level, selected, buttonsAvailable, sendAvailable, requestAvailable } = content;
    if (place !== undefined) this.#showPlace(place);
    if (level !== undefined) showRaw(this._levelLabel, level);
    if (selected !== undefined && this._backgroundIcon) {
      this._backgroundIcon.icon = selected ? 'selected' : 'default';
    }
    if (buttonsAvailable !== undefined && this._buttonsNode) this._buttonsNode.active = buttonsAvailable;
    if (sendAvailable !== undefined) this._sendButton?.setInteractable(sendAvailable);
    if (requestAvailable !== undefined) this._requestButton?.setInteractable(requestAvailable);
  }

  #showPlace(place: number): void {
    const hasMedal = place <= MEDAL_COUNT;
    // If the icon has no picture for a key, it hides itself.
    if (this._placeIcon) this._placeIcon.icon = hasMedal ? String(place) : '';
    if (!this._placeLabel) return;
    this._placeLabel.node.active = !hasMedal;
    if (!hasMedal) showRaw(this._placeLabel, place);
  }
}
