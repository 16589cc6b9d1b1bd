import { Component, component, globalEvents } from '@quorvane/stage';
import { RoomEvents } from '../RoomEvents';

/** Keeps a sort point at a height of the screen, whatever the item's picture. */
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
