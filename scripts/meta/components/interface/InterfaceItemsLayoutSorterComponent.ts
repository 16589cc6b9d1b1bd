import { Component, component, type Node, record } from '@quorvane/stage';
import type { interfaceItemComponent } from '#scripts/legacy/components/interface/items/interfaceItemComponent';

/** The first name is misspelt in stored scenes and stays so. */
@record
export class SortingNodesConfig {
  constructor(
    public insterfaceItemComponent: interfaceItemComponent | null = null,
    /** The item only counts while this one is switched on. */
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
