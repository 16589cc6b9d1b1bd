import { Button, definePrefab, make, node, Sprite } from '@quorvane/stage';
import { picture } from '../../../kit/pictures';
import { text } from '../../../kit/texts';

/** Takes what the player no longer wants. Its price tag is seen while something is selected. */
export default definePrefab(() =>
  node({
    name: 'sale',
    components: [picture('board/sale-box'), make(Button, { transition: 'scale' })],
    children: [
      node({
        name: 'price',
        y: -84,
        width: 132,
        height: 66,
        active: false,
        components: [make(Sprite, { spriteFrame: null })],
        children: [
          node({ name: 'icon', x: -32, width: 56, height: 56, components: [new Sprite()] }),
          text('amount', { name: 'amount', x: 28, label: { fontSize: 46, string: '0' } }),
        ],
      }),
    ],
  }),
);
