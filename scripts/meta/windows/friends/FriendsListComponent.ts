import { type LayoutOptions, WindowLayoutComponent } from '@quorvane/playrig';
import { component, type Node, type ScrollView, Widget } from '@quorvane/stage';
import type { TextKey } from '#assets/locales/TextKey';
import type { LocalisedLabel } from '#scripts/common/LocalisedLabel';

interface FriendsListOptions extends LayoutOptions {
  footerPrefab?: LayoutOptions;
  /** Shown instead of the list. */
  unavailablePrefab?: LayoutOptions;
  emptyMessage?: TextKey;
  /** By `item` in the content of a row. */
  itemPrefabs?: Readonly<Record<string, LayoutOptions>>;
}

export interface FriendsListContent {
  /** If false, the tab shows `unavailablePrefab`: the player has no friends in the game yet. */
  available?: boolean;
  itemsPrefabsContent?: readonly ({ item: string } & object)[];
  footerPrefabContent?: unknown;
  unavailablePrefabContent?: unknown;
}

/** The rows of a tab, and what lies below them. */
@component('FriendsListComponent', {
  menu: 'Ruzid/Common/Windows/Layouts/Friends/FriendsListComponent',
})
export class FriendsListComponent extends WindowLayoutComponent {
  _itemsLayoutNode: Node | null = null;
  _itemsScrollView: ScrollView | null = null;
  /** Prefabs set it, so the field must exist. Nothing reads it. */
  _itemsListWidget: Widget | null = null;
  /** Holds the footer. */
  _containerNode: Node | null = null;
  _emptyMessage: LocalisedLabel | null = null;
  _availableRootNode: Node | null = null;
  _unavailableRootNode: Node | null = null;
  #footer: WindowLayoutComponent | null = null;
  #placeholder: WindowLayoutComponent | null = null;

  override initialize(options?: LayoutOptions): void {
    super.initialize(options);
    const { footerPrefab, unavailablePrefab, emptyMessage } = this.#options;
    if (footerPrefab && this._containerNode) {
      this.#footer = this._instantiateLayout(this._containerNode, footerPrefab);
      const widget = this._itemsScrollView?.getComponent(Widget);
      if (widget) widget.bottom = this.#footer.node.height;
    }
    if (unavailablePrefab && this._unavailableRootNode) {
      this.#placeholder = this._instantiateLayout(this._unavailableRootNode, unavailablePrefab);
    }
    if (emptyMessage) this._emptyMessage?.setString(emptyMessage);
  }

  override setContent(content: FriendsListContent): void {
    const { available, itemsPrefabsContent, footerPrefabContent, unavailablePrefabContent } = content;
    if (available !== undefined) {
      if (this._availableRootNode) this._availableRootNode.active = available;
      if (this._unavailableRootNode) this._unavailableRootNode.active = !available;
    }
    if (itemsPrefabsContent) this.#showRows(itemsPrefabsContent);
    if (footerPrefabContent !== undefined) this.#footer?.setContent(footerPrefabContent);
    if (unavailablePrefabContent !== undefined) this.#placeholder?.setContent(unavailablePrefabContent);
  }

  get #options(): FriendsListOptions {
    return this.getOptions();
  }

  #showRows(rows: NonNullable<FriendsListContent['itemsPrefabsContent']>): void {
    const root = this._itemsLayoutNode;
    if (!root?.isValid) return;
    this._clearRoot(root);
    for (const { item, ...content } of rows) {
      const prefab = this.#options.itemPrefabs?.[item];
      if (!prefab) throw new Error(`Unknown item: ${item}`);
      this._instantiateLayout(root, prefab, content);
    }
    if (this._emptyMessage) this._emptyMessage.node.active = rows.length === 0;
  }
}
