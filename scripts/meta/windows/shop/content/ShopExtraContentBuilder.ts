import type { ShopExtraContent } from './ShopWindowContent';

interface Options {
  /** Only names the content in the table of actions. */
  extraContentId?: string;
  /** "left", or else the right. */
  extraContentSide?: string;
  /** Whether it stands in the row of offers, ahead of them. */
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
