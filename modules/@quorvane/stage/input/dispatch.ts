import type { Node } from '../nodes';
import type { MouseEvent } from './MouseEvent';
import type { TouchEvent } from './TouchEvent';

/** Sends the event from the root down to the target and back up, even if listeners move nodes meanwhile. */
export function dispatch(event: TouchEvent | MouseEvent): void {
  const path: Node[] = [];
  for (let at: Node | null = event.target; at; at = at.parent) path.push(at);
  for (let i = path.length - 1; i >= 0 && !event.isStopped; i--) send(event, path[i], true);
  for (let i = 0; i < path.length && !event.isStopped; i++) {
    send(event, path[i], false);
    if (path[i].blocksInput) return;
  }
}

function send(event: TouchEvent | MouseEvent, node: Node, capture: boolean): void {
  event.currentTarget = node;
  // A cancel reaches paused nodes, too, or they would hold on to a touch that is over.
  if (!node.inputPaused || event.type === 'touch-cancel') node.emitPhase(capture, event.type, event);
}
