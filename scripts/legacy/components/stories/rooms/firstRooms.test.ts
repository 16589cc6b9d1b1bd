import { globals, make, node } from '@quorvane/stage';
import { afterEach, expect, test, vi } from 'vitest';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { OfficeStudioSceneMetaComponent } from '#scripts/meta/components/rooms/OfficeStudioSceneMetaComponent';
import { done } from '../../room-scene/room.fixture';
import type { RoomState } from '../../saved-data/SavedData';
import { userStorage } from '../../saved-data/userStorage';
import { finished, openStory, type TestStory } from '../story.fixture';

let game: TestStory;
afterEach(() => game.close());

const yard = (
  tutorialStep: number,
  state: Partial<RoomState> = {},
  money = 0,
  completedTutorials: string[] = [],
) =>
  openStory(
    'officeFrontYard',
    { tasks: {}, ...state },
    {
      params: { tutorialStep },
      resources: { [resourcesEnum.money]: money, [resourcesEnum.experienceLevel]: 1 },
      mergeGames: { main: { completedTutorials } as never },
    },
  );

test('a new player is led from the entrance to the board', async () => {
  game = await yard(-10);
  const boxes = game.listen('tutorial:showFrontYardBoxes');
  const shown = game.listen('interface:show');
  let endDrive: (() => void) | undefined;
  game.listen('animateTruck', (hasLeft: () => void) => {
    endDrive = hasLeft;
  });
  await game.tell(5);
  expect([game.told, userStorage.getTutorial()]).toEqual([['dialog_room0_entrance_part_1'], -10]);
  expect(boxes.mock.calls).toEqual([[false], [true]]);
  endDrive?.();
  await game.tell(5);
  expect([game.told[1], userStorage.getTutorial()]).toEqual(['dialog_room0_entrance_part_2', -8]);
  expect(shown.mock.lastCall).toMatchObject([{ items: ['playMerge'], hideOther: true, force: true }]);
});

test.each<[what: string, room: Parameters<typeof yard>, told: string[], step: number]>([
  ['39 coins are too few for the garage door', [-8, {}, 39], [], -8],
  [
    '40 coins are enough, also after a visit that ended between the two dialogs',
    [-7, {}, 40],
    ['dialog_room0_fixGarage_1', 'dialog_room0_fixGarage_2'],
    -6,
  ],
  ['a repaired door leads to the board', [-6, { tasks: done(1) }], ['dialog_room0_entrance_part_3'], -5],
  [
    'the cleaning begins once the board has been played',
    [-6, { tasks: done(1) }, 500, ['secondTaskMoney']],
    ['dialog_room0_cleaning_2'],
    -4,
  ],
  ['nobody is sent to a task that he cannot pay', [-5, { tasks: done(1) }, 0, ['secondTaskMoney']], [], -5],
  ['the new mailbox has its dialog', [-4, { tasks: done(1, 2, 3, 5) }], ['dialog_room0_mailbox'], -2],
  [
    'the dialogs of mailbox and doorplate come one after the other, even if both are due',
    [-5, { tasks: done(1, 2, 3, 4, 5) }],
    ['dialog_room0_mailbox', 'dialog_room0_breakDoorplate'],
    -1,
  ],
  ['the old doorplate cannot break once the new one hangs', [-3, { tasks: done(1, 2, 3, 4, 5, 6) }], [], -1],
  [
    'the story waits for `tasksComplete`, too',
    [-1, { ...finished('officeFrontYard'), tasksComplete: false }],
    [],
    -1,
  ],
  ['the story goes on when all is done', [-1, finished('officeFrontYard')], [], 0],
  ['a later visit changes nothing', [34, finished('officeFrontYard')], [], 34],
])('the front yard: %s', async (_what, room, told, step) => {
  game = await yard(...room);
  await game.tell();
  expect([game.told, userStorage.getTutorial()]).toEqual([told, step]);
  expect(globals['checkingTutorial']).toBeFalsy();
});

test('no buttons come back while the yard is cleaned for the first time', async () => {
  game = await yard(-5, { tasks: done(1) }, 500, ['secondTaskMoney']);
  await game.tell();
  expect([game.told, game.hud.isShown]).toEqual([['dialog_room0_cleaning_2'], false]);
});

const studio = (tutorialStep: number, state: Partial<RoomState> = {}, level = 1) =>
  openStory(
    'officeStudio',
    { tasks: {}, ...state },
    { params: { tutorialStep }, resources: { [resourcesEnum.experienceLevel]: level } },
  );

test('on a wide screen, too, the hand points at Doravi', async () => {
  game = await studio(-1);
  game.invite();
  game.stage.canvas.addChild(node({ components: [make(OfficeStudioSceneMetaComponent, {})] }));
  const pointed = game.listen('showDialogPointer');
  globals.roomScale = 1.2;
  globals.roomOffset = { x: 10, y: 0 };
  await game.tell();
  await game.tell();
  // She stands in the middle of the room, and is dragged 300 units of the room to the right.
  expect(pointed).toHaveBeenCalledWith(
    expect.objectContaining({ position: { x: 10, y: 0 }, toPosition: { x: 370, y: 0 } }),
  );
});

test('the studio waits until the player has moved Doravi away from the falling lamp', async () => {
  game = await studio(-1);
  game.invite();
  const room = make(OfficeStudioSceneMetaComponent, {});
  game.stage.canvas.addChild(node({ components: [room] }));
  const start = vi.spyOn(room, 'startScene');
  await game.tell();
  await game.tell();
  expect([game.told, userStorage.getTutorial(), start.mock.calls.length]).toEqual([
    ['dialog_room1_new_start', 'dialog_room1_moving_doravi'],
    1,
    1,
  ]);
  expect([globals['checkingTutorial'], game.hud.isShown]).toEqual([false, false]);
  userStorage.setTutorial(2);
  await game.tell();
  expect(game.told.slice(2)).toEqual([
    'dialog_room1_after_moving',
    'dialog_room1_cleaning_1',
    'dialog_room1_cleaning_2',
  ]);
  expect(userStorage.getTutorial()).toBe(12);
});

test('a studio without its lamp goes on by itself', async () => {
  game = await studio(1, { firstCleanComplete: true });
  await game.tell();
  expect([game.told, userStorage.getTutorial()]).toEqual([
    ['dialog_room1_after_moving', 'dialog_room1_items_part_1'],
    20,
  ]);
});

test('the hint to go to the board comes once, and does not block the next dialog', async () => {
  game = await studio(24, {}, 4);
  await game.tell();
  expect([game.told, userStorage.getTutorial()]).toEqual([['dialog_room0_levelUp'], 24]);
  Object.assign(game.room, { tasks: done(3, 4) });
  await game.tell();
  expect([game.told[1], userStorage.getTutorial()]).toEqual(['dialog_room1_items_part_2', 30]);
});

test('a player who comes back from the board is not sent there again', async () => {
  game = await studio(20, {}, 4);
  await game.tell();
  const { params, resources } = userStorage.data;
  game.close();
  game = await openStory('officeStudio', { tasks: {} }, { params, resources });
  await game.tell();
  expect(game.told).toEqual([]);
});

test('the story of the studio ends with the journal, and the interface comes back', async () => {
  game = await studio(34, finished('officeStudio'));
  await game.tell();
  expect([game.told, userStorage.getTutorial(), game.log, game.hud.isShown]).toEqual([
    ['dialog_40_firstclient'],
    50,
    ['showJournalWindow'],
    true,
  ]);
});
