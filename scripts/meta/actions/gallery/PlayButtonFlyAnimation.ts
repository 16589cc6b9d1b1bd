import { findNode, type Node } from '@quorvane/stage';
import { RewardFlyAnimation, type RewardFlyOptions } from '#scripts/animations/RewardFlyAnimation';

/** The gallery's picture of the button to the merge board. It is visible only while something flies there. */
export const findPlayButton = (): Node | null => findNode('Canvas/InterfaceComponent/playButton');

/** Flies all rewards to the gallery's play button, as the player finds most of them on the merge board. */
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
