import { make } from '@quorvane/stage';
import { awayFrom } from '#assets/rooms/characters';
import { designedRoom } from '#assets/rooms/designedRoom';
import { jet } from '#assets/rooms/fountain';
import { House_Sheikh_Garden_Fountain_Controller } from '#scripts/legacy/components/prefab-particles/House_Sheikh_Garden_Fountain_Controller';
import { design } from './art/design';

export const { room, places, figure } = designedRoom('sheikhGarden', design, {
  people: { Sheikh: awayFrom(110, 'sheikhGarden') },
  spawnPoints: {
    chairC1: [-330, -165],
    chairC2: [-470, -195],
    flowersC1: [-150, -30],
    flowersC2: [150, -30],
    decorC1: [235, -120],
    decorC2: [-235, -120],
  },
  moving: { FountainPartB: jet('sheikhGarden', design) },
  story: () => ({ components: [make(House_Sheikh_Garden_Fountain_Controller)] }),
});
