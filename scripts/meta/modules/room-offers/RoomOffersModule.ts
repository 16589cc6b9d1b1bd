import type { RoomSequence } from '#scripts/legacy/components/services/RoomSequence';
import { OfferAvailableCondition } from '../../conditions/shop';
import type { LegacyShopWindowContextBuilder } from '../../windows/shop/content/ShopContext';

interface Options {
  roomMetaHelper: Pick<RoomSequence, 'getActualRoomsInfo' | 'getCurrentRoomConfig'>;
  shopContextBuilder: Pick<LegacyShopWindowContextBuilder, 'build' | 'hasShop'>;
  /** The category in the shop. */
  offersGroup: string;
  /** By room. */
  offers: Readonly<Record<number, { offer: string } | undefined>>;
}

export interface RoomPackWindowContent {
  roomId: number;
  offerId: string;
}

/** Every room of the story but the first two has a pack, offered while the room is the player's latest. */
export class RoomOffersModule {
  /** Whether the room's next checks offer the pack by themselves. */
  needShowRoomPackWindow = false;
  /** Whether that has been decided since the game was started. */
  needShowRoomPackWindowSet = false;

  constructor(private readonly options: Options) {}

  /** If `isRankNeeded`, returns a pack only while the player is in a room of the story. */
  getRoomPackWindowContent(isRankNeeded = true): RoomPackWindowContent | null {
    const { roomMetaHelper, offers, shopContextBuilder, offersGroup: category } = this.options;
    if (isRankNeeded && !roomMetaHelper.getCurrentRoomConfig()?.rank) return null;
    const roomId = this.unlockedRooms.at(-1);
    const offerId = roomId === undefined ? undefined : offers[roomId]?.offer;
    if (roomId === undefined || offerId === undefined) return null;
    // Between two scenes there is no shop to ask, but the next scene may offer the pack.
    if (!shopContextBuilder.hasShop) return { roomId, offerId };
    const context = shopContextBuilder.build();
    const condition = new OfferAvailableCondition({ context, category, offerId, available: true });
    return condition.check() ? { roomId, offerId } : null;
  }

  /** Returns the packs of all unlocked rooms, the latest room's first. So far, only that one is sold. */
  getShopWindowOffers(): string[] {
    const offers = this.unlockedRooms.flatMap((roomId) => this.options.offers[roomId]?.offer ?? []);
    return [...offers.slice(-1), ...offers.slice(0, -1)];
  }

  private get unlockedRooms(): number[] {
    const rooms = this.options.roomMetaHelper.getActualRoomsInfo();
    return rooms.filter(({ isAvailable, isLocked }) => isAvailable && !isLocked).map(({ roomId }) => roomId);
  }
}

declare module '#scripts/common/services' {
  interface Services {
    RoomOffersModule: RoomOffersModule;
  }
}
