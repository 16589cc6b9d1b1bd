import { director, errorHook, globals, node, Sheet, SpriteFrame, setSheetPreparer } from '@quorvane/stage';
import { afterEach, expect, type Mock, onTestFinished, test, vi } from 'vitest';
import { config } from '#scripts/configs/config';
import { userStorage } from '../saved-data/userStorage';
import { aside } from './cues';
import type { Story } from './Story';
import { StoryTeller } from './StoryTeller';
import { openStory, type TestStory } from './story.fixture';
import { tutorialMetaHelper } from './tutorialMetaHelper';

let game: TestStory;
let leaveRoom: Mock<() => void>;
let teller: StoryTeller;

async function enter(steps: Story['steps'], roomTutorialStep?: number, sharedFrom?: number) {
  game = await openStory('treehouse', { roomTutorialStep, tasks: {} });
  leaveRoom = vi.fn<() => void>();
  teller = new StoryTeller(() => ({ steps, sharedCounterStart: sharedFrom }), leaveRoom);
}

async function check() {
  teller.check();
  for (let moment = 0; moment < 10; moment++) await game.play(0.1);
}

const complete = (...tasks: number[]) => {
  for (const task of tasks) game.room.tasks[task] = { completed: true };
};

afterEach(() => game.close());

test('the steps of tasks that end together are played one after the other', async () => {
  await enter({
    1: { play: 'hello' },
    2: { when: { task: 1 }, play: 'first' },
    3.1: { when: { task: 2 }, play: ['second', 'third'] },
    4: { when: { task: 3 }, play: 'fourth' },
  });
  complete(1, 2);
  await check();
  expect([game.told, game.counter()]).toEqual([['hello', 'first', 'second', 'third'], 4]);
  expect(Object.values(game.saved.at(-1)!.rooms!)).toMatchObject([{ roomTutorialStep: 4 }]);
  expect([game.hud.isShown, globals['checkingTutorial']]).toEqual([true, false]);
});

test('a step that waits for its task does not keep the game busy', async () => {
  await enter({ 1: { when: { task: 1 }, play: 'first' } });
  teller.check();
  expect([game.told, globals['checkingTutorial'] ?? false, game.counter()]).toEqual([[], false, 1]);
  expect(teller.isDue).toBe(false);
  complete(1);
  expect(teller.isDue).toBe(true);
});

test('an interrupted step stays due, unless the counter moved on before its scene', async () => {
  const steps: Story['steps'] = {
    1: { play: 'plain' },
    2: { play: 'once', movesOn: 'beforeScene' },
    3: { when: { task: 9 } },
  };
  await enter(steps, 1);
  game.tapping.isOn = false;
  await check();
  expect([game.counter(), game.hud.isShown, globals['checkingTutorial']]).toEqual([1, false, true]);
  game.room.roomTutorialStep = 2;
  teller = new StoryTeller(() => ({ steps }), leaveRoom);
  await check();
  expect([game.counter(), game.told]).toEqual([3, ['plain', 'once']]);
});

test('only one check runs at a time, and none while checks are disabled', async () => {
  await enter({ 1: { play: 'hello' } });
  teller.enable(false);
  await check();
  expect(game.told).toEqual([]);
  teller.enable(true);
  teller.check();
  await check();
  expect(game.told).toEqual(['hello']);
});

test('a story that was cut off in one scene does not block the next scene', async () => {
  await enter({ 1: { play: 'hello' } });
  game.tapping.isOn = false;
  await check();
  teller.enable(false);
  const old = director.scene;
  const scene = vi.spyOn(director, 'scene', 'get').mockReturnValue(node({ name: 'next' }) as typeof old);
  game.tapping.isOn = true;
  await check();
  expect(game.told).toEqual(['hello', 'hello']);
  scene.mockRestore();
});

test('a scene that throws is reported, brings the interface back and is not repeated during the visit', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const error = new Error('no such bell');
  const breakDown = vi.fn(() => {
    throw error;
  });
  await enter({ 1: { play: breakDown } });
  const report = game.listen('game:error');
  await check();
  await check();
  expect(report.mock.calls).toEqual([[error]]);
  expect([breakDown.mock.calls.length, game.hud.isShown, globals['checkingTutorial']]).toEqual([
    1,
    true,
    false,
  ]);
});

test('an error in what follows a scene does not stop the story', async () => {
  const reported = vi.fn();
  const forget = errorHook.on(reported);
  const fail = () => {
    throw new Error('no journal');
  };
  await enter({ 1: { play: 'hello', after: [fail, aside(fail), aside('psst')] }, 2: { play: 'bye' } });
  await check();
  expect([new Set(game.told), game.counter()]).toEqual([new Set(['hello', 'psst', 'bye']), 3]);
  expect(reported).toHaveBeenCalledTimes(2);
  forget();
});

