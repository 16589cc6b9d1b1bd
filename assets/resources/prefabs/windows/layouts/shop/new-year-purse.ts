import { definePrefab } from '@quorvane/stage';
import { shopPurse } from '../../../../../kit/shop/shopPurse';

export default definePrefab(() => shopPurse({ eventEnergy: 'eventEnergy', crystals: 'crystal' }));
