// Animations of the endless offer: a chain of cards, of which only the first can be bought.

import type { Node } from '@quorvane/stage';
import type { NodeAnimation } from '../NodeAnimation';
import { DelayAnimation, SequenceAnimation } from '../sequences';
import { FadeInAnimation, FadeOutAnimation, RelativeMoveAnimation, ScaleAnimation } from '../simpleMotions';

interface Options {
  targetNode?: Node | null;
}

/** Distance from one card of the chain to the next. */
export const CARD_STEP = 392.78;

type ScaleStep = readonly [scaleTo: number, seconds: number];

/** Scales the node to one size after another. */
const pulse = (targetNode: Options['targetNode'], ...steps: readonly ScaleStep[]): SequenceAnimation =>
  new SequenceAnimation(
    steps.map(([scaleTo, duration]) => new ScaleAnimation({ targetNode, scaleTo, duration })),
  );

const fadeLater = (targetNode: Options['targetNode'], wait: number, duration: number): SequenceAnimation =>
  new SequenceAnimation([
    new DelayAnimation({ targetNode, duration: wait }),
    new FadeOutAnimation({ targetNode, duration }),
  ]);

const together = async (...animations: readonly NodeAnimation[]): Promise<void> => {
  await Promise.all(animations.map((animation) => animation.run()));
};

abstract class OfferAnimation implements NodeAnimation {
  constructor(protected readonly _options: Options) {}
  abstract run(): Promise<void>;
}

export class CardEntranceAnimation extends OfferAnimation {
  run(): Promise<void> {
    const { targetNode } = this._options;
    return together(
      pulse(targetNode, [1.02, 0.17], [1, 0.23]),
      new FadeInAnimation({ targetNode, duration: 0.167 }),
    );
  }
}

export class NextCardMoveAnimation extends OfferAnimation {
  run(): Promise<void> {
    return new RelativeMoveAnimation({ ...this._options, duration: 0.43, x: -CARD_STEP }).run();
  }
}

export class NextCardScaleAnimation extends OfferAnimation {
  run(): Promise<void> {
    return pulse(this._options.targetNode, [1.04, 0.23], [0.98, 0.23], [1.02, 0.23], [1, 0.23]).run();
  }
}

/** The button is pressed and stays that way. */
export class PurchaseButtonAnimation extends OfferAnimation {
  run(): Promise<void> {
    return pulse(this._options.targetNode, [0.9, 0.07]).run();
  }
}

export class ReceivedLabelAnimation extends OfferAnimation {
  async run(): Promise<void> {
    const { targetNode } = this._options;
    if (!targetNode?.isValid) return;
    Object.assign(targetNode, { scale: 0.9, opacity: 255 });
    await pulse(targetNode, [1.04, 0.1], [1, 0.1]).run();
    await fadeLater(targetNode, 1.3, 0.2).run();
  }
}

export class RewardScaleAnimation extends OfferAnimation {
  async run(): Promise<void> {
    const { targetNode } = this._options;
    if (!targetNode?.isValid) return;
    const { scale } = targetNode;
    await pulse(targetNode, [1.04 * scale, 0.1], [scale, 0.1]).run();
  }
}

export class RewardMovementAnimation extends OfferAnimation {
  run(): Promise<void> {
    const { targetNode } = this._options;
    return together(
      new RelativeMoveAnimation({ targetNode, duration: 0.57, y: 151.13 }),
      fadeLater(targetNode, 0.333, 0.233),
    );
  }
}

export class CardDisappearScaleAnimation implements NodeAnimation {
  constructor(private readonly options: Options & { initialScale: number }) {}

  run(): Promise<void> {
    const { targetNode, initialScale } = this.options;
    return pulse(targetNode, [1.04 * initialScale, 0.1], [0.7 * initialScale, 0.23]).run();
  }
}

export class CardDisappearFadeAnimation extends OfferAnimation {
  run(): Promise<void> {
    return fadeLater(this._options.targetNode, 0.1, 0.23).run();
  }
}

export class HeaderEntranceAnimation extends OfferAnimation {
  run(): Promise<void> {
    const { targetNode } = this._options;
    return together(
      pulse(targetNode, [0.98, 0.1], [1, 0.23]),
      new FadeInAnimation({ targetNode, duration: 0.1 }),
    );
  }
}
