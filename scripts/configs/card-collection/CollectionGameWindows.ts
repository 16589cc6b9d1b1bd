/**
 * The ids of the card albums' windows and of their frames. `Collections` shows the album, `Cards` a page and
 * `Card` a single card. Statistics contain the ids: never change one.
 */
export const CollectionGameWindows = {
  FullscreenTemplate: 'collectionGameFullscreenTemplate',
  BookTemplate: 'collectionGameBookTemplate',
  HowToPlay: 'collectionGameHowToPlay',
  EventStart: 'collectionGameEventStart',
  EventEnd: 'collectionGameEventEnd',
  Collections: 'collectionGameCollections',
  Cards: 'collectionGameCards',
  Card: 'collectionGameCard',
  LostRewards: 'collectionGameLostRewards',
  PackOpen: 'collectionGamePackOpen',
  StarStore: 'collectionGameStarStore',
  CollectionReward: 'collectionGameCollectionReward',
  AllCollectionsReward: 'collectionGameAllCollectionsReward',
  OfferTemplate: 'collectionGameOfferTemplate',
  PrestigeAccept: 'collectionGamePrestigeAccept',
  PrestigeStart: 'collectionGamePrestigeStart',
  FullscreenTemplateWinter: 'collectionGameFullscreenTemplateWinter',
  BookTemplateWinter: 'collectionGameBookTemplateWinter',
  EventStartWinter: 'collectionGameEventStartWinter',
  EventEndWinter: 'collectionGameEventEndWinter',
  CollectionsWinter: 'collectionGameCollectionsWinter',
  CardsWinter: 'collectionGameCardsWinter',
  CardWinter: 'collectionGameCardWinter',
  StarStoreWinter: 'collectionGameStarStoreWinter',
  Winter2025Offer: 'collectionGameWinter2025Offer',
  Travel2025Offer: 'collectionGameTravel2025Offer',
  Hobby2025Offer: 'collectionGameHobby2025Offer',
  HalloweenOffer: 'collectionGameHalloweenOffer',
} as const;

export type CollectionGameWindow = (typeof CollectionGameWindows)[keyof typeof CollectionGameWindows];
