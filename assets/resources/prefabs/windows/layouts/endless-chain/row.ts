import { definePrefab } from '@quorvane/stage';
import { endlessRow } from '../../../../../kit/chain/endlessChain';

export default definePrefab(() => endlessRow());
