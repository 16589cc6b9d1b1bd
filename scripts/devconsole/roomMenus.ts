// Console menus for the boards, the rooms and their story.

import {
  ActionDevConsoleCommand,
  ActionInputCallbackDevConsoleCommand,
  CallbackDevConsoleCommand,
  type DevConsoleItem,
  type DevConsoleMenu,
  InputCallbackDevConsoleCommand,
} from '@quorvane/playrig/devconsole';
import { globalEvents } from '@quorvane/stage';
import { GameEvents } from '#scripts/common/GameEvents';
import { service } from '#scripts/common/services';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { isFurnished } from '#scripts/configs/meta/furnishedRooms';
import { rooms } from '#scripts/configs/meta/rooms';
import { userStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { setCounter } from '#scripts/legacy/components/stories/counter';
import { currentStory } from '#scripts/legacy/components/stories/stories';
import { numberOf } from './commands/InputDevConsoleCommand';
import {
  AddMergeItemsForTasksDevConsoleCommand,
  InputAddMergeItemDevConsoleCommand,
} from './commands/mergeItems';

export const boardMenu = (): DevConsoleMenu => ({
  orders: {
    title: 'Replace the bag with what orders need',
    command: new AddMergeItemsForTasksDevConsoleCommand({ userStorage }),
  },
  items: {
    title: 'Items by name',
    command: new InputAddMergeItemDevConsoleCommand({ userStorage, placeholder: 'design-tool-[1-3] * 2' }),
  },
  dice: {
    title: 'Dice board: move',
    command: new ActionInputCallbackDevConsoleCommand({
      actionManager: service('ActionManager'),
      action: ACTIONS.BOARD_GAME_MOVE_DEV_CONSOLE_ACTION,
      placeholder: '8, or left:2,right:3',
    }),
  },
});

export const roomMenu = (): DevConsoleMenu => ({
  enter: {
    title: 'Enter a room',
    items: Object.fromEntries(
      Object.entries(rooms)
        .filter(([, id]) => isFurnished(id))
        .map(enter),
    ),
  },
  step: {
    title: 'Set the step of the story',
    closeAfter: true,
    command: new InputCallbackDevConsoleCommand({
      placeholder: 'Which step?',
      callback(step) {
        setCounter(currentStory() ?? {}, numberOf(step));
        checkRoom();
      },
    }),
  },
  check: {
    title: 'Run the checks',
    closeBefore: true,
    command: new CallbackDevConsoleCommand({ callback: checkRoom }),
  },
});

/** Makes the room run its checks. */
const checkRoom = (): void => globalEvents.emit(GameEvents.ROOM_MANAGER_UPDATE_STATE);

function enter([name, roomId]: [string, number]): [string, DevConsoleItem] {
  const command = new ActionDevConsoleCommand({
    actionManager: service('ActionManager'),
    action: ACTIONS.OPEN_ROOM,
    // Despite its name, the option takes any room.
    options: { eventRoomId: roomId },
    actionBefore() {
      // Otherwise a lesson of the board would go on without its hand.
      service('MergeGameManager').getCurrentGame()?.exitGame(true);
      const room = userStorage.getRoomByConfigId(roomId) || userStorage.addRoom(roomId);
      Object.assign(room, { lockRemoved: true, opened: true });
    },
  });
  return [name, { title: name, command, closeBefore: true }];
}
