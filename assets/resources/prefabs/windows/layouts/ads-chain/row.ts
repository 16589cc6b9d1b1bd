import { definePrefab } from '@quorvane/stage';
import { cinemaRow } from '../../../../../kit/chain/cinemaChain';

export default definePrefab(() => cinemaRow());
