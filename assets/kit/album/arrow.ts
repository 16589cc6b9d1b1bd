import { Button, make, type Node, node } from '@quorvane/stage';
import { picture } from '../pictures';

/** A round button that turns a page. */
export function arrow(icon: 'back' | 'forward', x: number, y = 0): Node {
  const sign = node({ name: 'sign', y: 5, components: [picture(`icons/${icon}`)] });
  const face = node({
    name: 'face',
    scale: 1.1,
    components: [picture('buttons/round-orange')],
    children: [sign],
  });
  return node({
    name: icon,
    x,
    y,
    width: 130,
    height: 150,
    components: [make(Button, { transition: 'scale' })],
    children: [face],
  });
}
