import { Component, component, type Node } from '@quorvane/stage';
import { baseItemMetaComponent } from '#scripts/legacy/components/meta/items/baseItemMetaComponent';

/**
 * Reports something as loaded that the room's own component waits for. Its pictures come with the room, not
 * later like those of items.
 */
@component('loadedWithRoom')
export class LoadedWithRoom extends Component {
  /** What is reported, if it isn't the component's own node. */
  thing: Node | null = null;

  override start(): void {
    (this.thing ?? this.node).emit(baseItemMetaComponent.VIEW_LOADED);
  }
}
