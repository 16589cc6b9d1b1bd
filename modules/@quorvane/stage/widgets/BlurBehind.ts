import { component } from '../nodes';
import { watched } from './fields';
import { RenderComponent } from './RenderComponent';

/**
 * Blurs everything that is drawn before its node's children, including the node's own picture. The blur fades
 * with the node's opacity. Fully blurred areas take less time to draw than sharp ones. There must be no mask
 * around the node. If a mask of type `drawn` is drawn earlier, nothing is blurred. If there are several
 * blurs, the lowest decides what is blurred, and the strongest how much.
 */
@component('BlurBehind')
export class BlurBehind extends RenderComponent {
  /** The node's opacity from which on the blur has its full strength. */
  @watched fullFrom = 255;
}
