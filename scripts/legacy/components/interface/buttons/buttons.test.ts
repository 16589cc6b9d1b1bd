import {
  Button,
  errorHook,
  globalEvents,
  globals,
  input,
  make,
  node,
  Sprite,
  SpriteFrame,
  system,
  Texture,
} from '@quorvane/stage';
import { afterEach, expect, test } from 'vitest';
import { RoomSceneEvents } from '#scripts/common/RoomSceneEvents';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { EventIds } from '#scripts/configs/event-games/EventIds';
import type { EventGame } from '#scripts/meta/modules/events/EventGame';
import { openRoom, type TestRoom } from '../../room-scene/room.fixture';
import { HotKeysComponent } from '../HotKeysComponent';
import { inputBlocker } from '../inputBlocker';
import { toggleCharactersInterfaceMetaComponent } from '../items/toggleCharactersInterfaceMetaComponent';
import { journalOpenInterfaceMetaComponent } from './journalOpenInterfaceMetaComponent';
import { playMergeInterfaceMetaComponent } from './playMergeInterfaceMetaComponent';
import { returnFromEventInterfaceMetaComponent } from './returnFromEventInterfaceMetaComponent';

const CHANGE_SCENE = 'sceneManagerChangeScene';

let room: TestRoom;
afterEach(() => {
  room.close();
  system.isNative = false;
});

function playButton(running: string[] = []) {
  room.services['EventGameManager'] = { getActiveEvents: () => running.map((eventName) => ({ eventName })) };
  const looks = ['default', 'halloween', 'newYear', 'sign'].map((name) =>
    node({ name, active: name === 'sign' }),
  );
  const button = node({ components: [make(Button)], children: looks });
  const part = room.add(playMergeInterfaceMetaComponent, { button });
  room.stage.advance(0);
  const worn = () =>
    looks
      .filter(({ active }) => active)
      .map(({ name }) => name)
      .join();
  return { part, worn, isEnabled: () => button.getComponent(Button)!.interactable };
}

test('the play button leads to the board once, and works again after a failed attempt', async () => {
  room = await openRoom();
  const blocked = room.listen('blockUserInput');
  const { part, isEnabled } = playButton();
  globals['windowIsOpen'] = true;
  await part.onPlay();
  globals['windowIsOpen'] = false;
  globals['sceneIsLoading'] = true;
  await part.onPlay();
  globals['sceneIsLoading'] = false;
  // Both taps were ignored.
  expect([room.log, isEnabled()]).toEqual([[], true]);
  const forget = errorHook.on(() => {});
  room.actions[CHANGE_SCENE] = () => Promise.reject('no connection');
  await part.onPlay();
  forget();
  expect([isEnabled(), blocked.mock.calls]).toEqual([true, [[true], [false]]]);
  room.actions[CHANGE_SCENE] = () => {};
  await part.onPlay();
  expect([isEnabled(), room.log]).toEqual([false, [CHANGE_SCENE, CHANGE_SCENE]]);
});

test('the play button has the look of the running events, as long as they run', async () => {
  room = await openRoom();
  const running = ['newYear', 'halloween'];
  const { worn } = playButton(running);
  // The look for New Year is only worn in the Christmas courtyard; the sign is no look.
  expect(worn()).toBe('halloween,sign');
  running.pop();
  globalEvents.emit('eventGameManager:endGameEvent');
  expect(worn()).toBe('default,sign');
});

test('the journal button appears when the first room is done, and ignores taps in a busy game', async () => {
  // The story's first steps have negative numbers. During these, only a finished room shows the button.
  room = await openRoom('officeFrontYard', {}, { params: { tutorialStep: -3 } });
  const button = node();
  const part = room.add(journalOpenInterfaceMetaComponent, { button });
  room.stage.advance(0);
  expect(button.active).toBe(false);
  room.room.tasksComplete = true;
  globalEvents.emit('tutorial:updated');
  expect(button.active).toBe(true);
  globals['placingItem'] = true;
  await part.onClick();
  globals['placingItem'] = false;
  await part.onClick();
  expect(room.log).toEqual([ACTIONS.SHOW_JOURNAL_WINDOW]);
});

