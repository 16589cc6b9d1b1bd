import { type LayoutOptions, WindowLayoutComponent } from '@quorvane/playrig';
import { component, Layout, type Node, type ScrollView } from '@quorvane/stage';
import { setShown } from '../../components/helpers/setShown';
import type { InventoryCard } from './InventoryCard';
import { InventoryCardComponent } from './InventoryCardComponent';

/** The slots of the inventory, one card for each. */
@component('InventoryWindowLayoutComponent', {
  menu: 'Ruzid/Common/Windows/Layouts/Inventory/InventoryWindowLayoutComponent',
})
export class InventoryWindowLayoutComponent extends WindowLayoutComponent {
  _root: Node | null = null;
  _scrollView: ScrollView | null = null;
  /** Says how to fill the inventory. */
  _emptyWords: Node | null = null;

  override setContent({ items }: { items: readonly InventoryCard[] }): void {
    if (!this._root) return;
    this._clearRoot(this._root);
    this.#addCards(this._root, items);
  }

  /**
   * Removes an item: the others move up, and the new cards are added at the end. `removeLast` first removes
   * the slot for sale.
   */
  removeItem(itemUid: string, cards: readonly InventoryCard[], removeLast = false): void {
    const root = this._root;
    const card = root?.children.find(
      (node) => node.getComponent(InventoryCardComponent)?.itemUid === itemUid,
    );
    if (!root || !card) return;
    card.destroy();
    if (removeLast) root.children.at(-1)?.destroy();
    this.#addCards(root, cards);
  }

  scrollToBottom(): void {
    const list = this._scrollView;
    this._root?.getComponent(Layout)?.refresh();
    if (list && list.maxOffset.y > 0) list.scrollToBottom();
  }

  #addCards(root: Node, cards: readonly InventoryCard[]): void {
    const { itemCard } = this.getOptions() as { itemCard?: LayoutOptions };
    if (itemCard) for (const card of cards) this._instantiateLayout(root, itemCard, card);
    const shown = root.getComponentsInChildren(InventoryCardComponent);
    setShown(!shown.some(({ itemUid }) => itemUid), this._emptyWords);
  }
}
