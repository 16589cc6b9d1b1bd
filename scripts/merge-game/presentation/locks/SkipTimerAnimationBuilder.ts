import type { State } from '@quorvane/tesselix/engine';
import { type AnimationData, GameActionBuilder } from '@quorvane/tesselix/view';

interface SkippedWait {
  lockType?: string;
  timer?: unknown;
  noAnim?: boolean;
}

const WAITS = ['lockByChargeSpend', 'delayTimer'];

/** Only shows that a wait was cut short when there was one. */
export class SkipTimerAnimationBuilder extends GameActionBuilder {
  constructor(private readonly _builder: GameActionBuilder) {
    super({});
  }

  override build(state: State<SkippedWait | readonly SkippedWait[]> | null): AnimationData[][] {
    const [wait] = [state?.data ?? []].flat();
    const isSkipped = WAITS.includes(wait?.lockType ?? '') || (wait?.timer && !wait.noAnim);
    return isSkipped ? this._builder.build(state) : [];
  }
}
