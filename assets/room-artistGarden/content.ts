import { make } from '@quorvane/stage';
import { awayFrom } from '#assets/rooms/characters';
import { designedRoom } from '#assets/rooms/designedRoom';
import { jet } from '#assets/rooms/fountain';
import { House_Artist_Garden_Fountain_Controller } from '#scripts/legacy/components/prefab-particles/House_Artist_Garden_Fountain_Controller';
import { design } from './art/design';

const away = awayFrom(96, 'artistGarden');

export const { room, places, figure } = designedRoom('artistGarden', design, {
  people: { Tom: away, Annette: away, Eve: away },
  spawnPoints: {
    chairC1: [-305, -165],
    chairC2: [-490, -190],
    lightingC1: [-130, -60],
    lightingC2: [300, -130],
  },
  moving: { FountainPartB: jet('artistGarden', design) },
  story: () => ({ components: [make(House_Artist_Garden_Fountain_Controller)] }),
});
