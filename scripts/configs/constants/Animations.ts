/** Names under which the animation manager runs the game's node animations. */
export const Animations = {
  Show: 'Show',
  ShowWithBounce: 'ShowWithBounce',
  EndlessOfferCardEntrance: 'EndlessOfferCardEntrance',
  EndlessOfferNextCardMove: 'EndlessOfferNextCardMove',
  EndlessOfferNextCardScale: 'EndlessOfferNextCardScale',
  EndlessOfferPurchaseButton: 'EndlessOfferPurchaseButton',
  EndlessOfferReceivedLabel: 'EndlessOfferReceivedLabel',
  EndlessOfferRewardScale: 'EndlessOfferRewardScale',
  EndlessOfferRewardMovement: 'EndlessOfferRewardMovement',
  EndlessOfferCardDisappearScale: 'EndlessOfferCardDisappearScale',
  EndlessOfferCardDisappearFade: 'EndlessOfferCardDisappearFade',
  EndlessOfferHeaderEntrance: 'EndlessOfferHeaderEntrance',
  ArtGalleryProgressRewardScale: 'ArtGalleryProgressRewardScale',
  ArtGalleryElementBounce: 'ArtGalleryElementBounce',
  ArtGalleryRewardPop: 'ArtGalleryRewardPop',
} as const;

export type AnimationName = keyof typeof Animations;
