import { definePrefab } from '@quorvane/stage';
import { cinemaPage } from '#assets/kit/chain/cinemaChain';

export default definePrefab(() => cinemaPage());
