import type { ShopExtraContent } from './ShopWindowContent';

interface Options {
  /** Only names the content in the table of actions. */
  extraContentId?: string;
  extraContentSide?: string;
  scrollable?: boolean;
  showCondition?: { check(): boolean };
}

/** Extra content beside the offers, shown while its condition holds. */
export class ShopExtraContentBuilder {
  constructor(private readonly options: Options) {}

  build(): ShopExtraContent | null {
    const { extraContentSide: side, scrollable, showCondition } = this.options;
    return !showCondition || showCondition.check() ? { side, scrollable } : null;
  }
}
