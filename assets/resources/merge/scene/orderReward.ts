import { definePrefab, node, Sprite } from '@quorvane/stage';
import { text } from '../../../kit/texts';

/** What a customer pays. */
export default definePrefab(() =>
  node({
    name: 'reward',
    width: 120,
    height: 60,
    children: [
      node({ name: 'icon', x: -36, width: 60, height: 60, components: [new Sprite()] }),
      text('body', {
        name: 'amount',
        x: 24,
        width: 62,
        height: 50,
        label: { fontSize: 40, overflow: 'shrink', wrap: false },
      }),
    ],
  }),
);
