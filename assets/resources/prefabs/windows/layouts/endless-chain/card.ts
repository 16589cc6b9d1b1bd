import { definePrefab } from '@quorvane/stage';
import { endlessCard } from '#assets/kit/chain/endlessChain';

export default definePrefab(() => endlessCard());
