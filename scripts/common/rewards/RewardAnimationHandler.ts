import { globalEvents, type Node, reportError } from '@quorvane/stage';
import { type Animation, FunctionAnimation, type RewardResource } from '@quorvane/tesselix/view';
import { GameEvents } from '../GameEvents';
import { InterfaceEvents } from '../InterfaceEvents';
import type { RewardTargetAnimationFactory } from './RewardTargetAnimationFactory';

interface Options {
  targetResolver: { resolveTarget(reward: RewardResource): readonly Node[] };
  targetAnimationFactory: RewardTargetAnimationFactory;
}

/** Pauses the counters while a reward is on its way, and lets them count when it has arrived. */
export class RewardAnimationHandler {
  constructor(private readonly options: Options) {}

  /** Pauses the counters. Play the returned animation when the reward has arrived. */
  handle(reward: RewardResource): Animation {
    globalEvents.emit(InterfaceEvents.PAUSE_COUNTERS, true);
    return new Arrival(() => this.answer(reward));
  }

  /** Makes the reward's target respond, and lets the scene check what is due now. */
  private answer(reward: RewardResource): void {
    const { targetResolver, targetAnimationFactory } = this.options;
    const [target] = targetResolver.resolveTarget(reward);
    const answer = target && targetAnimationFactory.createAnimation(reward, target);
    answer?.run().catch(reportError);
    globalEvents.emit(GameEvents.MERGE_MANAGER_UPDATE_STATE);
  }
}

/** Calls `answer` when it is played. The counters go on even if it fails, is stopped or is skipped. */
class Arrival extends FunctionAnimation {
  private isPaused = true;

  constructor(answer: () => void) {
    super(() => {
      try {
        answer();
      } finally {
        this.resume();
      }
    });
  }

  override stop(reset?: boolean): Promise<void> {
    this.resume();
    return super.stop(reset);
  }

  override skip(): void {
    this.resume();
    super.skip();
  }

  private resume(): void {
    if (this.isPaused) globalEvents.emit(InterfaceEvents.PAUSE_COUNTERS, false);
    this.isPaused = false;
  }
}
