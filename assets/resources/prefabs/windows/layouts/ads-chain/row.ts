import { definePrefab } from '@quorvane/stage';
import { cinemaRow } from '#assets/kit/chain/cinemaChain';

export default definePrefab(() => cinemaRow());
