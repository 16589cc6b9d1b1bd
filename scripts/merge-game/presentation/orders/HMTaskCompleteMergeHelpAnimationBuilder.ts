import { type Node, tween } from '@quorvane/stage';
import type { MergeHelpRecord, State } from '@quorvane/tesselix/engine';
import { AnimationData, FunctionAnimation, GameActionBuilder } from '@quorvane/tesselix/view';
import type { TaskCollectionViewComponent } from '../../panels/orders/TaskCollectionViewComponent';

interface CursorStep {
  type: 'cursor';
  cursor: string;
  [option: string]: unknown;
}

/** Turns a step of the pointing hand into a scenario that can be run. */
export interface CursorProducer {
  produce(step: CursorStep): { run(): Promise<unknown> };
}

export interface TaskCompleteMergeHelpOptions {
  /** If given, the hand only points at orders that it shows. */
  taskCollectionView?: Pick<TaskCollectionViewComponent, 'getTopVisibleTaskView'>;
  cursorProducer: CursorProducer;
  /** Seconds for which the hand is shown. */
  hideTimeout?: number;
  /** Node that times the hiding of the hand. If it is gone by then, nothing is hidden. */
  timeoutNode: Node;
}

const HAND = 'tasks-cursor';
/** The hand taps a visible order that can be handed in. A touch on the board hides it early. */
const SHOW: CursorStep = {
  type: 'cursor',
  cursor: HAND,
  state: 'tap',
  input: ['grid'],
  hideOnTouchStart: true,
  path: [[{ type: 'task', topVisible: true }]],
};
const HIDE: CursorStep = { type: 'cursor', cursor: HAND, action: 'hide' };

/** Hides the hand once the order is handed in, so that it doesn't point at the order that moves up. */
export class EndTaskHelpAnimationBuilder extends GameActionBuilder {
  constructor(private readonly _cursorProducer: CursorProducer) {
    super();
  }

  override build(): AnimationData[][] {
    return [
      [new AnimationData(null, new FunctionAnimation(() => void this._cursorProducer.produce(HIDE).run()))],
    ];
  }
}

/** Makes a hand point at an order that can be handed in. */
export class HMTaskCompleteMergeHelpAnimationBuilder extends GameActionBuilder {
  constructor(private readonly _options: TaskCompleteMergeHelpOptions) {
    super();
  }

  override build(state: State<Partial<MergeHelpRecord> | null> | null): AnimationData[][] {
    if (!state?.data?.help) return [];
    return [[new AnimationData(null, new FunctionAnimation(() => void this._pointOut()))]];
  }

  private async _pointOut(): Promise<void> {
    const { taskCollectionView, cursorProducer, timeoutNode, hideTimeout = 1.7 } = this._options;
    // The player may have scrolled the card out of sight. The hand would then point at its last place.
    if (taskCollectionView && !taskCollectionView.getTopVisibleTaskView()) return;
    await cursorProducer.produce(SHOW).run();
    await tween(timeoutNode).delay(hideTimeout).start().finished;
    if (timeoutNode.isValid) await cursorProducer.produce(HIDE).run();
  }
}
