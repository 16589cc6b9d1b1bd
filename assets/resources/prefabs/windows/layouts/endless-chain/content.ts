import { definePrefab } from '@quorvane/stage';
import { endlessPage } from '../../../../../kit/chain/endlessChain';

export default definePrefab(() => endlessPage());
