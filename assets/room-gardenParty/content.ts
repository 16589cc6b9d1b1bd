import { spotOf } from '#assets/rooms/art/design';
import { designedRoom } from '#assets/rooms/designedRoom';
import { discJockey, guestAfter, host, partyLights } from '#assets/rooms/partyParts';
import { design } from './art/design';

/** The height of the desk, on which the DJ leans. */
const DESK_HEIGHT = 84;

export const { room, places, figure } = designedRoom('gardenParty', design, {
  people: {
    Party_Office_Doravi: host,
    Party_Office_Robin: host,
    Party_Garden_Amber: guestAfter(8),
    Party_Office_Rudur: guestAfter(15),
  },
  moving: { DjDesk: discJockey('gardenParty', DESK_HEIGHT) },
  story: () => ({ nodes: [partyLights('gardenParty', ...spotOf(design, design.parts!['beams']!))] }),
});
