import { definePrefab } from '@quorvane/stage';
import { cinemaPage } from '../../../../../kit/chain/cinemaChain';

export default definePrefab(() => cinemaPage());
