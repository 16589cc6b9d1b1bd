import { type Node, reportRejection } from '@quorvane/stage';
import { type AnimationData, GameActionBuilder } from '@quorvane/tesselix/view';
import { type BlackoutOptions, fadeOthers, markShown, setHintShows } from './blackout';

export interface ShowBlackoutOptions extends BlackoutOptions {
  /** What stays in the light. */
  highlight: readonly Node[];
}

const FAINT = 80;

/** While a booster is dragged, only what it can act on is seen well. */
export class MergeBoosterShowBlackoutAnimationBuilder extends GameActionBuilder {
  constructor(private readonly _options: ShowBlackoutOptions) {
    super({});
  }

  override build(): AnimationData[][] {
    const { backdropManager, highlight, entityInfo } = this._options;
    markShown(backdropManager);
    reportRejection(backdropManager.show());
    for (const node of highlight) backdropManager.highlight(node);
    entityInfo.pinHelpBubble(true);
    setHintShows(true);
    return fadeOthers(this._options, FAINT);
  }
}
