import { globals, Node } from '@quorvane/stage';
import { afterEach, expect, type Mock, test, vi } from 'vitest';
import { config } from '#scripts/configs/config';
import { RoomEvents } from '../meta/RoomEvents';
import type { RoomKey } from '../room-scene/currentRoom';
import { done } from '../room-scene/room.fixture';
import type { RoomState } from '../saved-data/SavedData';
import { userStorage } from '../saved-data/userStorage';
import { idOf, setLocks } from './actors';
import { stepAfter } from './counter';
import { type Condition, listOf, type Story } from './Story';
import { stories } from './stories';
import { finished, openStory, type TestStory } from './story.fixture';

let game: TestStory | undefined;
afterEach(() => {
  game?.close();
  game = undefined;
});

const rooms = Object.entries(stories) as [RoomKey, Story][];
const stepsOf = ({ steps }: Story) =>
  Object.entries(steps)
    .flatMap(([number, some]) => listOf(some).map((step) => ({ number: Number(number), step })))
    .sort((a, b) => a.number - b.number);

/** Whether no task of the room can bring the condition about. */
function isImpossible(key: RoomKey, condition: Condition): boolean {
  if (typeof condition !== 'object') return false;
  const { tasks } = config.meta.roomsConfig[config.meta.rooms[key]];
  if ('group' in condition) {
    const group = Object.entries(tasks).filter(([, { tasksGroupId }]) => tasksGroupId === condition.group);
    return condition.task === undefined
      ? group.length === 0
      : !group.some(([id]) => Number(id) === condition.task);
  }
  return 'task' in condition && !tasks[condition.task];
}

test('no story waits for a task that its room does not have', () => {
  const impossible = rooms.flatMap(([key, story]) =>
    stepsOf(story).flatMap(({ number, step }) =>
      listOf(step.when)
        .filter((condition) => isImpossible(key, condition))
        .map((condition) => [key, number, condition]),
    ),
  );
  expect(impossible).toEqual([]);
});

test('within a room the counter only rises, and nearly every step after the first has a condition', () => {
  const stuck = rooms.flatMap(([key, story]) =>
    stepsOf(story)
      .filter(({ step }) => step.movesOn !== 'never' && !step.leaves)
      .filter(({ number, step }) => {
        const next = step.next ?? stepAfter(story, number);
        return step.rests ? next < number : next <= number;
      })
      .map(({ number }) => [key, number]),
  );
  expect(stuck).toEqual([]);
  // These continue the scene before them; all other steps wait for something.
  const hasty = rooms.flatMap(([key, story]) => {
    const [, ...later] = stepsOf(story);
    return later.filter(({ step }) => listOf(step.when).length === 0).map(({ number }) => `${key} ${number}`);
  });
  expect(hasty).toEqual([
    'officeFrontYard -9',
    'officeStudio 1',
    'officeStudio 2',
    'officeStudio 10',
    'richladyGarden 51',
    'artistGirlroom 100',
  ]);
});

/** The others have tests of their own. */
const playedToTheEnd = rooms.filter(
  ([key]) => !['officeFrontYard', 'officeStudio', 'christmasCourtyard'].includes(key),
);

/** One piece of each kind that the story waits for. */
function furniture(story: Story): RoomState['items'] {
  const groups = stepsOf(story).flatMap(({ step }) =>
    listOf(step.when).flatMap((when) =>
      typeof when === 'object' && 'placed' in when ? [config.meta.itemGroups[when.placed]] : [],
    ),
  );
  return Object.fromEntries(
    groups.map((group) => {
      const [configId] = Object.entries(config.meta.itemsConfig).find(([, item]) => item.group === group)!;
      const uid = `piece-${group}`;
      return [uid, { uid, configId: Number(configId), applied: true }];
    }),
  );
}

/** Enough for every story: some steps wait for the next check. */
const MAX_CHECKS = 8;

