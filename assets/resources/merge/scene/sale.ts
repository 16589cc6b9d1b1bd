import { Button, definePrefab, make, node, Sprite } from '@quorvane/stage';
import { picture } from '../../../kit/pictures';
import { text } from '../../../kit/texts';

/** Buys what is selected, whose price it shows, and gives the last thing back. */
export default definePrefab(() =>
  node({
    name: 'sale',
    components: [picture('board/sale-box'), make(Button, { transition: 'scale' })],
    children: [
      node({
        name: 'price',
        y: 86,
        active: false,
        children: [
          node({ name: 'icon', x: -30, width: 60, height: 60, components: [new Sprite()] }),
          text('amount', { name: 'amount', x: 26, label: { fontSize: 50, wrap: false } }),
        ],
      }),
      node({
        name: 'undo',
        y: 86,
        active: false,
        components: [picture('buttons/round-blue')],
        scale: 0.7,
        children: [node({ name: 'sign', y: 5, scale: 0.8, components: [picture('icons/undo')] })],
      }),
    ],
  }),
);
