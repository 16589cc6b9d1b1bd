import { type Component, director } from '@quorvane/stage';
import type { Shop } from '#scripts/meta/components/helpers/shop';

interface OfferState {
  offer?: { take?: { free?: boolean } };
}

/** The shop of the scene, as the buttons of its interface ask it. */
export interface HudShop extends Shop {
  isEventPackSaleAllowed(eventName: string): boolean;
  /** By offer id, in their order. */
  getEventOffersConfig(eventName: string): Readonly<Record<string, unknown>> | false;
  getOfferStateById(offerId: string): OfferState | false;
}

export const findHudShop = (): HudShop | null =>
  director.scene?.getComponentInChildren<HudShop & Component>('shopManagerComponent') ?? null;
