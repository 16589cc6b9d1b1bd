import { DI } from '@quorvane/corebits';
import { Animations } from '#scripts/configs/constants/Animations';
import {
  CardDisappearFadeAnimation,
  CardDisappearScaleAnimation,
  CardEntranceAnimation,
  HeaderEntranceAnimation,
  NextCardMoveAnimation,
  NextCardScaleAnimation,
  PurchaseButtonAnimation,
  ReceivedLabelAnimation,
  RewardMovementAnimation,
  RewardScaleAnimation,
} from './endlessOfferAnimations';

/** Added to the game's table of animations. */
export const endlessOfferAnimations = {
  [Animations.EndlessOfferCardEntrance]: DI.instance(CardEntranceAnimation),
  [Animations.EndlessOfferNextCardMove]: DI.instance(NextCardMoveAnimation),
  [Animations.EndlessOfferNextCardScale]: DI.instance(NextCardScaleAnimation),
  [Animations.EndlessOfferPurchaseButton]: DI.instance(PurchaseButtonAnimation),
  [Animations.EndlessOfferReceivedLabel]: DI.instance(ReceivedLabelAnimation),
  [Animations.EndlessOfferRewardScale]: DI.instance(RewardScaleAnimation),
  [Animations.EndlessOfferRewardMovement]: DI.instance(RewardMovementAnimation),
  [Animations.EndlessOfferCardDisappearScale]: DI.instance(CardDisappearScaleAnimation),
  [Animations.EndlessOfferCardDisappearFade]: DI.instance(CardDisappearFadeAnimation),
  [Animations.EndlessOfferHeaderEntrance]: DI.instance(HeaderEntranceAnimation),
};
