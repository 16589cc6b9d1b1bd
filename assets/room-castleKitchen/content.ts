import { changingParts, partsOfWork } from '#assets/rooms/changingParts';
import { designedRoom } from '#assets/rooms/designedRoom';
import { design } from './art/design';

const on = (thing: string, states: Parameters<typeof changingParts>[3]) =>
  changingParts('castleKitchen', design, thing, states);

export const { room, places, figure } = designedRoom('castleKitchen', design, {
  moving: {
    StoveHood: on('StoveHood', [{ part: 'soot', untilTask: 17 }]),
    // The thief is the raccoon, which hides there until it is caught.
    Sideboard: on('Sideboard', [
      { part: 'plates', fromTask: 20 },
      { part: 'thief', fromTask: 20, untilTask: 21 },
    ]),
    Decor: on('Decor', [{ part: 'tools', fromTask: 23 }]),
    Lamps: on('Lamps', [{ part: 'lampLight', fromTask: 26 }]),
    // One cake. From task 34 to 36 it is in the oven, as `ovenCake`.
    BakingTable: on('BakingTable', [
      { part: 'dough', fromTask: 32, untilTask: 33 },
      { part: 'rawCake', fromTask: 33, untilTask: 34 },
      { part: 'bakedCake', fromTask: 36, untilTask: 37 },
      { part: 'slices', fromTask: 37 },
    ]),
  },
  story: partsOfWork('castleKitchen', design, 'dishes', 'ovenCake'),
});
