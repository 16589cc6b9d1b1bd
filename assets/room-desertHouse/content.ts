import { make } from '@quorvane/stage';
import { House_Desert_Fountain_Controller } from '#scripts/legacy/components/prefab-particles/House_Desert_Fountain_Controller';
import { designedRoom } from '../rooms/designedRoom';
import { jet } from '../rooms/fountain';
import { design } from './art/design';

export const { room, places, figure } = designedRoom('desertHouse', design, {
  moving: { FountainTop: jet('desertHouse', design, 'FountainTop', '2') },
  story: () => ({ components: [make(House_Desert_Fountain_Controller)] }),
});
