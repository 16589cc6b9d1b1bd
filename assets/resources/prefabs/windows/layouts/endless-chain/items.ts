import { definePrefab } from '@quorvane/stage';
import { endlessItems } from '../../../../../kit/chain/endlessChain';

export default definePrefab(() => endlessItems());
