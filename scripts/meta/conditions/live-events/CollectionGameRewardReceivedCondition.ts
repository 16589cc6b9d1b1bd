import { MetaCondition } from '../MetaCondition';

interface Options {
  repository?: { getProgress(): { isRewardReceived(): boolean } | null | undefined } | null;
}

/** The whole album is full and paid. */
export class CollectionGameRewardReceivedCondition extends MetaCondition {
  constructor(private readonly options: Options) {
    super();
  }

  override check(): boolean {
    return this.options.repository?.getProgress()?.isRewardReceived() ?? false;
  }
}
