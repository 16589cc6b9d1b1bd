import { globalEvents } from '@quorvane/stage';
import { afterEach, expect, test, vi } from 'vitest';
import { config } from '#scripts/configs/config';
import type { DecoratedRoom } from '#scripts/configs/roomTasksMetaConfigs/roomTaskLists';
import { ACTION_TASKS, ActionTasks } from '#scripts/legacy/components/meta/RoomEvents';
import { thankPlayer } from '#scripts/legacy/components/room-scene/story/roomThanks';
import { roomTutorialMetaComponent } from '#scripts/legacy/components/room-scene/story/roomTutorialMetaComponent';
import { perform } from '#scripts/legacy/components/stories/cues';
import { listOf } from '#scripts/legacy/components/stories/Story';
import { stories } from '#scripts/legacy/components/stories/stories';
import { openStory, type TestStory } from '#scripts/legacy/components/stories/story.fixture';
import type { TalkOptions } from '#scripts/legacy/components/stories/talk';
import { faultsOfLines, faultsOfScript, type Played } from './faults';
import { scripts } from './scripts';
import { talk } from './talk';

/** All dialogs that the story has played, with their options. */
const staged = vi.hoisted(() => [] as Played[]);

vi.mock('#scripts/legacy/components/stories/talk', async (load) => {
  const original = await load<typeof import('#scripts/legacy/components/stories/talk')>();
  return {
    talk(name: string, options?: TalkOptions) {
      const cue = original.talk(name, options);
      return () => {
        staged.push({ ...options, name });
        return cue();
      };
    },
  };
});

let game: TestStory | undefined;
afterEach(() => {
  game?.close();
  game = undefined;
});

/** Plays a scene to its end, or for a minute of the game's time if it doesn't end by itself. */
async function play(scene: () => unknown) {
  let isOver = false;
  void Promise.resolve(scene()).then(() => {
    isOver = true;
  });
  for (let second = 0; second < 60 && !isOver; second++) await game!.play(1);
}

/**
 * Returns all dialogs that can be played in a room: each step of the story, the scenes of tasks, and the
 * thanks.
 */
async function playAll(key: DecoratedRoom): Promise<Played[]> {
  staged.length = 0;
  game = await openStory(key);
  game.invite();
  game.add(roomTutorialMetaComponent);
  for (const { before, play: beats, after } of Object.values(stories[key].steps).flatMap(listOf))
    await play(() => perform([...listOf(before), ...listOf(beats), ...listOf(after)]));
  const { tasks, tasksReward } = config.meta.roomsConfig[config.meta.rooms[key]];
  for (const [id, { actionId, actionName: name }] of Object.entries(tasks)) {
    const event = actionId ? ACTION_TASKS + actionId : ActionTasks.RUN;
    const run = (onEnd: () => void) => globalEvents.emit(event, { taskId: Number(id), name, onEnd });
    if (actionId || name) await play(() => new Promise<void>(run));
  }
  if (tasksReward) for (const kind of ['first', 'second'] as const) await play(() => thankPlayer(kind));
  return [...new Set(game.told)].flatMap((name) => {
    const withOptions = staged.filter((one) => one.name === name);
    // The thanks aren't played by the story, and have no options.
    return withOptions.length > 0 ? withOptions : [{ name }];
  });
}

/** Scripts that belong to no room. */
const ROOMLESS = ['lessons', 'events'];
const scriptNames = Object.keys(scripts);

/** `officePartyNew` plays the dialogs of `officeParty`, so it has no script of its own. */
const rooms = (Object.keys(stories) as DecoratedRoom[]).filter((room) => room !== 'officePartyNew');

test.each(rooms)('%s: the script has the dialogs that its room plays, and no others', async (room) => {
  expect(faultsOfScript(scripts[room] ?? [], await playAll(room))).toEqual([]);
});

test('every script but `lessons` and `events` has the name of a room', () => {
  expect(scriptNames.filter((file) => !ROOMLESS.includes(file) && !Object.hasOwn(stories, file))).toEqual([]);
});

test.each(scriptNames)('%s: no line has a fault', (file) => {
  expect(faultsOfLines(scripts[file]!)).toEqual([]);
});

test('a lesson has a single line', () => {
  expect((scripts['lessons'] ?? []).filter(({ lines }) => lines.length !== 1)).toEqual([]);
});

test('no two dialogs have the same name', () => {
  const names = Object.values(scripts).flatMap((script) => script.map(({ name }) => name));
  expect(names.filter((name, index) => names.indexOf(name) !== index)).toEqual([]);
});

const hello = talk('hello', 'Doravi', [
  ['Rirov_calm', 'Doravi_calm', 'Tea?'],
  ['Doravi_happy', 'Rirov_calm', 'Two pots.'],
]);

test.each<[what: string, played: Played[], faults: string[]]>([
  ['fits', [{ name: 'hello', rows: { 1: 'enter' } }], []],
  ['is missing', [{ name: 'hello' }, { name: 'bye' }], ['bye: is missing, needs at least 1']],
  ['is too short', [{ name: 'hello', rows: { 2: 'enter' } }], ['hello: has 2 lines, needs at least 3']],
  [
    'goes on after a button has ended it',
    [{ name: 'hello', lines: { 1: 'lead' } }],
    ['hello: has 2 lines, needs exactly 1'],
  ],
  [
    'has lines, but no speech bubble',
    [{ name: 'hello', noDialog: true }],
    ['hello: has 2 lines, needs a silence'],
  ],
  ['is never played', [], ['hello: is never played in this room']],
])('a dialog %s', (_what, played, faults) => {
  expect(faultsOfScript([hello], played)).toEqual(faults);
});

test('the faults of a line are named', () => {
  const lines = [
    ['Rirov_calm', 'Rudur_calm', 'Hello'],
    ['Robin_calm', 'Doravi_cross', ' '],
    ['Rirov_calm', `Wow${'!'.repeat(100)}`],
  ];
  expect(faultsOfLines([talk('tea', 'Doravi', lines as never)])).toEqual([
    'tea, line 1: who of Rirov_calm and Rudur_calm stands on the left?',
    'tea, line 2: nobody is called "Robin"',
    'tea, line 2: nobody can look "cross"',
    'tea, line 2: no words',
    'tea, line 3: 103 letters, at most 95 are read',
    'tea, line 3: "Wow" is for advertisements',
  ]);
});
