import { type Node, reportRejection } from '@quorvane/stage';
import { type AnimationData, GameActionBuilder } from '@quorvane/tesselix/view';
import { type BlackoutOptions, fadeOthers, setHintShows, shownNow } from './blackout';

export interface HideBlackoutOptions extends BlackoutOptions {
  unhighlight: readonly Node[];
}

const OPAQUE = 255;

/** The booster has landed. */
export class MergeBoosterHideBlackoutAnimationBuilder extends GameActionBuilder {
  constructor(private readonly _options: HideBlackoutOptions) {
    super({});
  }

  override build(): AnimationData[][] {
    reportRejection(this._lighten());
    return fadeOthers(this._options, OPAQUE);
  }

  private async _lighten(): Promise<void> {
    const { backdropManager, unhighlight, entityInfo } = this._options;
    const ended = shownNow(backdropManager);
    await backdropManager.hide();
    // The next booster may be in the hand already, and all this belongs to its blackout then.
    if (shownNow(backdropManager) !== ended) return;
    for (const node of unhighlight) if (node.isValid) backdropManager.unhighlight(node);
    setHintShows(false);
    if (entityInfo.isValid) entityInfo.pinHelpBubble(false);
  }
}
