import type { AdService } from '@quorvane/hostlink';
import { MetaCondition } from '../MetaCondition';

interface Options {
  adService: Pick<AdService, 'isAvailable'>;
}

export class IsAdServiceAvailableCondition extends MetaCondition {
  constructor(private readonly options: Options) {
    super();
  }

  override check(): boolean {
    return this.options.adService.isAvailable();
  }
}