/** Opens a room in which everything is done, but nothing of its story has been told. */
const openDone = (key: RoomKey, story: Story) =>
  openStory(
    key,
    { ...finished(key), items: furniture(story) },
    {
      params: { tutorialStep: story.sharedCounterStart ?? 0 },
      // The courtyard's story waits for it.
      resources: { [Number(config.general.resources.newYearLevel)]: 1 },
    },
  );

const counterIn = (game: TestStory, { sharedCounterStart }: Story): number =>
  sharedCounterStart === undefined ? game.counter() : (userStorage.getTutorial() ?? 0);

const plays = playedToTheEnd.flatMap(([key, story]) => [
  [key, 'everybody', story] as const,
  [key, 'nobody', story] as const,
]);

test.each(plays)(
  '%s, with %s in it: the story is told to its end when all tasks are done',
  async (key, who, story) => {
    game = await openDone(key, story);
    if (who === 'everybody') game.invite();
    for (let check = 0; check < MAX_CHECKS; check++) await game.tell(120);
    const last = stepsOf(story).at(-1)!;
    // The counter stops until the scene of the gift, which a task starts.
    const pausesForGift = key === 'sheikhRoom';
    if (!pausesForGift) expect(counterIn(game, story)).toBe(last.step.next ?? last.number + 1);
    expect([game.hud.isShown, globals['checkingTutorial']]).toEqual([true, false]);
    expect(new Set(game.told).size).toBe(game.told.length);
  },
);

test('characters change places before the interface is hidden, except in a few scenes', async () => {
  const buttonsGoFirst: Partial<Record<RoomKey, number[]>> = {};
  for (const [key, story] of rooms) {
    const open = await openDone(key, story);
    game = open;
    const steps = new Set<number>();
    let saidBefore = 0;
    open.listen('interface:hide', () => {
      saidBefore = open.told.length;
    });
    open.listen('roomCharacters:show', (isShown: boolean) => {
      const isBeginning = !open.hud.isShown && open.told.length === saidBefore;
      if (isBeginning && !isShown) steps.add(counterIn(open, story));
    });
    for (let check = 0; check < MAX_CHECKS; check++) await open.tell(120);
    if (steps.size > 0) buttonsGoFirst[key] = [...steps];
    open.close();
  }
  game = undefined;
  const advice = 'Mend the story: people change places in `before`. Named here are scenes with a reason';
  expect(buttonsGoFirst, advice).toEqual({
    // A character leaves only to come in again with a later line.
    artistGarden: [95],
    sheikhRoom: [112],
    officeParty: [1],
    officePartyNew: [1],
    // Those who leave are part of a picture meanwhile: they sit in the bath, and Doravi cuts the ribbon.
    castleBathroom: [14],
    junkyard: [20],
    // A choice of staging: buttons and characters go at once, and the new cast comes onto an empty stage. The
    // cafe and the surfer's rooms do so whenever characters gather, the others for a cat and for a hen.
    rudurCafe: [25],
    surferBedroom: [16, 17],
    surferTerrace: [9, 10],
    surferWedding: [7, 8, 12, 14, 18, 21, 22, 24],
    officeChillout: [71],
    farmYard: [14],
  });
});

test.each([
  ['snowman', 'castlePart6', 12],
  ['castle', 'snowmanPart5', 13],
] as const)('the courtyard offers its pass, then praises a %s built first', async (first, last, step) => {
  const parts = [
    'christmasTree',
    'carouselPart1',
    'carouselPart6',
    'sleighPart6',
    'snowmanPart5',
    'castlePart6',
  ] as const;
  const itemOf = (group: (typeof parts)[number]) => {
    const [configId] = Object.entries(config.meta.itemsConfig).find(
      ([, item]) => Number(item?.group) === config.meta.itemGroups[group],
    )!;
    return { uid: group, configId: Number(configId), applied: group !== last };
  };
  const items = Object.fromEntries(parts.map((part) => [part, itemOf(part)]));
  game = await openStory(
    'christmasCourtyard',
    { ...finished('christmasCourtyard'), items },
    { resources: { [Number(config.general.resources.newYearLevel)]: 1 } },
  );
  const launch = vi.fn();
  const pass = { hasBattlePass: () => false, isRewardAvailable: () => true };
  Object.assign(game.services['EventGameManager'], { getEventByName: () => pass });
  game.services['tutorialMetaHelper'] = { launchNewYearBattlePassTutorialChain: launch };
  await game.tell();
  expect([game.counter(), game.told.at(-1), launch.mock.calls]).toEqual([
    step,
    `dialog_ny_upgrade_${first}`,
    [[pass]],
  ]);
  game.room.items![last]!.applied = true;
  await game.tell();
  expect([game.counter(), game.hud.isShown]).toEqual([18, true]);
});

