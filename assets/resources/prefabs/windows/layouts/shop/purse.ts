import { definePrefab } from '@quorvane/stage';
import { shopPurse } from '../../../../../kit/shop/shopPurse';

export default definePrefab(() => shopPurse({ energy: 'energy', crystals: 'crystal' }));
