import { Component, component, globalEvents } from '@quorvane/stage';
import { RoomEvents } from '../RoomEvents';

/** Puts an item's sort point at a fixed height of the screen, wherever the item's picture is. */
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
