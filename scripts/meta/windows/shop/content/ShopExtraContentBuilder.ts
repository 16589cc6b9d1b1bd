import type { ShopExtraContent } from './ShopWindowContent';

interface Options {
  extraContentId?: string;
  extraContentSide?: string;
  scrollable?: boolean;
  showCondition?: { check(): boolean };
}

/** Something beside the offers, as long as there is a reason for it. */
export class ShopExtraContentBuilder {
  constructor(private readonly options: Options) {}

  build(): ShopExtraContent | null {
    const { extraContentSide: side, scrollable, showCondition } = this.options;
    return !showCondition || showCondition.check() ? { side, scrollable } : null;
  }
}
