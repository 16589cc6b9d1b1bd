import { DI, ObjectFactory } from '@quorvane/corebits';
import { AnimationManager } from '../animations/AnimationManager';
import { endlessOfferAnimations } from '../animations/endless-offer/EndlessOfferAnimationsConfig';
import { artGalleryAnimations } from '../art-gallery/animations';
import { viewKitAnimations } from '../meta/components/ViewKitDIConfig';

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