test('the gift is announced when all tasks before it are listed as completed', async () => {
  const state = {
    ...finished('sheikhRoom'),
    completedTasksInTasksWindow: Array.from({ length: 19 }, (_, i) => i + 1),
  };
  game = await openStory('sheikhRoom', state, { params: { tutorialStep: 115 } });
  await game.tell();
  expect([game.told, userStorage.getTutorial()]).toEqual([['dialog_room9_before_getting_gift'], 116]);
});

test('towels are worn from the shower until they are taken off, also after a restart', async () => {
  // The first is worn up to step 5 of the story, the second up to step 7.
  const towels = { Makeover_Towel_1: new Node('towel'), Makeover_HeadTowel_1: new Node('turban') };
  const looks: boolean[][] = [];
  for (const [step, tasks] of [
    [1, {}],
    [3, done(1, 2)],
    [6, done(1, 2, 3, 4)],
    [8, done(1, 2, 3, 4, 5, 6)],
  ] as const) {
    game = await openStory('makeoverRoom1', { roomTutorialStep: step, tasks });
    const things = Object.entries(towels).map(([name, node]) => [
      config.meta.items[name as 'Makeover_Towel_1'],
      node,
    ]);
    const getItemsInRoomByConfigId = (id: number) =>
      things.flatMap(([item, node]) => (Number(item) === id ? [{ node }] : []));
    game.listen(RoomEvents.ITEMS_CONTEXT, (answer: (manager: object) => void) =>
      answer({ getItemsInRoomByConfigId }),
    );
    await game.tell();
    looks.push(Object.values(towels).map(({ active }) => active));
    game.close();
  }
  game = undefined;
  expect(looks).toEqual([
    [false, false],
    [true, true],
    [false, true],
    [false, false],
  ]);
});

test('the cat is locked in her place while she plays with her toys', async () => {
  const { tasks } = config.meta.roomsConfig[config.meta.rooms.catCafe];
  const before = Object.keys(tasks).filter((id) => tasks[Number(id)]!.tasksGroupId! <= 12);
  game = await openStory('catCafe', { roomTutorialStep: 12, tasks: done(...before.map(Number)) });
  game.invite();
  await game.tell();
  const cat = game.cast[idOf('Cat')]!;
  expect([game.counter(), cat.data.lockedData]).toMatchObject([
    13,
    { isLookingLocked: true, isMovingLocked: true, isAnimationLocked: true },
  ]);
});

test('Doravi goes ashore during the first dialog, and not again after it', async () => {
  game = await openStory('captainJetty');
  game.invite();
  // Each time she goes ashore, the room is updated.
  const landings = game.listen('roomManager:updateState');
  await game.tell();
  expect([game.counter(), landings.mock.calls.length]).toEqual([2, 1]);
  expect(game.cast[idOf('Doravi')]!.data).toMatchObject({ position: { x: -350, y: -40 }, scaleX: -1 });
});

test('Eve no longer jumps for joy after a restart', async () => {
  game = await openStory('artistGirlroom', {}, { params: { tutorialStep: 104 } });
  game.invite();
  // The room was saved like this in the last step, 104, in which she jumps.
  setLocks('Eve', { isAnimationLocked: true });
  await game.tell();
  await game.play();
  const { clearLockedData, animateIdle } = game.cast[idOf('Eve')]! as unknown as Record<string, Mock>;
  expect(clearLockedData).toHaveBeenCalledBefore(animateIdle!);
});
