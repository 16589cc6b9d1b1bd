/** What the controls of the album's windows tell the actions that opened them. */
export const cardWindowEvents = {
  claim: Symbol('ShowCollectionGameRewardWindowAction.EVENT_REWARD'),
  beginAnew: Symbol('ShowCollectionGameAcceptPrestigeWindowAction.EVENT_ACCEPT_PRESTIGE'),
  albumInfo: Symbol('ShowCollectionGameCollectionsWindowAction.EVENT_INFO_CLICK'),
  starStore: Symbol('ShowCollectionGameCollectionsWindowAction.EVENT_STARS_STORE_CLICK'),
  moreRewards: Symbol('ShowCollectionGameCollectionsWindowAction.EVENT_OPEN_ACCEPT_PRESTIGE_CLICK'),
  pageInfo: Symbol('ShowCollectionGameCardsWindowAction.EVENT_INFO_CLICK'),
} as const;
