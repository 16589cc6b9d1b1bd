import { definePrefab } from '@quorvane/stage';
import { cinemaCard } from '#assets/kit/chain/cinemaChain';

export default definePrefab(() => cinemaCard());
