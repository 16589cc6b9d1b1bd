import type { LayoutOptions, WindowLayoutComponent } from '@quorvane/playrig';
import { component } from '@quorvane/stage';
import type { AnimatedReward } from '#scripts/common/rewards/AnimatedReward';
import { HoldersSetWindowLayoutComponent } from '../../common/HoldersSetWindowLayoutComponent';
import type { ItemDropsContent, ShopCardItem } from '../content/ShopWindowContent';

/** Keyed by an item's index; "last" and -1 both stand for the last item. */
export type ItemsByPlace = Readonly<Record<string, LayoutOptions | undefined>>;

/** A button that shows what an item can contain. */
interface DropsButtonOptions extends LayoutOptions {
  position?: { x?: number; y?: number };
}

/** How a purchase flies out of the card. */
export interface PurchaseFlightOptions {
  /** Copies fly, so that the card keeps its rewards. */
  duplicateAnimatedReward?: boolean;
  /** Merge items fly like everything else. */
  alwaysUseResourceAnimation?: boolean;
  /** The share of its usual time that a flight takes. */
  speedFactor?: number;
  /** Everything keeps its size until late in the flight. */
  scaleDelay?: boolean;
}

export interface ShopOfferCardLayoutOptions extends LayoutOptions, PurchaseFlightOptions {
  /** Draws the rewards only when they fly away after a purchase. */
  hidden?: boolean;
  /** Shows each thing that the offer gives, unless one of the next three fields has a layout for it. */
  item?: LayoutOptions;
  /** Used instead of `item`. Only the first entry of a list counts. */
  defaultItem?: LayoutOptions | readonly LayoutOptions[];
  lastItem?: LayoutOptions;
  replaceItems?: ItemsByPlace;
  dropsButton?: DropsButtonOptions;
  mergeItemsDropsButton?: DropsButtonOptions;
  collectionItemsDropsButton?: DropsButtonOptions;
  /** A copy of each item that is only seen when it flies. */
  animatedItem?: LayoutOptions;
}

export interface ShopCardItems {
  items: readonly ShopCardItem[];
}

/** Shows a reward that can fly. */
interface ItemView extends WindowLayoutComponent {
  getAnimatedReward(): AnimatedReward | undefined;
}

/** Where the button for an item's drops is, seen from the item's middle. */
const DROPS_PLACE = { x: -60, y: 30 };

/** Returns the table's options for the last place, if the item is in it. */
export const entryForLast = (table: ItemsByPlace | undefined, isLast: boolean): LayoutOptions | undefined =>
  isLast ? table?.['last'] || table?.['-1'] : undefined;

/** What an offer gives, one thing in each place. */
@component('ShopOfferCardLayoutComponent', { menu: 'Windows/Shop/ShopOfferCardLayoutComponent' })
export class ShopOfferCardLayoutComponent extends HoldersSetWindowLayoutComponent {
  #views: ItemView[] = [];
  #flying: ItemView[] = [];

  override setContent({ items }: ShopCardItems): void {
    const { animatedItem } = this._layoutOptions;
    for (const holder of this._holders.slice(items.length)) holder.active = false;
    for (const [index, holder] of this._holders.slice(0, items.length).entries()) {
      const item = items[index]!;
      this.#views.push(this._instantiateLayout(holder, this.getItemPrefab(index, items.length), item));
      const drops = item.drops && this.#dropsButtonFor(item.drops);
      if (drops) {
        const { node } = this._instantiateLayout(holder, drops, item.drops);
        node.position = { ...DROPS_PLACE, ...drops.position };
      }
      if (!animatedItem) continue;
      const copy = this._instantiateLayout<ItemView>(holder, animatedItem, item);
      copy.node.active = false;
      this.#flying.push(copy);
    }
  }

  override getItems(): readonly WindowLayoutComponent[] {
    return this.#views;
  }

  getAnimatedRewards(): AnimatedReward[] {
    return rewardsOf(this.#flying.length > 0 ? this.#flying : this.#views);
  }

  /** What stays behind when copies fly. */
  getNonAnimatedRewards(): AnimatedReward[] {
    return this.#flying.length > 0 ? rewardsOf(this.#views) : [];
  }

  /** Options for a place's number come first, then those for the last place, then the default. */
  getItemPrefab(index: number, count: number): LayoutOptions {
    const { replaceItems, lastItem } = this._layoutOptions;
    const isLast = index === count - 1;
    return (
      replaceItems?.[index] ||
      (isLast && lastItem) ||
      entryForLast(replaceItems, isLast) ||
      this._getDefaultItem(index, count)
    );
  }

  protected _getDefaultItem(_index: number, _count: number): LayoutOptions {
    const { defaultItem, item = {} } = this._layoutOptions;
    return [defaultItem ?? item].flat()[0] as LayoutOptions;
  }

  protected get _layoutOptions(): ShopOfferCardLayoutOptions {
    return this.getOptions() as ShopOfferCardLayoutOptions;
  }

  #dropsButtonFor(drops: ItemDropsContent): DropsButtonOptions | undefined {
    const { dropsButton, mergeItemsDropsButton, collectionItemsDropsButton } = this._layoutOptions;
    return ('pack' in drops ? collectionItemsDropsButton : mergeItemsDropsButton) ?? dropsButton;
  }
}

const rewardsOf = (views: readonly ItemView[]): AnimatedReward[] =>
  views.flatMap((view) => view.getAnimatedReward?.() ?? []);
