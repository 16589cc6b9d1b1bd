import { definePrefab, Layout, make, node, Sprite } from '@quorvane/stage';
import { text } from '../../../kit/texts';

/** Something that a customer pays. */
export default definePrefab(() =>
  node({
    name: 'reward',
    height: 60,
    components: [make(Layout, { type: 'row', spacingX: 2, resize: 'container' })],
    children: [
      node({ name: 'icon', width: 48, height: 48, components: [new Sprite()] }),
      text('amount', { name: 'amount', label: { fontSize: 36, wrap: false } }),
    ],
  }),
);
