import type { InputState, State } from '@quorvane/tesselix/engine';
import { AnimationData, FunctionAnimation, GameActionBuilder } from '@quorvane/tesselix/view';
import { itemNode } from '../toolkit/itemViews';
import { bounceOnce } from './bounceOnce';
import { type TouchAnswerOptions, touchedItem } from './touchedItem';

/** A tapped item answers with a little jump. */
export class BounceSelectionAnimationBuilder extends GameActionBuilder {
  constructor(private readonly _options: TouchAnswerOptions) {
    super({});
  }

  override build(state: State<Partial<InputState>> | null): AnimationData[][] {
    const touched = touchedItem(state, this._options);
    if (touched?.type !== 'raw') return [];
    const { item } = touched;
    const bounce = (): void => {
      const node = itemNode(item);
      if (node) bounceOnce(node);
    };
    return [[new AnimationData(item, new FunctionAnimation(bounce))]];
  }
}
