import { Button, definePrefab, make, node } from '@quorvane/stage';
import { picture, sheet } from '../../../kit/pictures';
import { text } from '../../../kit/texts';

/** A bag of things that wait for room on the board, and how many they are. */
export default definePrefab(() =>
  node({
    name: 'storage',
    components: [picture('board/storage-bag'), make(Button, { transition: 'scale' })],
    children: [
      node({
        name: 'badge',
        x: 62,
        y: 70,
        width: 68,
        height: 68,
        active: false,
        components: [sheet('badges/red')],
        children: [text('button', { name: 'amount', y: 2, label: { fontSize: 42, wrap: false } })],
      }),
    ],
  }),
);
