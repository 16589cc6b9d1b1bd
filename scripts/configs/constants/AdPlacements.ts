/**
 * Where an ad is requested. The `placement` of a request has one of these as `main`, or the shop's window if
 * the ad pays for an offer. Its `addition` gives details: one of `RewardedAddition`, or the closed window.
 */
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
