/** Scripted scenes of the card seasons, with the ids that saved games contain. */
export const CollectionGameTasks = {
  ShowWinter2025CollectionGameStartWindow: 'showWinter2025CollectionGameStartWindow',
  ShowWinter2025CollectionGameTutorial: 'showWinter2025CollectionGameTutorial',
  ShowWinter2025CollectionGamePrestigeTutorial: 'showWinter2025CollectionGamePrestigeTutorial',
  ShowTravel2025CollectionGameStartWindow: 'showTravel2025CollectionGameStartWindow',
  ShowTravel2025CollectionGameTutorial: 'showTravel2025CollectionGameTutorial',
  ShowTravel2025CollectionGamePrestigeTutorial: 'showTravel2025CollectionGamePrestigeTutorial',
  ShowHobby2025CollectionGameStartWindow: 'showHobby2025CollectionGameStartWindow',
  ShowHobby2025CollectionGameTutorial: 'showHobby2025CollectionGameTutorial',
  ShowHobby2025CollectionGamePrestigeTutorial: 'showHobby2025CollectionGamePrestigeTutorial',
  ShowHalloweenCollectionGameStartWindow: 'showHalloweenCollectionGameStartWindow',
  ShowHalloweenCollectionGameTutorial: 'showHalloweenCollectionGameTutorial',
  ShowHalloweenCollectionGamePrestigeTutorial: 'showHalloweenCollectionGamePrestigeTutorial',
} as const;

export type CollectionGameTask = (typeof CollectionGameTasks)[keyof typeof CollectionGameTasks];
