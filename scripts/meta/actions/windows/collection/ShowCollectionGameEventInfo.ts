import { WindowComponent } from '@quorvane/playrig';
import { type Node, tween } from '@quorvane/stage';
import { CollectionGameInfoWithImageLayoutComponent } from '../../../windows/collection/CollectionGameInfoWithImageLayoutComponent';
import { BaseWindowAction } from '../BaseWindowAction';

/** For each part, the seconds between the appearance of the previous part and its own. */
const PAUSES = [0, 0.12, 0.1, 0.234];

/** Announces the start or end of a season. Title, picture, text and button appear one after the other. */
export class ShowCollectionGameEventInfo extends BaseWindowAction {
  protected override _configureWindow(window: WindowComponent): void {
    const content = window.getLayout('content', CollectionGameInfoWithImageLayoutComponent);
    content?.setContent();
    const parts = [
      window.getLayout('header')?.node,
      content?._imageRoot,
      content?._messageLabel?.node,
      window.getLayout('footer')?.node,
    ];
    for (const node of parts) if (node) node.active = false;
    window.events.once(WindowComponent.EVENT_SHOWN, () => {
      let delay = 0;
      for (const [index, node] of parts.entries()) {
        delay += PAUSES[index]!;
        if (node) reveal(node, delay);
      }
    });
  }
}

function reveal(node: Node, delay: number): void {
  tween(node)
    .delay(delay)
    .set({ active: true, opacity: 0, scale: 1.04 })
    .parallel(
      tween(node).to(0.1, { opacity: 255 }),
      tween(node).to(0.1, { scale: 0.98 }).to(0.234, { scale: 1 }),
    )
    .start();
}
