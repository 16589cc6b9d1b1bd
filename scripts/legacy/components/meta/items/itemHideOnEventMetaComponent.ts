import { Component, component, globalEvents, type Node, stopTweens, tween } from '@quorvane/stage';
import { config } from '#scripts/configs/config';
import { RoomEvents } from '../RoomEvents';
import type { baseItemMetaComponent } from './baseItemMetaComponent';

const FADE_SECONDS = 0.5;

/** An old thing of the room. It gives way to furniture of one group, and returns if that is removed. */
@component('itemHideOnEventMetaComponent')
export class itemHideOnEventMetaComponent extends Component {
  /** Name of the item group. */
  itemGroup = '';
  /** What the player sees of it. */
  rendererNode: Node | null = null;

  override onLoad(): void {
    globalEvents.on(RoomEvents.FITTING_START, this.hide, this);
    globalEvents.on(RoomEvents.FITTING_CANCEL, this.show, this);
  }

  private hide(item: baseItemMetaComponent): void {
    const node = this.nodeFor(item);
    if (!node) return;
    tween(node).to(FADE_SECONDS, { opacity: 0 }, { easing: 'backIn' }).set({ active: false }).start();
  }

  private show(item: baseItemMetaComponent): void {
    const node = this.nodeFor(item);
    if (!node) return;
    node.active = true;
    tween(node).to(FADE_SECONDS, { opacity: 255 }, { easing: 'sineIn' }).start();
  }

  private nodeFor(item: baseItemMetaComponent | undefined): Node | null {
    const group = config.meta.itemGroups[this.itemGroup];
    if (!this.rendererNode || group === undefined || item?.config?.group !== group) return null;
    stopTweens(this.rendererNode);
    return this.rendererNode;
  }
}
