/** Offers that belong to a room. */
export interface RoomOffersModule {
  getRoomPackWindowContent(isRankNeeded?: boolean): { roomId: number } | null;
}
