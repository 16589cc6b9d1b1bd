import { textKeys } from '#scripts/configs/textKeys';
import { LegacyOfferGroupContentBuilder, type OfferGroupOptions } from './LegacyOfferGroupContentBuilder';
import type { ShopContext } from './ShopContext';
import type { ShopOfferGroupContent } from './ShopWindowContent';

interface Options extends OfferGroupOptions {
  roomOffersModule: {
    getRoomPackWindowContent(isRankNeeded?: boolean): { roomId: number; offerId: string } | null;
  };
  /** By room, the character who stands beside the pack. */
  charactersConfig?: Readonly<Record<number, unknown>>;
}

/** The pack of the player's latest room, with a picture of the room behind it. */
export class LegacyRoomPackOfferGroupContentBuilder extends LegacyOfferGroupContentBuilder<Options> {
  override build(groupId: string, context: ShopContext): ShopOfferGroupContent | null {
    const { roomOffersModule, charactersConfig } = this._options;
    // `false`: the player may be anywhere, not only in a room of the story.
    const pack = roomOffersModule.getRoomPackWindowContent(false);
    if (!pack) return null;
    const { offerId, roomId } = pack;
    context.data.offersOrder = [offerId];
    const group = super.build(groupId, context);
    if (!group) return null;
    return {
      ...group,
      staticItemsFromBuilder: {
        header: {
          prefabPath: `ribbons.${offerId}`,
          prefabDefault: 'ribbons.default',
          options: { title: textKeys.offer(offerId) },
        },
        imageBackground: { prefabPath: 'roomPreview', options: { roomId } },
      },
      characterOverride: charactersConfig?.[roomId],
    };
  }
}
