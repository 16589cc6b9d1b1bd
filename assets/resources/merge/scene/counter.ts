import { definePrefab, node, Sprite } from '@quorvane/stage';
import { sheet } from '../../../kit/pictures';
import { text } from '../../../kit/texts';

/** How much the player has of one resource. The icon is a place for things to fly to. */
export default definePrefab(() =>
  node({
    name: 'counter',
    width: 208,
    height: 84,
    components: [sheet('counters/pill')],
    children: [
      text('body', {
        name: 'amount',
        x: 26,
        y: 3,
        width: 118,
        height: 60,
        label: { string: '0', fontSize: 46, overflow: 'shrink', wrap: false },
      }),
      node({ name: 'icon', x: -84, y: 4, width: 92, height: 92, components: [new Sprite()] }),
    ],
  }),
);
