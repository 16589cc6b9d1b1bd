import { Component, component, globalEvents } from '@quorvane/stage';
import { RoomEvents } from '../RoomEvents';

/**
 * Moves its node to a fixed y position in the world, wherever the item's picture is. The node's y position
 * decides what the item is drawn in front of. Not used yet.
 */
@component('ItemViewGlobalSortPointMetaComponent', {
  menu: 'Ruzid/Common/Components/ItemViewGlobalSortPointMetaComponent',
})
export class ItemViewGlobalSortPointMetaComponent extends Component {
  _viewGlobalY = 0;

  override onLoad(): void {
    const { node } = this;
    if (node.parent) node.y = node.parent.toLocal({ x: 0, y: this._viewGlobalY }).y;
    globalEvents.emit(RoomEvents.SORT_ITEMS);
  }
}
