import { DI, ObjectFactory } from '@quorvane/corebits';
import { AnimationManager } from '#scripts/animations/AnimationManager';
import { endlessOfferAnimations } from '#scripts/animations/endless-offer/EndlessOfferAnimationsConfig';
import { artGalleryAnimations } from '#scripts/art-gallery/animations/index';
import { viewKitAnimations } from '#scripts/meta/components/ViewKitDIConfig';

/** Animations that are run by their names. */
export const AnimationsDIConfig = {
  AnimationFactory: DI.instance(
    ObjectFactory,
    DI.self(),
    DI.raw({ ...viewKitAnimations, ...artGalleryAnimations, ...endlessOfferAnimations }),
  ),
  AnimationManager: DI.singleton(AnimationManager, DI.cfg('AnimationFactory')),
};

declare module '@quorvane/corebits' {
  interface Registrations {
    AnimationFactory: ObjectFactory;
    AnimationManager: AnimationManager;
  }
}
