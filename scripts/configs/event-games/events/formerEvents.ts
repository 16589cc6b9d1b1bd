import { packs } from '#scripts/meta/actions/shop/packWindows';
import { ACTIONS } from '../../constants/ActionConstants';
import { WINDOWS } from '../../constants/WindowConstants';
import { resourcesEnum } from '../../general/resourcesEnum';
import { rooms } from '../../meta/rooms';
import { EventNames } from '../EventNames';
import type { EventPage } from '../recipes/event';
import { rising } from '../recipes/levels';

/** Events that no longer start, but that saves and rooms still refer to. */
export const formerEvents = [
  { name: EventNames.TROPHY_ROOM, record: { relatedRoomConfigId: rooms.officeTrophy } },
  {
    name: EventNames.OFFICE_PARTY,
    levels: rising({ to: 16, first: [5, 40, 60], beforeTop: 450, top: null }),
    record: {
      levelResourceType: resourcesEnum.officePartyLevel,
      pointsResourceType: resourcesEnum.officePartyPoint,
      relatedRoomConfigId: rooms.officeParty,
    },
    actions: {
      // Nothing opens this window any more. Its packs are still in the shop's table, too.
      [ACTIONS.SHOW_OFFICE_PARTY_EVENT_OFFER_WINDOW]: packs(
        WINDOWS.OFFICE_PARTY_OFFER,
        'eventPacksOfficeParty',
        EventNames.OFFICE_PARTY,
      ),
    },
  },
] satisfies readonly EventPage[];
