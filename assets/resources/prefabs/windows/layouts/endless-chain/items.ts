import { definePrefab } from '@quorvane/stage';
import { endlessItems } from '#assets/kit/chain/endlessChain';

export default definePrefab(() => endlessItems());
