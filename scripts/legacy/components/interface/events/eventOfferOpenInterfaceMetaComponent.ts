import { component, globalEvents, globals } from '@quorvane/stage';
import { InterfaceEvents } from '#scripts/meta/components/helpers/InterfaceEvents';
import { NodeAnalyticsComponent } from '#scripts/meta/components/NodeAnalyticsComponent';
import '../../meta/roomNotes';
import type { HudEvent } from '../HudEvent';
import { eventWindowOpenInterfaceMetaComponent } from './eventWindowOpenInterfaceMetaComponent';
import { findHudShop, type HudShop } from './HudShop';

/** What an event has to sell. */
@component('eventOfferOpenInterfaceMetaComponent', { menu: 'Ruzid/Common/Interface/EventOfferOpen' })
export class eventOfferOpenInterfaceMetaComponent extends eventWindowOpenInterfaceMetaComponent {
  protected shop: HudShop | null = null;

  override onLoad(): void {
    this.shop = findHudShop();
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

/** Of the two lists of rooms the first one goes before the other. */
function isOfferedHere({ config }: HudEvent): boolean {
  const room = globals.currentRoom?.configId ?? -1;
  const { eventOfferWindowAvailableInRooms: allowed = [], eventOfferWindowUnavailableInRooms: banned = [] } =
    config;
  return allowed.length > 0 ? allowed.includes(room) : !banned.includes(room);
}
