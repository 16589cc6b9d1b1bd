import { spotOf } from '#assets/rooms/art/design';
import { designedRoom } from '#assets/rooms/designedRoom';
import { discJockey, guestAfter, host, partyLights } from '#assets/rooms/partyParts';
import { design } from './art/design';

/** The height of the desk, on which the DJ leans. */
const DESK_HEIGHT = 84;

export const { room, places, figure } = designedRoom('officeParty', design, {
  people: { Party_Office_Doravi: host, Party_Office_Robin: host, Party_Office_Rudur: guestAfter(7) },
  moving: { DjDesk: discJockey('officeParty', DESK_HEIGHT) },
  story: () => ({ nodes: [partyLights('officeParty', ...spotOf(design, design.parts!['beams']!))] }),
});
