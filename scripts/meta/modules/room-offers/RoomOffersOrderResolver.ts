import type { OffersOrderResolver } from '../../windows/shop/content/offersOrder';
import type { RoomOffersModule } from './RoomOffersModule';

/** Lists the packs of all unlocked rooms. Not used yet. */
export class RoomOffersOrderResolver implements OffersOrderResolver {
  constructor(private readonly roomOffersModule: Pick<RoomOffersModule, 'getShopWindowOffers'>) {}

  resolve(): readonly string[] {
    return this.roomOffersModule.getShopWindowOffers();
  }
}
