import type { EventKey } from '@quorvane/corebits';
import { WindowComponent, type WindowLayoutComponent } from '@quorvane/playrig';
import { type Button, NodeEvent, reportError } from '@quorvane/stage';

type Layout = Pick<WindowLayoutComponent, 'emitWindowEvent'>;

/** Emits an event of the layout's window, without waiting for its listeners. */
export function tellWindow(layout: Layout, event: EventKey): void {
  layout.emitWindowEvent(undefined, event).catch(reportError);
}

export function closeOnTouch(layout: Layout, button: Button | null): void {
  button?.node.on(NodeEvent.TOUCH_END, () => tellWindow(layout, WindowComponent.EVENT_CLOSE), layout);
}
