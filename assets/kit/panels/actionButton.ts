import { Button, LabelOutline, Layout, make, type Node, node } from '@quorvane/stage';
import type { TextKey } from '#assets/locales/TextKey';
import { localText } from '../localText';
import { sheet } from '../pictures';
import { priceIcon } from './priceIcon';

export const BUTTON = { width: 160, height: 120 };
/** Where a line of text stands: `one` is alone on its button, `upper` and `lower` share one. */
const LINES = { one: 6, upper: 26, lower: -14 };

type Line = keyof typeof LINES;

/** Narrower than usual, as the letters are small. */
const OUTLINE_WIDTH = 4;

/** Words on a button. */
export function caption(key: TextKey | '', line: Line = 'one') {
  const words = localText('button', {
    name: 'caption',
    key,
    y: LINES[line],
    width: BUTTON.width - 22,
    height: 42,
    label: { fontSize: 31, overflow: 'shrink', wrap: false },
  });
  words.node.getComponent(LabelOutline)!.width = OUTLINE_WIDTH;
  return words;
}

/** What the button costs or brings, below its caption. */
export function price() {
  const { node: amount, label } = localText('button', {
    name: 'amount',
    label: { fontSize: 32, wrap: false },
  });
  amount.getComponent(LabelOutline)!.width = OUTLINE_WIDTH;
  const icon = priceIcon(40);
  const row = node({
    name: 'price',
    y: LINES.lower,
    height: 42,
    components: [make(Layout, { type: 'row', spacingX: 6, resize: 'container' })],
    children: [icon, amount],
  });
  return { node: row, label, icon };
}

/** A button for the selected item. It is hidden until the panel shows an item that needs it. */
export function actionButton(name: string, paint: string, children: Node[]): Node {
  // "Sell" appears where "unlock" was, and behind a window's X, so a second quick tap must not hit it.
  const button = make(Button, { transition: 'scale', careful: true });
  const components = [sheet(`buttons/${paint}-small`), button];
  return node({ name, ...BUTTON, active: false, components, children });
}
