import { DI } from '@quorvane/corebits';
import { ArtGalleryElementBounceAnimation } from './ArtGalleryElementBounceAnimation';
import { ArtGalleryRewardPopAnimation } from './ArtGalleryRewardPopAnimation';
import { ProgressRewardScaleAnimation } from './ProgressRewardScaleAnimation';

/** Added to the table of animations that are run by name. */
export const artGalleryAnimations = {
  ArtGalleryElementBounce: DI.instance(ArtGalleryElementBounceAnimation),
  ArtGalleryRewardPop: DI.instance(ArtGalleryRewardPopAnimation),
  ArtGalleryProgressRewardScale: DI.instance(ProgressRewardScaleAnimation),
};
