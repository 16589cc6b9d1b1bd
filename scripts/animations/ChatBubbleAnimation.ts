import type { Node } from '@quorvane/stage';
import type { NodeAnimation } from './base/NodeAnimation';
import { playTween } from './base/playTween';

/** Somebody says something, and it can be read for a while. */
export class ChatBubbleAnimation implements NodeAnimation {
  constructor(private readonly options: { bubbleNode?: Node | null }) {}

  run(): Promise<void> {
    return playTween(this.options.bubbleNode, (motion) =>
      motion
        .set({ scaleX: 0, scaleY: 0 })
        .delay(0.4)
        .to(0.4, { scaleX: 1, scaleY: 1 }, { easing: 'backOut' })
        .delay(4)
        .to(0.3, { scaleX: 0, scaleY: 0 }, { easing: 'backIn' }),
    );
  }
}
