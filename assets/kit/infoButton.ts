import { Button, type Component, make, type Node, type NodeFields, node } from '@quorvane/stage';
import { picture } from './pictures';
import { MIN_TOUCH_SIZE } from './place';

interface InfoButton extends Pick<NodeFields, 'name' | 'x' | 'y' | 'active'> {
  /** The scale of the sign, which is smaller than the area that can be tapped. */
  sign?: number;
  components?: readonly Component[];
}

/** A button with an "i" beside what it explains. The caller decides what a tap on it opens. */
export const infoButton = ({ sign = 1.3, components = [], ...fields }: InfoButton = {}): Node =>
  node({
    name: 'info',
    width: MIN_TOUCH_SIZE,
    height: MIN_TOUCH_SIZE,
    ...fields,
    components: [make(Button, { transition: 'scale' }), ...components],
    children: [node({ name: 'sign', scale: sign, components: [picture('marks/info')] })],
  });
