import { WindowLayoutHolder } from '@quorvane/playrig';
import { Button, make, type Node, type NodeFields, node } from '@quorvane/stage';
import { frameOf, picture } from './pictures';

/** Covers any screen, even while the window, and this with it, is still small because it is opening. */
const COVER_SIZE = 8000;

/** Lies behind a window and catches the taps outside it. */
export function outside(): Node {
  return node({
    name: 'outside',
    width: COVER_SIZE,
    height: COVER_SIZE,
    components: [make(Button, { silent: true })],
  });
}

export function closeButton(fields: NodeFields): Node {
  const touched = make(Button, {
    transition: 'sprite',
    normalSprite: frameOf('windows/close'),
    pressedSprite: frameOf('windows/close-pressed'),
  });
  const { components = [], ...place } = fields;
  return node({ ...place, name: 'close', components: [picture('windows/close'), touched, ...components] });
}

/** Makes each node a place for one of the window's layouts, which find it by the node's name. */
export function holders(...nodes: readonly Node[]): WindowLayoutHolder[] {
  return nodes.map((holder) => new WindowLayoutHolder(holder.name, holder));
}
