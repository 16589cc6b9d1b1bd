import { component, globalEvents, globals } from '@quorvane/stage';
import { findShop } from '#scripts/common/findShop';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { NodeAnalyticsComponent } from '#scripts/meta/components/NodeAnalyticsComponent';
import type { EventGame } from '#scripts/meta/modules/events/EventGame';
import type { shopManagerComponent } from '../../shop/shopManagerComponent';
import { eventWindowOpenInterfaceMetaComponent } from './eventWindowOpenInterfaceMetaComponent';

/** Opens the offers of an event. */
@component('eventOfferOpenInterfaceMetaComponent', { menu: 'Ruzid/Common/Interface/EventOfferOpen' })
export class eventOfferOpenInterfaceMetaComponent extends eventWindowOpenInterfaceMetaComponent {
  protected shop: shopManagerComponent | null = null;

  override onLoad(): void {
    this.shop = findShop();
    super.onLoad();
    globalEvents.on(InterfaceEvents.OFFER_PURCHASED, this.updateVisibility, this);
  }

  override start(): void {
    super.start();
    if (this.eventGame)
      this.getComponentInChildren(NodeAnalyticsComponent)?.setInfo(this.eventGame.eventName);
  }

  override updateVisibility(): void {
    const event = this.eventGame;
    if (!event) return;
    this.node.active =
      this.isShown(event) &&
      isOfferedHere(event) &&
      this.shop?.isEventPackSaleAllowed(event.eventName) === true;
  }

  /** The button calls it by name. */
  async onEventOfferClick(): Promise<void> {
    const event = this.eventGame;
    const action = event?.config.showEventOfferWindowAction;
    if (event && action && this.isShown(event)) await this.runAlone(action);
  }
}

/** The list of allowed rooms takes precedence over that of banned ones. */
function isOfferedHere({ config }: EventGame): boolean {
  const room = globals.currentRoom?.configId ?? -1;
  const { eventOfferWindowAvailableInRooms: allowed = [], eventOfferWindowUnavailableInRooms: banned = [] } =
    config;
  return allowed.length > 0 ? allowed.includes(room) : !banned.includes(room);
}
