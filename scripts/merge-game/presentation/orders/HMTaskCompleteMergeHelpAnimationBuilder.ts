import { type Node, tween } from '@quorvane/stage';
import type { MergeHelpRecord, State } from '@quorvane/tesselix/engine';
import { AnimationData, FunctionAnimation, GameActionBuilder } from '@quorvane/tesselix/view';

interface CursorStep {
  type: 'cursor';
  cursor: string;
  [option: string]: unknown;
}

/** Makes a scenario of the hand's next move. */
export interface CursorProducer {
  produce(step: CursorStep): { run(): Promise<unknown> };
}

export interface TaskCompleteMergeHelpOptions {
  cursorProducer: CursorProducer;
  /** Seconds. */
  hideTimeout?: number;
  /** While it is there, the hand is hidden in time. */
  timeoutNode: Node;
}

const HAND = 'tasks-cursor';
const SHOW: CursorStep = {
  type: 'cursor',
  cursor: HAND,
  state: 'tap',
  input: ['grid'],
  hideOnTouchStart: true,
  path: [[{ type: 'task', topVisible: true }]],
};
const HIDE: CursorStep = { type: 'cursor', cursor: HAND, action: 'hide' };

/** The order has been handed in: the hand doesn't stay to point at the one that moves up. */
export class EndTaskHelpAnimationBuilder extends GameActionBuilder {
  constructor(private readonly _cursorProducer: CursorProducer) {
    super({});
  }

  override build(): AnimationData[][] {
    return [
      [new AnimationData(null, new FunctionAnimation(() => void this._cursorProducer.produce(HIDE).run()))],
    ];
  }
}

/** A hand points at an order that can be handed in. */
export class HMTaskCompleteMergeHelpAnimationBuilder extends GameActionBuilder {
  constructor(private readonly _options: TaskCompleteMergeHelpOptions) {
    super({});
  }

  override build(state: State<Partial<MergeHelpRecord> | null> | null): AnimationData[][] {
    if (!state?.data?.help) return [];
    return [[new AnimationData(null, new FunctionAnimation(() => void this._pointOut()))]];
  }

  private async _pointOut(): Promise<void> {
    const { cursorProducer, timeoutNode, hideTimeout = 1.7 } = this._options;
    await cursorProducer.produce(SHOW).run();
    await tween(timeoutNode).delay(hideTimeout).start().finished;
    if (timeoutNode.isValid) await cursorProducer.produce(HIDE).run();
  }
}
