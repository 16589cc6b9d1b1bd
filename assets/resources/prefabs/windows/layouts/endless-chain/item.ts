import { definePrefab } from '@quorvane/stage';
import { endlessItem } from '../../../../../kit/chain/endlessChain';

export default definePrefab(() => endlessItem());
