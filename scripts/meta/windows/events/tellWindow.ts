import type { EventKey } from '@quorvane/corebits';
import { WindowComponent, type WindowLayoutComponent } from '@quorvane/playrig';
import { type Button, NodeEvent, reportError } from '@quorvane/stage';

type Layout = Pick<WindowLayoutComponent, 'emitWindowEvent'>;

/** What the player does in a part of a window. Nobody here waits for what becomes of it. */
export function tellWindow(layout: Layout, event: EventKey): void {
  layout.emitWindowEvent(undefined, event).catch(reportError);
}

/** A button that needs no words: all of a page, or a sign on it. */
export function closeOnTouch(layout: Layout, button: Button | null): void {
  button?.node.on(NodeEvent.TOUCH_END, () => tellWindow(layout, WindowComponent.EVENT_CLOSE), layout);
}
