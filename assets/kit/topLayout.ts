import { BackdropController } from '@quorvane/playrig';
import { BlockInput, instantiateFrom, make, type Node, node, Sprite } from '@quorvane/stage';
import { TopNodeLayoutController } from '#scripts/window-manager/TopNodeLayoutController';
import { frameOf } from './pictures';
import { filling } from './place';

/** The render group of this layer. The curtain is in it, too, but is drawn first. */
const GROUP = 'topCamera';

/** A layer above the curtain, where the player can be asked something while a scene loads. */
export function topLayout(): Node {
  const backdrop = instantiateFrom('resources/prefabs/interface/backdrop');
  const backdropController = backdrop.getComponent(BackdropController)!;
  backdropController._highlightGroup = GROUP;
  // Paler than the usual shade, which the scene below may already have over it.
  backdrop.getComponent(Sprite)!.spriteFrame = frameOf('backdrop/veil');
  const root = node({ name: 'top', components: [filling()] });
  const blocker = make(BlockInput);
  const layout = make(TopNodeLayoutController, {
    _backdropController: backdropController,
    _blockInputEvents: blocker,
    _childRoot: root,
  });
  return node({
    name: 'topLayout',
    group: GROUP,
    zIndex: 1,
    components: [filling(), blocker, layout],
    children: [backdrop, root],
  });
}
