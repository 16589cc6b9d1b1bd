import { definePrefab } from '@quorvane/stage';
import { shopPurse } from '#assets/kit/shop/shopPurse';

/** The player's crystals, for windows in which they can be spent or bought. */
export default definePrefab(() => shopPurse({ crystals: 'crystal' }));
