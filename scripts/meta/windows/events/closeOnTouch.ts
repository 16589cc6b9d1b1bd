import { WindowComponent, type WindowLayoutComponent } from '@quorvane/playrig';
import { type Button, NodeEvent } from '@quorvane/stage';

export function closeOnTouch(layout: WindowLayoutComponent, button: Button | null): void {
  button?.node.on(NodeEvent.TOUCH_END, () => layout.tellWindow(WindowComponent.EVENT_CLOSE), layout);
}
