// Not used yet.

import { Component, component, type Node, record } from '@quorvane/stage';
import type { interfaceItemComponent } from '#scripts/legacy/components/interface/items/interfaceItemComponent';

/** `insterfaceItemComponent` is misspelt in stored scenes, and has to stay so. */
@record
export class SortingNodesConfig {
  constructor(
    public insterfaceItemComponent: interfaceItemComponent | null = null,
    /** Without this node, or while it is inactive, the item counts as unavailable. */
    public activityNodeCheck: Node | null = null,
  ) {}
}

/** Moves items that aren't available to the end of their row. */
@component('InterfaceItemsLayoutSorterComponent', {
  menu: 'Ruzid/Common/Interface/InterfaceItemsLayoutSorterComponent',
})
export class InterfaceItemsLayoutSorterComponent extends Component {
  _sortingNodes: SortingNodesConfig[] = [];

  override start(): void {
    for (const { insterfaceItemComponent: item, activityNodeCheck: check } of this._sortingNodes) {
      if (!item || (check?.active && item.isItemAvailable())) continue;
      item.node.siblingIndex = (item.node.parent?.children.length ?? 1) - 1;
    }
  }
}