test('the player leaves a finished room once, however often it is checked', async () => {
  // The counter stays at 7, so the step would be due again.
  await enter({ 7: { when: 'finished', play: 'bye', leaves: true, next: 7 } }, 7);
  Object.assign(game.room, { tasksAwardReceived: true });
  await check();
  expect(leaveRoom).not.toHaveBeenCalled();
  Object.assign(game.room, { openNewRoomTaskCompleted: true });
  await check();
  await check();
  expect([game.told, leaveRoom.mock.calls.length, game.hud.isShown]).toEqual([['bye'], 1, true]);
});

test.each([
  ['is raised to the lowest value of the room', -3, 50, 'garden'],
  ['stays when it is further on', 120, 120, undefined],
  ['changes to the number of a step with `setsCounter`', 53, 55, undefined],
  ['keeps an old value of a step without `setsCounter`', 60, 60, undefined],
])('the player’s `tutorialStep` %s', async (_what, before, after, told) => {
  await enter(
    {
      50: { play: 'garden', movesOn: 'never', rests: true },
      55: { formerNumbers: [53], setsCounter: true, when: { task: 1 } },
      70: { formerNumbers: [60], when: { task: 1 } },
    },
    undefined,
    50,
  );
  userStorage.setTutorial(before);
  await check();
  expect([userStorage.getTutorial(), game.told[0], game.room.roomTutorialStep]).toEqual([
    after,
    told,
    undefined,
  ]);
});

test('the condition `placed` holds once an item of the group stands in the room', async () => {
  const { itemGroups, itemsConfig } = config.meta;
  const id = Number(
    Object.keys(itemsConfig).find((key) => itemsConfig[Number(key)]?.group === itemGroups.christmasTree),
  );
  await enter({ 1: { when: { placed: 'christmasTree' }, play: 'tree' } });
  const item = { uid: 'tree', configId: id, applied: false };
  game.room.items = { tree: item, chair: { uid: 'chair', configId: 1, applied: true } };
  await check();
  expect(game.told).toEqual([]);
  item.applied = true;
  await check();
  expect(game.told).toEqual(['tree']);
});

test('the picture of the next speaker is loaded as soon as the room is ready', async () => {
  game = await openStory('officeFrontYard', {}, { params: { tutorialStep: -10 } });
  globals._dialogs = [
    { Conversation: 'dialog_room0_entrance_part_1', Dialog_ID: 'hello', Left: 'Doravi_happy' },
    { Conversation: 'dialog_room0_mailbox', Dialog_ID: 'post', Left: 'Rudur_sad' },
  ];
  const faces = new Set<string>();
  game.services['AssetsManager'] = {
    loadAsset: async ({ options }: { options: { emotion: string } }) => void faces.add(options.emotion),
  };
  // The room calls this when it loads.
  tutorialMetaHelper.setItemsManager(null!);
  // A portrait is a body with a face.
  await vi.waitFor(() => expect([...faces]).toEqual(['body', 'happy']));
  expect(game.told).toEqual([]);
});

// The player's `tutorialStep` begins at -10, with a dialog; at -4 the story waits for tasks.
test.each([
  ['at once is unpacked before the dialog begins', -10, ['Doravi_happy', 'Doravi_body']],
  ['after a task is only fetched', -4, []],
])('the picture of a character who speaks %s', async (_when, tutorialStep, expected) => {
  game = await openStory('officeFrontYard', {}, { params: { tutorialStep } });
  globals._dialogs = [
    { Conversation: 'dialog_room0_entrance_part_1', Dialog_ID: 'hello', Left: 'Doravi_happy' },
    { Conversation: 'dialog_room0_mailbox', Dialog_ID: 'post', Left: 'Doravi_happy' },
  ];
  const fetched = new Set<string>();
  const unpacked: string[] = [];
  const sheetOf = (name: string) =>
    new Sheet(1, 1, name, 1, async () => {
      fetched.add(name);
      return new Blob();
    });
  const sheets = { body: sheetOf('Doravi_body'), happy: sheetOf('Doravi_happy') };
  game.services['AssetsManager'] = {
    loadAsset: async ({ options }: { options: { emotion: keyof typeof sheets } }) =>
      new SpriteFrame(sheets[options.emotion]),
  };
  setSheetPreparer(async ({ url }) => void unpacked.push(url));
  onTestFinished(() => setSheetPreparer(async () => {}));
  tutorialMetaHelper.setItemsManager(null!);
  await vi.waitFor(() => expect(fetched.size).toBe(2));
  expect(unpacked.toSorted()).toEqual(expected.toSorted());
});
