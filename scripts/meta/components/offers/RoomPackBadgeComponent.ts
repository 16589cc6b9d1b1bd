import { Inject } from '@quorvane/corebits';
import { type Button, Component, component, globalEvents, type Node, record } from '@quorvane/stage';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { runAction } from '#scripts/common/runAction';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { rooms } from '#scripts/configs/meta/rooms';
import type { RoomOffersModule } from '../../modules/room-offers/RoomOffersModule';
import type { RoomPreviewComponent } from '../interface/RoomPreviewComponent';
import { NodeAnalyticsComponent } from '../NodeAnalyticsComponent';

@record
export class RoomPackBadgeConfig {
  constructor(
    public roomId: number = rooms.officeStudio,
    public icon: Node | null = null,
  ) {}
}

/** Leads to the pack that is offered for the player's latest room. */
@component('RoomPackBadgeComponent')
export class RoomPackBadgeComponent extends Component {
  _config: RoomPackBadgeConfig[] = [];
  /** Holds an icon for each room. */
  _button: Button | null = null;
  /** Shows the room on an icon that several rooms share. */
  _preview: RoomPreviewComponent | null = null;
  @Inject('RoomOffersModule') private readonly _roomOffersModule!: RoomOffersModule;

  override onLoad(): void {
    globalEvents.on(InterfaceEvents.OFFER_PURCHASED, this.#hideWhenBought, this);
    const pack = this._roomOffersModule.getRoomPackWindowContent();
    this.node.active = Boolean(pack);
    if (!pack) return;
    for (const icon of this._button?.node.children ?? []) icon.active = false;
    const badge = this._config.find(({ roomId }) => roomId === pack.roomId);
    if (badge?.icon) badge.icon.active = true;
    void this._preview?.setPreview(pack.roomId);
    this.getComponentInChildren(NodeAnalyticsComponent)?.setInfo(pack.offerId);
  }

  /** The button calls it by name. */
  handleClick(): void {
    void runAction(ACTIONS.TRY_SHOW_ROOM_PACK_WINDOW);
  }

  /** Hides the badge once the pack is bought. The next pack comes with the next scene. */
  #hideWhenBought(): void {
    if (!this._roomOffersModule.getRoomPackWindowContent()) this.node.active = false;
  }
}
