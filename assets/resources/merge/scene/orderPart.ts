import { definePrefab, node, Sprite } from '@quorvane/stage';
import { picture } from '../../../kit/pictures';

/** One thing that a customer wants. */
export default definePrefab(() =>
  node({
    name: 'part',
    width: 96,
    height: 96,
    children: [
      node({ name: 'missing', width: 96, height: 96, components: [picture('orders/part')] }),
      node({
        name: 'present',
        width: 96,
        height: 96,
        active: false,
        components: [picture('orders/part-present')],
      }),
      node({ name: 'sprite', width: 90, height: 90, components: [new Sprite()] }),
      node({
        name: 'check',
        x: 34,
        y: -32,
        scale: 0.72,
        active: false,
        components: [picture('marks/ready')],
      }),
    ],
  }),
);
