import { spotOf } from '../rooms/art/design';
import { designedRoom } from '../rooms/designedRoom';
import { discJockey, guestAfter, host, partyLights } from '../rooms/partyParts';
import { design } from './art/design';

export const { room, places, figure } = designedRoom('gardenParty', design, {
  people: {
    Party_Office_Doravi: host,
    Party_Office_Robin: host,
    Party_Garden_Amber: guestAfter(8),
    Party_Office_Rudur: guestAfter(15),
  },
  moving: { DjDesk: discJockey('gardenParty', 84) },
  story: () => ({ nodes: [partyLights('gardenParty', ...spotOf(design, design.parts!['beams']!))] }),
});
