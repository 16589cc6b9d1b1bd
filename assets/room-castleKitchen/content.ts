import { changingParts, partsOfWork } from '../rooms/changingParts';
import { designedRoom } from '../rooms/designedRoom';
import { design } from './art/design';

const on = (thing: string, states: Parameters<typeof changingParts>[3]) =>
  changingParts('castleKitchen', design, thing, states);

export const { room, places, figure } = designedRoom('castleKitchen', design, {
  moving: {
    StoveHood: on('StoveHood', [{ part: 'soot', until: 17 }]),
    Sideboard: on('Sideboard', [
      { part: 'plates', from: 20 },
      { part: 'thief', from: 20, until: 21 },
    ]),
    Decor: on('Decor', [{ part: 'tools', from: 23 }]),
    Lamps: on('Lamps', [{ part: 'lampLight', from: 26 }]),
    // One cake. From task 34 to 36 it is in the oven, as `ovenCake`.
    BakingTable: on('BakingTable', [
      { part: 'dough', from: 32, until: 33 },
      { part: 'rawCake', from: 33, until: 34 },
      { part: 'bakedCake', from: 36, until: 37 },
      { part: 'slices', from: 37 },
    ]),
  },
  story: partsOfWork('castleKitchen', design, 'dishes', 'ovenCake'),
});
