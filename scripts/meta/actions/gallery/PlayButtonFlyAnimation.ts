import { findNode, type Node } from '@quorvane/stage';
import { RewardFlyAnimation, type RewardFlyOptions } from '#scripts/animations/RewardFlyAnimation';

export const findPlayButton = (): Node | null => findNode('Canvas/InterfaceComponent/playButton');

/**
 * What the gallery pays is kept on the merge board, so it flies to a button that looks like the one to the
 * board. The gallery shows it only while something flies there.
 */
export class PlayButtonFlyAnimation extends RewardFlyAnimation {
  constructor(options: RewardFlyOptions) {
    super(options);
    const button = findPlayButton();
    if (button) button.active = true;
  }

  override getFlyTo(): Node | null {
    return findPlayButton();
  }
}
