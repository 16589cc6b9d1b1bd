import { component, globalEvents, globals, NodeEvent, type TouchEvent } from '@quorvane/stage';
import { RoomEvents } from '../RoomEvents';
import { ItemDragging } from './ItemDragging';

/** Everything that the player does with an item of the room, one item at a time. */
@component('itemControlMetaComponent', { menu: 'Ruzid/Main/Items/ItemControlComponent' })
export class itemControlMetaComponent extends ItemDragging {
  override onLoad(): void {
    globals.controlPanelOpen = false;
    globals.movingItemRightNow = false;
    this.panelOriginalScale = this.controls?.scale ?? 1;
    this.panelHideScale = (this.panelOriginalScale - 0.2) / this.panelOriginalScale;
    this.miniShopHome = this.miniShop?.position ?? { x: 0, y: 0 };
    if (this.panel) this.panel.active = false;
    // An active one takes taps, seen or not.
    for (const face of [this.controls, this.miniShop])
      if (face) Object.assign(face, { opacity: 0, active: false });
    for (const [event, handler] of this.roomListeners()) globalEvents.on(event, handler, this);
    for (const [event, handler] of this.handleListeners()) this.moveButton?.on(event, handler, this);
  }

  override onDestroy(): void {
    for (const [event, handler] of this.roomListeners()) globalEvents.off(event, handler, this);
    for (const [event, handler] of this.handleListeners()) this.moveButton?.off(event, handler, this);
    this.miniShopItemCardTemplate?.destroy();
  }

  private roomListeners(): [event: string, handler: (...args: never[]) => unknown][] {
    return [
      [RoomEvents.SHOW_PANEL, this.show],
      [RoomEvents.BLOCK_PANEL, this.block],
      [RoomEvents.SELECT_ITEM, this.onSelectItem],
      [RoomEvents.SET_MOVE_ICON, this.setMoveIconToItem],
      [RoomEvents.CANCEL_PANEL, this.onCancel],
    ];
  }

  private handleListeners(): [event: string, handler: (touch: TouchEvent) => void][] {
    return [
      [NodeEvent.TOUCH_START, this.onMiniShopStartMove],
      [NodeEvent.TOUCH_MOVE, this.onMiniShopMoved],
      [NodeEvent.TOUCH_END, this.onMiniShopEndMove],
      [NodeEvent.TOUCH_CANCEL, this.onMiniShopEndMove],
    ];
  }
}
