import { definePrefab } from '@quorvane/stage';
import { endlessRow } from '#assets/kit/chain/endlessChain';

export default definePrefab(() => endlessRow());
