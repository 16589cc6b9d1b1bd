import { make } from '@quorvane/stage';
import { designedRoom } from '#assets/rooms/designedRoom';
import { jet } from '#assets/rooms/fountain';
import { House_Desert_Fountain_Controller } from '#scripts/legacy/components/prefab-particles/House_Desert_Fountain_Controller';
import { design } from './art/design';

export const { room, places, figure } = designedRoom('desertHouse', design, {
  moving: { FountainTop: jet('desertHouse', design, 'FountainTop', '2') },
  story: () => ({ components: [make(House_Desert_Fountain_Controller)] }),
});
