import { MetaCondition } from '../MetaCondition';

interface Options {
  rateConfig?: { readonly isActive?: boolean } | null;
}

/** On this platform players are asked how they like the game. */
export class RatingWindowAvailableCondition extends MetaCondition {
  constructor(private readonly options: Options) {
    super();
  }

  override check(): boolean {
    return this.options.rateConfig?.isActive ?? false;
  }
}
