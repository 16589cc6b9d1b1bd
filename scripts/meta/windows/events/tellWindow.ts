import type { EventKey } from '@quorvane/corebits';
import { WindowComponent, type WindowLayoutComponent } from '@quorvane/playrig';
import { type Button, NodeEvent, reportError } from '@quorvane/stage';

type Layout = Pick<WindowLayoutComponent, 'emitWindowEvent'>;

/** Tells the window what the player has done in one of its parts, without waiting for the result. */
export function tellWindow(layout: Layout, event: EventKey): void {
  layout.emitWindowEvent(undefined, event).catch(reportError);
}

export function closeOnTouch(layout: Layout, button: Button | null): void {
  button?.node.on(NodeEvent.TOUCH_END, () => tellWindow(layout, WindowComponent.EVENT_CLOSE), layout);
}
