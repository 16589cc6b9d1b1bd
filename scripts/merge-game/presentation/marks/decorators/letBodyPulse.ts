import type { Node } from '@quorvane/stage';
import { SpriteEntityViewComponent } from '@quorvane/tesselix/view';
import type { LightningViewComponent } from '../LightningViewComponent';

/** The item's own picture moves with the mark, where the mark wants it. */
export function letBodyPulse(view: LightningViewComponent | null, entityNode: Node): void {
  const picture = entityNode.getComponent(SpriteEntityViewComponent)?.getSprite()?.node;
  if (view?.pulseEntityBody) view.setPulseNode(picture);
}
