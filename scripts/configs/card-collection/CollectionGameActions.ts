/**
 * Actions of the card seasons. A "collection" is a page of the album; `ShowCollectionsWindow` opens the album
 * itself. "Prestige" means that a player whose album is full begins it anew, for better rewards.
 */
export const CollectionGameActions = {
  ShowCollectionsWindow: 'showCollectionGameCollectionsWindow',
  ShowCardsWindow: 'showCollectionGameCardsWindow',
  ShowCardWindow: 'showCollectionGameCardWindow',
  ShowLostRewardsWindow: 'showCollectionGameLostRewardsWindow',
  ShowPackOpenWindow: 'showPackOpenWindow',
  ShowEventStartWindow: 'showCollectionGameEventStartWindow',
  ShowEventEndWindow: 'showCollectionGameEventEndWindow',
  ShowStarStoreWindow: 'showCollectionGameStarStoreWindow',
  ShowCollectionRewardWindow: 'showCollectionGameCollectionRewardWindow',
  ShowAllCollectionsRewardWindow: 'showCollectionGameAllCollectionsRewardWindow',
  ShowHowToPlayWindow: 'showCollectionGameHowToPlayWindow',
  // Turns unopened packs and spare cards into stars, for which the window of lost rewards pays energy.
  ConvertResources: 'collectionGameConvertResources',
  // The id is misspelt, and stays so like all ids.
  ShowEventAcceptPrestigeWindow: 'showCollectionGameAcceptPrestigetWindow',
  ShowEventPrestigeStartWindow: 'showCollectionGamePrestigeStartWindow',
  AcceptPrestige: 'collectionGameAcceptPrestige',
  ShowCollectionsWinterWindow: 'showCollectionGameCollectionsWinterWindow',
  ShowCardsWinterWindow: 'showCollectionGameCardsWinterWindow',
  ShowCardWinterWindow: 'showCollectionGameCardWinterWindow',
  ShowEventStartWinterWindow: 'showCollectionGameEventStartWinterWindow',
  ShowEventEndWinterWindow: 'showCollectionGameEventEndWinterWindow',
  ShowStarStoreWinterWindow: 'showCollectionGameStarStoreWinterWindow',
  ShowWinter2025Offer: 'showWinter2025CollectionOfferWindow',
  ShowTravel2025Offer: 'showTravel2025CollectionOfferWindow',
  ShowHobby2025Offer: 'showHobby2025CollectionOfferWindow',
  ShowHalloweenOffer: 'showHalloweenCollectionOfferWindow',
} as const;

export type CollectionGameAction = (typeof CollectionGameActions)[keyof typeof CollectionGameActions];

declare module '@quorvane/playrig' {
  interface ActionIds {
    collectionGame: CollectionGameAction;
  }
  interface RunOptions extends Record<CollectionGameAction, object> {}
}
