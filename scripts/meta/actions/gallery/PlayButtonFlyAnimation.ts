import { findNode, type Node, Widget } from '@quorvane/stage';
import { RewardFlyAnimation, type RewardFlyOptions } from '#scripts/animations/RewardFlyAnimation';

/** The gallery's picture of the button to the merge board. It is visible only while something flies there. */
export const findPlayButton = (): Node | null => findNode('Canvas/InterfaceComponent/playButton');

/** Flies all rewards to the gallery's play button, as the player finds most of them on the merge board. */
export class PlayButtonFlyAnimation extends RewardFlyAnimation {
  constructor(options: RewardFlyOptions) {
    super(options);
    const button = findPlayButton();
    if (!button) return;
    button.active = true;
    // In its first frame it would still be in the middle of the screen, and the rewards would stay there.
    button.getComponent(Widget)?.refresh();
  }

  override getFlyTo(): Node | null {
    return findPlayButton();
  }
}
