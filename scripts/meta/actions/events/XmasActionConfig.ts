import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { EventNames } from '#scripts/configs/event-games/EventNames';
import { fail, gift, level, openRoom, plain, win } from '../windows/events/eventRows';

const room = 'chilloutXmas';

/** Christmas, with a lounge of its own. Joins the game's table of actions. */
export const XmasActionConfig = {
  [ACTIONS.SHOW_XMAS_EVENT_INFO_WINDOW]: plain('XMAS_INFO'),
  [ACTIONS.SHOW_XMAS_EVENT_INTRO_WINDOW]: gift('XMAS_INTRO'),
  [ACTIONS.SHOW_XMAS_EVENT_LEVEL_WINDOW]: level('XMAS_LEVEL', {
    event: EventNames.XMAS,
    room,
    info: ACTIONS.SHOW_XMAS_EVENT_INFO_WINDOW,
    openRoom: ACTIONS.OPEN_EVENT_ROOM_XMAS,
  }),
  [ACTIONS.SHOW_XMAS_EVENT_FINAL_WIN_WINDOW]: win('XMAS_FINAL_WIN', { room }),
  [ACTIONS.SHOW_XMAS_EVENT_FINAL_FAIL_WINDOW]: fail('XMAS_FINAL_FAIL', room),
  [ACTIONS.OPEN_EVENT_ROOM_XMAS]: openRoom(room),
};
