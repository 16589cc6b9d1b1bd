import { Button, definePrefab, make, node, Sprite } from '@quorvane/stage';
import { picture } from '../../../kit/pictures';

/** One thing that a customer wants. */
export default definePrefab(() =>
  node({
    name: 'part',
    width: 104,
    height: 104,
    components: [make(Button, { transition: 'scale' })],
    children: [
      node({ name: 'missing', width: 104, height: 104, components: [picture('orders/part')] }),
      node({ name: 'present', width: 104, height: 104, active: false, components: [picture('orders/part-present')] }),
      node({ name: 'sprite', width: 96, height: 96, components: [new Sprite()] }),
      node({ name: 'check', x: 38, y: -36, scale: 0.72, active: false, components: [picture('marks/ready')] }),
    ],
  }),
);
