import { definePrefab } from '@quorvane/stage';
import { endlessCard } from '../../../../../kit/chain/endlessChain';

export default definePrefab(() => endlessCard());
