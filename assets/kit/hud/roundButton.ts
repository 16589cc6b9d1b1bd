import { Button, type Component, make, type Node, node } from '@quorvane/stage';
import { callOnTap, type MethodOf } from '../merge/callOnTap';
import { picture } from '../pictures';

/** Large enough for a thumb on a small phone. */
export const ROUND_BUTTON_SIZE = 134;
/** The size at which the pictures of round buttons are drawn. */
export const ROUND_PICTURE_SIZE = 112;

type Paint = 'cream' | 'orange' | 'blue' | 'purple' | 'green' | 'yellow' | 'pink';

interface RoundButton<Control extends Component> {
  paint: Paint;
  /** The sign on the button. Without it, only `children` are shown there. */
  icon?: string;
  /** The component that a tap calls. */
  control: Control;
  handler: MethodOf<Control>;
  components?: readonly Component[];
  children?: readonly Node[];
  /** A press makes no sound. */
  silent?: boolean;
}

export const faceOf = (paint: Paint, icon?: string): Node =>
  node({
    name: 'face',
    scale: ROUND_BUTTON_SIZE / ROUND_PICTURE_SIZE,
    components: [picture(`buttons/round-${paint}`)],
    children: icon ? [node({ name: 'sign', y: 6, scale: 0.94, components: [picture(`icons/${icon}`)] })] : [],
  });

/** A round button whose taps do nothing yet. The caller connects them, for example with `callOnTap`. */
export const roundTool = (name: string, paint: Paint, icon: string): Node =>
  node({
    name,
    width: ROUND_BUTTON_SIZE,
    height: ROUND_BUTTON_SIZE,
    components: [make(Button, { transition: 'scale' })],
    children: [faceOf(paint, icon)],
  });

export function roundButton<Control extends Component>(
  name: string,
  { paint, icon, control, handler, components = [], children = [], silent = false }: RoundButton<Control>,
): Node {
  const root = node({
    name,
    width: ROUND_BUTTON_SIZE,
    height: ROUND_BUTTON_SIZE,
    components: [make(Button, { transition: 'scale', silent }), control, ...components],
    children: [faceOf(paint, icon), ...children],
  });
  callOnTap(root, control, handler);
  return root;
}
