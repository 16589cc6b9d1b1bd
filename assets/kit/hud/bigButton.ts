import { Button, type Component, make, type Node, node } from '@quorvane/stage';
import type { TextKey } from '#assets/locales/TextKey';
import { localText } from '../localText';
import { callOnTap, type MethodOf } from '../merge/callOnTap';
import { sheet } from '../pictures';

export const BIG_BUTTON_SIZE = { width: 250, height: 214 };

interface BigButton<Control extends Component> {
  paint: 'green' | 'yellow';
  control: Control;
  handler: MethodOf<Control>;
  components: readonly Component[];
  /** What the button shows above its caption. */
  children: readonly Node[];
  caption?: TextKey;
  /** A press makes no sound. */
  silent?: boolean;
}

/** One of the two large buttons: to the merge board, and to the tasks of the room. */
export function bigButton<Control extends Component>(
  name: string,
  { paint, control, handler, components, children, caption, silent = false }: BigButton<Control>,
): Node {
  const words = caption
    ? [
        localText('button', { name: 'caption', key: caption, y: -58, label: { fontSize: 48, wrap: false } })
          .node,
      ]
    : [];
  const root = node({
    name,
    ...BIG_BUTTON_SIZE,
    components: [
      sheet(`buttons/${paint}-large`),
      make(Button, { transition: 'scale', silent }),
      control,
      ...components,
    ],
    children: [...children, ...words],
  });
  callOnTap(root, control, handler);
  return root;
}
