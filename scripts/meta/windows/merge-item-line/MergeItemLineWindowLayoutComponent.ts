import { type LayoutOptions, WindowLayoutComponent } from '@quorvane/playrig';
import { component, director, type Node, type ScrollView } from '@quorvane/stage';
import { windowEvents } from '#scripts/configs/windows/windowEvents';
import { SceneName } from '#scripts/scene-manager/SceneName';
import type { MergeItemLineCardComponent } from './MergeItemLineCardComponent';
import type { MergeItemLineContent, RelatedItem } from './MergeItemLineContent';

export interface MergeItemLineOptions extends LayoutOptions {
  itemLineCard?: LayoutOptions;
  itemCard?: LayoutOptions;
}

/** Seconds. */
const LINE_SCROLL_TIME = 1;
/** Scenes with a shop, which opens this window, but without a merge board. */
const BOARDLESS_SCENES: readonly string[] = [SceneName.Main, SceneName.BoardGame, SceneName.ArtGallery];

/** Shows all steps of a line, what drops them, and what the item itself produces. */
@component('MergeItemLineWindowLayoutComponent', {
  menu: 'Ruzid/Common/Windows/Layouts/MergeItemLine/MergeItemLineWindowLayoutComponent',
})
export class MergeItemLineWindowLayoutComponent extends WindowLayoutComponent {
  static readonly EVENT_DESTROY = Symbol('MergeItemLineWindowLayoutComponent.EVENT_DESTROY');
  /** Emitted by the footer's button, as the table of windows sets it up. */
  static readonly EVENT_FIND_CLICK = windowEvents.findGenerators;

  _lineScrollView: ScrollView | null = null;
  _lineRoot: Node | null = null;
  _dropsFromContainer: Node | null = null;
  _dropsFromRoot: Node | null = null;
  _generateContainer: Node | null = null;
  _generateRoot: Node | null = null;
  _rightPart: Node | null = null;
  readonly #cards: MergeItemLineCardComponent[] = [];

  override onDestroy(): void {
    this.tellWindow(MergeItemLineWindowLayoutComponent.EVENT_DESTROY);
  }

  override setContent({ lineItems, dropsFromItems, generateItems }: MergeItemLineContent): void {
    const { itemLineCard } = this.getOptions() as MergeItemLineOptions;
    const root = this._lineRoot;
    if (root && itemLineCard)
      for (const item of lineItems) this.#cards.push(this._instantiateLayout(root, itemLineCard, item));
    this.#showRelated(this._dropsFromContainer, this._dropsFromRoot, dropsFromItems);
    this.#showRelated(this._generateContainer, this._generateRoot, generateItems);
    const footer = this.window?.getLayout('footer');
    // Without generators there is nothing to look for, and without a board nowhere to look.
    const canFind = dropsFromItems.length > 0 && !BOARDLESS_SCENES.includes(director.scene?.name ?? '');
    if (footer && !canFind) footer.node.active = false;
    if (this._rightPart && dropsFromItems.length + generateItems.length === 0) this._rightPart.active = false;
  }

  /** Hides the buy buttons of items whose entry in `hasOffer`, at their position in the line, is false. */
  updateLineItems(hasOffer: readonly boolean[]): void {
    for (const [index, card] of this.#cards.entries()) if (hasOffer[index] === false) card.hideBuyButton();
  }

  /** Scrolls down to the last item of a line that is too long. So far the prefab makes all of them fit. */
  onWindowShown(): void {
    this._lineScrollView?.scrollToBottom(LINE_SCROLL_TIME);
  }

  #showRelated(container: Node | null, root: Node | null, items: readonly RelatedItem[]): void {
    const { itemCard } = this.getOptions() as MergeItemLineOptions;
    if (!container || !root || !itemCard || items.length === 0) return;
    container.active = true;
    for (const item of items) this._instantiateLayout(root, itemCard, item);
  }
}
