import { director, globals, make } from '@quorvane/stage';
import { expect, onTestFinished, test } from 'vitest';
import { config } from '#scripts/configs/config';
import { gifts } from '#scripts/configs/event-games/recipes/record';
import type { RewardRecord } from '#scripts/configs/general/rewardRecord';
import { rooms } from '#scripts/configs/meta/rooms';
import { SceneName } from '#scripts/scene-manager/SceneName';
import { LocalFooterWindowLayoutComponent } from '../../../windows/common/LocalFooterWindowLayoutComponent';
import { DefaultEventLayoutComponent } from '../../../windows/events/DefaultEventLayoutComponent';
import { MergeItemEventProgressWindowLayoutComponent } from '../../../windows/events/MergeItemEventProgressWindowLayoutComponent';
import { ProgressLayoutComponent } from '../../../windows/events/ProgressLayoutComponent';
import { fakeEvent } from '../../actions.fixture';
import { getSkipPrice } from '../../event-levels/skipPrice';
import { openWindows } from '../windows.fixture';
import { getEventProgress } from './eventProgress';
import { DefaultEventWindowAction, ShowMergeItemEventProgressWindowAction } from './eventWindowActions';
import { ProgressWindowAction } from './ProgressWindowAction';

const HOUR = 3_600_000;
const [EVENT_ROOM, OTHER_ROOM] = [20, 7];
const levels = { 3: { pointsNeededForNextLevel: 100 } };
const figures = { isActive: true, isCompleted: false, level: 4, points: 230, base: 200, needed: 150, levels };

test.each([
  [
    'a level that the player has not used in the room yet is shown as full',
    { doneTasks: 2 },
    { level: 3, gained: 100, needed: 100, isAhead: true, share: 1 },
  ],
  [
    'the current level shows the points gained on it',
    { doneTasks: 3 },
    { level: 4, gained: 30, needed: 150, isAhead: false, share: 0.2 },
  ],
  ['the last level fills the bar', { doneTasks: 3, needed: 0 }, { isFinished: true, needed: null, share: 1 }],
  ['the bar starts empty', { doneTasks: 0, level: 0, points: 0, needed: 0 }, { isFinished: false, share: 0 }],
])('%s', (_, own, expected) => {
  expect(getEventProgress({ ...figures, ...own })).toMatchObject(expected);
});

test.each([
  [48, 500],
  [47.98, 490],
  [30.7, 313],
  [0.98, 0],
  // The event has no end.
  [false, 0],
] as const)(
  'hours left: %s; starting the next episode now costs %i, as only full hours count',
  (hours, price) => {
    const config = { levelSkipPrice: 500, durationAfterStarted: 48 * HOUR };
    expect(getSkipPrice({ config, timeLeftForEnd: hours && hours * HOUR })).toBe(price);
  },
);

test.each([
  ['says "okay" in that room', SceneName.Main, EVENT_ROOM, ['okay']],
  ['keeps its label in another room', SceneName.Main, OTHER_ROOM, []],
  [
    'keeps its label on the board, even if the player has come from that room',
    SceneName.Merge,
    EVENT_ROOM,
    [],
  ],
])('the button to the room of the event %s', async (_, scene, configId, labels) => {
  const said: unknown[] = [];
  class Footer extends LocalFooterWindowLayoutComponent {
    override updateControls = ({ room }: Record<string, { label?: unknown }>) => void said.push(room?.label);
  }
  const screen = openWindows({ layouts: { footer: () => make(Footer) } });
  const { currentRoom } = globals;
  onTestFinished(() => {
    screen.close();
    globals.currentRoom = currentRoom;
  });
  director.scene!.name = scene;
  globals.currentRoom = { configId } as typeof currentRoom;
  await screen.show(
    new ProgressWindowAction({
      ...screen.options,
      eventGameManager: { getEventByName: () => null },
      eventName: 'party',
      eventRoomId: EVENT_ROOM,
      userStorage: { getResource: () => 0, getRoomByConfigId: () => false },
      rewardManager: { get: () => [] },
    }),
  );
  expect(said).toEqual(labels);
});

test('before the last task of the room the window shows the reward for the whole event', async () => {
  const promised: unknown[] = [];
  class Page extends ProgressLayoutComponent {
    override setReward = (rewards: readonly unknown[]) => void promised.push(...rewards);
  }
  const screen = openWindows({ layouts: { content: () => make(Page) }, services: { EventLevels: {} } });
  onTestFinished(() => screen.close());
  const [chest, cards] = gifts('chest-1', 'card-set-5');
  const { event } = fakeEvent<never>({ completionReward: [chest, cards] });
  const { tasks } = config.meta.roomsConfig[rooms.gardenParty];
  const done = Object.keys(tasks).slice(0, -1);
  await screen.show(
    new ProgressWindowAction({
      ...screen.options,
      eventGameManager: { getEventByName: () => event },
      eventName: 'party',
      eventRoomId: rooms.gardenParty,
      userStorage: {
        getResource: () => 0,
        getRoomByConfigId: () =>
          ({ tasks: Object.fromEntries(done.map((id) => [id, { completed: true }])) }) as never,
      },
      // As if no card season were running: the cards are left out.
      rewardManager: { get: ({ reward }) => (reward as RewardRecord[]).filter((gift) => gift !== cards) },
    }),
  );
  expect(promised).toEqual([chest]);
});

/** What a window's button opens, the window's action, the button's event, and what the action then runs. */
const buttons = [
  [
    'rules',
    ShowMergeItemEventProgressWindowAction,
    MergeItemEventProgressWindowLayoutComponent.EVENT_INFO,
    ShowMergeItemEventProgressWindowAction.CALLER_SHOW_INFO,
  ],
  [
    'board',
    DefaultEventWindowAction,
    DefaultEventLayoutComponent.PLAY_MERGE,
    DefaultEventWindowAction.CALLER_EVENT_PLAY,
  ],
  ['room', ProgressWindowAction, ProgressLayoutComponent.LOAD_ROOM, ProgressWindowAction.CALLER_OPEN_ROOM],
] as const;

test.each(buttons)('two quick taps close the window and open the %s once', async (...row) => {
  const [place, Action, event, slot] = row;
  const screen = openWindows();
  onTestFinished(() => screen.close());
  await screen.show(
    new Action({
      ...screen.options,
      caller: screen.callerOf([slot, place]),
      eventGameManager: { getEventByName: () => null },
      eventName: 'party',
      eventRoomId: EVENT_ROOM,
      rewardManager: { get: () => [] },
      userStorage: { getResource: () => 0, getRoomByConfigId: () => false },
    }),
  );
  const { events } = screen.window;
  const taps = [1, 2].map(() => events.emit(event));
  await Promise.all([...taps, screen.stage.play(1)]);
  expect([screen.ran, screen.isOpen]).toEqual([[place], false]);
});
