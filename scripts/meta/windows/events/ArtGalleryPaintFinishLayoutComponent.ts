import { Inject } from '@quorvane/corebits';
import { component, type Node, tween } from '@quorvane/stage';
import type { AnimationManager } from '#scripts/animations/AnimationManager';
import { type AnimationName, Animations } from '#scripts/configs/constants/Animations';
import { play } from '../awards/entrance';
import { CompletionLayoutComponent } from './CompletionLayoutComponent';

const { ArtGalleryElementBounce: BOUNCE, ArtGalleryRewardPop: REWARD } = Animations;

/** A finished painting. Its parts come into sight one after another. */
@component('ArtGalleryPaintFinishLayoutComponent', {
  menu: 'Ruzid/Common/Windows/Layouts/ArtGallery/ArtGalleryPaintFinishLayoutComponent',
})
export class ArtGalleryPaintFinishLayoutComponent extends CompletionLayoutComponent {
  _titleNode: Node | null = null;
  _paintingNode: Node | null = null;
  _rewardTitleNode: Node | null = null;
  _rewardsBgNode: Node | null = null;
  _continueTextNode: Node | null = null;
  @Inject('AnimationManager') private readonly _animationManager!: Pick<AnimationManager, 'run'>;

  override start(): void {
    // A third reward appears with the background, in which all of them lie.
    const [first, second] = this.rewardsSetComponent?.getRewardNodes() ?? [];
    const parts: readonly (readonly [Node | null | undefined, number, AnimationName])[] = [
      [this._titleNode, 0.33, BOUNCE],
      [this._paintingNode, 0.43, BOUNCE],
      [this._rewardTitleNode, 0.53, BOUNCE],
      [this._rewardsBgNode, 0.63, BOUNCE],
      [first, 0.73, REWARD],
      [second, 0.83, REWARD],
      [this._continueTextNode, 1.163, BOUNCE],
    ];
    for (const [targetNode, wait, animation] of parts) {
      if (!targetNode?.isValid) continue;
      targetNode.opacity = 0;
      const show = (): void => {
        targetNode.opacity = 255;
        play(this._animationManager.run(animation, { targetNode }));
      };
      tween(targetNode).delay(wait).call(show).start();
    }
  }
}
