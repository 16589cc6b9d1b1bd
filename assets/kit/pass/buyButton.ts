import { Button, color, LabelOutline, Layout, make, type Node, node } from '@quorvane/stage';
import { localText } from '../localText';
import { MostWidthComponent } from '../MostWidthComponent';
import { picture, sheet } from '../pictures';
import { spinnerOf } from '../spinner';
import type { PassLook } from './passLook';

/** Sells a pass. It shows a spinner until the store has answered. */
export function buyButton(
  { ticket: sign, buy: key }: PassLook,
  width = 620,
): { node: Node; label: Node; spinner: Node } {
  const words = localText('button', { name: 'words', key, label: { fontSize: 52, wrap: false } });
  words.node.getComponent(LabelOutline)!.color = color('#85490a');
  const ticket = node({
    name: 'ticket',
    width: 106,
    height: 71,
    components: [picture(sign)],
  });
  const label = node({
    name: 'label',
    y: 8,
    height: 100,
    components: [
      make(Layout, { type: 'row', resize: 'container', spacingX: 18 }),
      make(MostWidthComponent, { width: width - 70 }),
    ],
    children: [ticket, words.node],
  });
  const spinner = spinnerOf(0.9, { y: 8, active: false });
  const button = node({
    name: 'buy',
    width,
    height: 128,
    components: [sheet('buttons/yellow'), make(Button, { transition: 'scale' })],
    children: [label, spinner],
  });
  return { node: button, label, spinner };
}
