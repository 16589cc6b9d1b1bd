import { BackdropController, WindowComponent } from '@quorvane/playrig';
import { Button, type Node } from '@quorvane/stage';
import { EntityViewComponent } from '@quorvane/tesselix/view';
import { refuse, shake } from '../common/refuse';

/** A window that is open waits for nothing: whoever taps beside it may do so. */
const isAwaited = (node: Node): boolean =>
  node.isValid &&
  !node.getComponent(WindowComponent) &&
  Boolean(node.getComponent(EntityViewComponent) ?? node.getComponentInChildren(Button));

/** Who touches something else during a lesson is shown what it waits for. */
export function answerRefusedTouches(backdrop: BackdropController): void {
  backdrop.node.on(BackdropController.EVENT_REFUSED, (free: readonly Node[]) => {
    const awaited = free.find(isAwaited);
    if (!awaited) return;
    // While the rest is dark, somebody tells what to do.
    if (backdrop.node.opacity > 0) shake(awaited);
    else refuse(awaited, 'pop-up-this-first');
  });
}
