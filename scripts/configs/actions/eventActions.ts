import { DI } from '@quorvane/corebits';
import { CheckEventGameRewardAction } from '../../meta/actions/event-levels/CheckEventGameRewardAction';
import { OpenEventRoom } from '../../meta/actions/rooms/OpenEventRoom';
import { CheckBattlePassTasksAction } from '../../meta/actions/tasks/CheckBattlePassTasksAction';
import { SceneManagerActionsConstants } from '../../scene-manager/SceneManagerActionsConstants';
import { caller } from '../ConfigShortcuts';
import { ACTIONS } from '../constants/ActionConstants';
import { rooms } from '../meta/rooms';

const userStorage = DI.cfg('userStorage');

const openRoom = (eventRoomId: number) =>
  DI.instance(OpenEventRoom, {
    userStorage,
    eventGameManager: DI.cfg('EventGameManager'),
    eventRoomId,
    caller: caller([
      [OpenEventRoom.CALLER_LOAD_SCENE, SceneManagerActionsConstants.SCENE_MANAGER_CHANGE_SCENE],
    ]),
  });

/** What timed events do without a window of their own. */
export const eventActions = {
  [ACTIONS.CHECK_EVENT_GAME_REWARD]: DI.instance(CheckEventGameRewardAction, {
    userStorage,
    actionManager: DI.cfg('ActionManager'),
    rewardManager: DI.cfg('RewardManager'),
  }),
  [ACTIONS.CHECK_BATTLE_PASS_TASKS]: DI.instance(CheckBattlePassTasksAction, { userStorage }),
  [ACTIONS.OPEN_EVENT_ROOM_OFFICE_TROPHY]: openRoom(rooms.officeTrophy),
  [ACTIONS.OPEN_HALLOWEEN_EVENT_ROOM]: openRoom(rooms.frontYardHalloween),
  [ACTIONS.OPEN_EVENT_ROOM_XMAS]: openRoom(rooms.chilloutXmas),
  [ACTIONS.OPEN_EVENT_ROOM_NEW_YEAR]: openRoom(rooms.christmasCourtyard),
  [ACTIONS.OPEN_EVENT_ROOM_MAKEOVER_1]: openRoom(rooms.makeoverRoom1),
  [ACTIONS.OPEN_EVENT_ROOM_MAKEOVER_2]: openRoom(rooms.makeoverRoom2),
  [ACTIONS.OPEN_EVENT_ROOM_MAKEOVER_3]: openRoom(rooms.makeoverRoom3),
  [ACTIONS.OPEN_EVENT_ROOM_MAKEOVER_RUDUR_1]: openRoom(rooms.makeoverRudurRoom1),
  [ACTIONS.OPEN_EVENT_ROOM_MAKEOVER_RUDUR_2]: openRoom(rooms.makeoverRudurRoom2),
  [ACTIONS.OPEN_EVENT_ROOM_MAKEOVER_RUDUR_3]: openRoom(rooms.makeoverRudurRoom3),
};
