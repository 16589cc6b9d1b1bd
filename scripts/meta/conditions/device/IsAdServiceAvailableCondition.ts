import { MetaCondition } from '../MetaCondition';

interface Options {
  adService: { isAvailable(): boolean };
}

export class IsAdServiceAvailableCondition extends MetaCondition {
  constructor(private readonly options: Options) {
    super();
  }

  override check(): boolean {
    return this.options.adService.isAvailable();
  }
}
