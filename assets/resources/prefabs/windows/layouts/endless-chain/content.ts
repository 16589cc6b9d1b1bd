import { definePrefab } from '@quorvane/stage';
import { endlessPage } from '#assets/kit/chain/endlessChain';

export default definePrefab(() => endlessPage());
