import { definePrefab, node } from '@quorvane/stage';
import { decorator, effect } from '../../../kit/boardParts';

/** The web at rest, the one that spins itself and tears, and the box from which such items come. */
export default definePrefab(() =>
  node({ name: 'web', children: [decorator('web', { name: 'still' }), effect('web'), effect('carton')] }),
);
