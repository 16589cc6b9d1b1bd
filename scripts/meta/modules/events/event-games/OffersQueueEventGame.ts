import type { MetaCondition } from '../../../conditions/MetaCondition';
import { EventGame, type EventGameOptions } from '../EventGame';
import type { HookAnswer } from '../HookResult';

interface Options extends EventGameOptions {
  payingUserCondition?: MetaCondition;
  /** The first stage for players who have paid lately. */
  payingUserStartingQueueIndex?: number;
  /** A player who buys nothing sees the same offers again, instead of starting over. */
  ignoreResetQueueIndexWhenSkipPurchase?: boolean;
}

interface QueueState {
  queueIndex: number;
}

/** Shows one stage of a queue of offers in each run, and moves on to the next when something was bought. */
export class OffersQueueEventGame extends EventGame {
  static readonly PARAM_STATE = 'state';
  static readonly PARAM_BOUGHT_OFFERS = 'boughtEventOffers';

  constructor(private readonly queue: Options) {
    super(queue);
  }

  override async onBeforeStart(): Promise<HookAnswer> {
    const { PARAM_STATE, PARAM_BOUGHT_OFFERS } = OffersQueueEventGame;
    this.setParam(PARAM_STATE, this.getNextState(), false);
    this.setParam(PARAM_BOUGHT_OFFERS, []);
  }

  override isOfferAvailable(offerId: string): boolean {
    return this.currentStage.includes(offerId);
  }

  private get stages(): readonly (readonly string[])[] {
    return this.config.offersQueue ?? [];
  }

  private get state(): QueueState {
    const { queueIndex } =
      this.getParam<QueueState>(OffersQueueEventGame.PARAM_STATE) ?? this.getInitialState();
    // A new version of the game may have a shorter queue.
    return { queueIndex: Math.min(queueIndex, Math.max(0, this.stages.length - 1)) };
  }

  private get currentStage(): readonly string[] {
    return this.stages[this.state.queueIndex] ?? [];
  }

  private getInitialState(): QueueState {
    const { payingUserStartingQueueIndex, payingUserCondition } = this.queue;
    const isPaying = payingUserStartingQueueIndex && payingUserCondition?.check();
    return { queueIndex: isPaying ? payingUserStartingQueueIndex : 0 };
  }

  private getNextState(): QueueState {
    const { state, stages } = this;
    const bought = this.getParam<readonly string[]>(OffersQueueEventGame.PARAM_BOUGHT_OFFERS) ?? [];
    if (this.currentStage.some((offer) => bought.includes(offer)))
      return { queueIndex: Math.min(state.queueIndex + 1, stages.length - 1) };
    return this.queue.ignoreResetQueueIndexWhenSkipPurchase ? state : this.getInitialState();
  }
}
