import { definePrefab } from '@quorvane/stage';
import { shopPurse } from '#assets/kit/shop/shopPurse';

export default definePrefab(() => shopPurse({ eventEnergy: 'eventEnergy', crystals: 'crystal' }));
