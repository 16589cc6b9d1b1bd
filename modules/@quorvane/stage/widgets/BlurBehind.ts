import { component } from '../nodes';
import { watched } from './fields';
import { RenderComponent } from './RenderComponent';

/**
 * Blurs what has been drawn before its node's children, the node's own picture included. It comes and goes with the
 * node's opacity. What is fully blurred takes less to draw than what is sharp. No mask may lie around the node.
 *
 * Of several, the lowest says what is blurred, and the strongest how much.
 */
@component('BlurBehind')
export class BlurBehind extends RenderComponent {
  /** The node's opacity from which on nothing sharp is seen any more. */
  @watched fullFrom = 255;
}
