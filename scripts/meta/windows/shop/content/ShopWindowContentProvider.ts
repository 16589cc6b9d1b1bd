import type { ShopContext, ShopContextData } from './ShopContext';
import type { ShopExtraContent, ShopOfferGroupContent, ShopWindowContent } from './ShopWindowContent';

type Builders<Content> = Readonly<
  Record<string, { build(id: string, context: ShopContext): Content | null | undefined }>
>;

/** Builds everything that one window shows from the same state of the shop. */
export class ShopWindowContentProvider {
  private context: ShopContext | null = null;
  private need: Pick<ShopContextData, 'resource' | 'price'> = {};

  constructor(
    private readonly contextBuilder: { build(): ShopContext },
    private readonly offerGroupBuilders: Builders<ShopOfferGroupContent>,
    private readonly extraContentBuilders: Builders<ShopExtraContent> = {},
  ) {}

  getContext(): ShopContext {
    if (!this.context) {
      this.context = this.contextBuilder.build();
      Object.assign(this.context.data, this.need);
    }
    return this.context;
  }

  /** Sets what the player is short of. It is kept when the context is reset. */
  setNeed(need: Pick<ShopContextData, 'resource' | 'price'>): void {
    this.need = need;
    Object.assign(this.getContext().data, need);
  }

  /** Makes the next call read the state of the shop again. */
  resetContext(): void {
    this.context = null;
  }

  disablePurchase(): void {
    this.getContext().purchaseEnabled = false;
  }

  enablePurchase(): void {
    this.getContext().purchaseEnabled = true;
  }

  /** Leaves out everything that has nothing to show. */
  getContent(): ShopWindowContent {
    return {
      offerGroups: gather(this.offerGroupBuilders, (id) => this.getOfferGroupContent(id)),
      extraContent: gather(this.extraContentBuilders, (id) => this.getExtraContent(id)),
    };
  }

  getOfferGroupContent(id: string): ShopOfferGroupContent | null {
    return this.build(this.offerGroupBuilders, id, 'No offer group builder for group');
  }

  getExtraContent(id: string): ShopExtraContent | null {
    return this.build(this.extraContentBuilders, id, 'No extra content builder for');
  }

  private build<Content>(builders: Builders<Content>, id: string, warning: string): Content | null {
    const builder = Object.hasOwn(builders, id) ? builders[id] : undefined;
    if (!builder) console.warn(`${warning} ${id}`);
    return builder?.build(id, this.getContext()) ?? null;
  }
}

function gather<Content>(builders: object, build: (id: string) => Content | null): Record<string, Content> {
  const entries = Object.keys(builders).flatMap((id) => {
    const content = build(id);
    return content ? [[id, content] as const] : [];
  });
  return Object.fromEntries(entries);
}
