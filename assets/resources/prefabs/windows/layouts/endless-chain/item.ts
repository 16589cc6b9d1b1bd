import { definePrefab } from '@quorvane/stage';
import { endlessItem } from '#assets/kit/chain/endlessChain';

/** One of the things that a card sells. */
export default definePrefab(() => endlessItem());
