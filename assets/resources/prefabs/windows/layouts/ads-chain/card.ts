import { definePrefab } from '@quorvane/stage';
import { cinemaCard } from '../../../../../kit/chain/cinemaChain';

export default definePrefab(() => cinemaCard());
