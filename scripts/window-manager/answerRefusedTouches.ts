import { BackdropController, WindowComponent } from '@quorvane/playrig';
import { Button, type Node } from '@quorvane/stage';
import { EntityViewComponent } from '@quorvane/tesselix/view';
import { refuse, shake } from '#scripts/common/refuse';

/** An open window doesn't count as awaited: a tap beside it is blocked, too, but it is no mistake. */
export const isAwaited = (node: Node): boolean =>
  node.isValid &&
  !node.getComponent(WindowComponent) &&
  Boolean(node.getComponent(EntityViewComponent) ?? node.getComponentInChildren(Button));

/** When the player touches something else during a tutorial, points out what the tutorial is waiting for. */
export function answerRefusedTouches(backdrop: BackdropController): void {
  backdrop.node.on(BackdropController.EVENT_REFUSED, (allowedNodes: readonly Node[]) => {
    const target = allowedNodes.find(isAwaited);
    if (!target) return;
    // While the rest is dark, a character already says what to do.
    if (backdrop.node.opacity > 0) shake(target);
    else refuse(target, 'pop-up-this-first');
  });
}
