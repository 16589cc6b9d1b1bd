/** Where an ad is requested: values for `addition` in `RewardedAddition`, and for `main` in all others. */
export const AdPlacements = {
  Rewarded: {
    EntityInfo: 'entityInfo',
    RoomItem: 'unlockRoomItemWithAds',
  },
  RewardedAddition: {
    Wallet: 'wallet',
    Energy: 'energy',
    Generator: 'generator',
    Chest: 'chest',
    Bubble: 'bubble',
  },
  Interstitial: {
    SceneChanged: 'sceneChanged',
    CloseWindows: 'closeWindows',
    MetaTaskCompleted: 'metaTaskCompleted',
    MergeTaskCompleted: 'mergeTaskCompleted',
    EventGameReward: 'eventGameReward',
  },
  Banner: {
    OnLoad: 'bannerAd',
  },
} as const;

export const { Rewarded, RewardedAddition, Interstitial, Banner } = AdPlacements;