test('the back button of an event’s room runs the action that the event names', async () => {
  room = await openRoom('gardenParty');
  const config: Partial<EventGame['config']> = { leaveEventRoomAction: ACTIONS.BACK_TO_LAST_ROOM };
  room.services['EventGameManager'] = {
    getEventByName: (name: string) => (name === 'gardenParty' ? { config } : undefined),
  };
  // By default the button belongs to no event, and does nothing.
  await room.add(returnFromEventInterfaceMetaComponent).onClick();
  await room.add(returnFromEventInterfaceMetaComponent, { event: EventIds.gardenParty }).onClick();
  expect(room.log).toEqual([ACTIONS.BACK_TO_LAST_ROOM]);
});

test('all characters leave the room on a tap, and a quick second tap is ignored', async () => {
  room = await openRoom();
  const [here, gone] = [new SpriteFrame(new Texture(4, 4)), new SpriteFrame(new Texture(4, 4))];
  const button = make(Sprite);
  node({ components: [button] });
  const part = room.add(toggleCharactersInterfaceMetaComponent, {
    button,
    showSprite: here,
    hideSprite: gone,
  });
  const updates = room.listen('roomCharacters:update');
  room.stage.advance(0);
  for (let tap = 0; tap < 2; tap++) part.onClick();
  expect([globals.hideRoomCharacters, button.spriteFrame === gone, updates.mock.calls]).toEqual([
    true,
    true,
    [[{ isManual: true }]],
  ]);
  await room.play(0.6);
  part.onClick();
  expect([globals.hideRoomCharacters, button.spriteFrame === here]).toEqual([false, true]);
  // A window may send the characters out, too; in the next room they are back.
  globals.hideRoomCharacters = true;
  globalEvents.emit('roomCharacters:update');
  expect(button.spriteFrame).toBe(gone);
  globals.hideRoomCharacters = false;
  globalEvents.emit(RoomSceneEvents.MANAGER_LOADED, null);
  expect(button.spriteFrame).toBe(here);
});

test('the back key closes what is on top, one thing at a time', async () => {
  room = await openRoom();
  const log = room.log;
  const state: { component: object | null } = { component: { hide: () => log.push('console') } };
  const windows = { isOpen: true };
  Object.assign(room.services, {
    DevConsoleState: state,
    WindowsHelper: {
      isWindowOpened: () => windows.isOpen,
      closeCurrentWindow: async () => log.push('window'),
    },
  });
  room.listen('dialogManager: skip', () => log.push('dialog'));
  room.listen('itemsControlPanel:show', () => log.push('panel'));
  Object.assign(globals, { isDialogManagerActive: true, controlPanelOpen: true });
  room.stage.scene.name = 'main';
  room.add(HotKeysComponent);
  const blocker = room.add(inputBlocker);
  room.stage.advance(0);
  /** Presses a key and waits until the next press counts. Returns whether it was kept from the page. */
  const press = async (code = 'Escape') => {
    const isKeptFromPage = input.keyDown(code);
    await room.play(0.31);
    return isKeptFromPage;
  };
  expect([await press('F5'), await press()]).toEqual([false, true]);
  state.component = null;
  await press();
  globals['isDialogManagerActive'] = false;
  await press('back');
  windows.isOpen = false;
  await press('Backspace');
  globals['controlPanelOpen'] = false;
  // In a browser, the room has nothing more to close.
  expect(await press('back')).toBe(false);
  system.isNative = true;
  blocker.setState(true);
  await press();
  blocker.setState(false);
  // Of two quick presses, only the first counts.
  input.keyDown('Escape');
  await press();
  room.stage.scene.name = 'merge';
  await press();
  // The board is already being left.
  globals['sceneIsLoading'] = true;
  await press();
  expect(log).toEqual([
    'console',
    'dialog',
    'window',
    'panel',
    ACTIONS.SHOW_EXIT_GAME_WINDOW,
    ACTIONS.BACK_TO_LAST_ROOM,
  ]);
});
