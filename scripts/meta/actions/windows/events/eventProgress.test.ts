import { director, globals, make } from '@quorvane/stage';
import { expect, onTestFinished, test } from 'vitest';
import { SceneName } from '#scripts/scene-manager/SceneName';
import { LocalFooterWindowLayoutComponent } from '../../../windows/common/LocalFooterWindowLayoutComponent';
import { getSkipPrice } from '../../event-levels/skipPrice';
import { openWindows } from '../windows.fixture';
import { getEventProgress } from './eventProgress';
import { ProgressWindowAction } from './ProgressWindowAction';

const HOUR = 3_600_000;
const levels = { 3: { pointsNeededForNextLevel: 100 } };
const figures = { isActive: true, isCompleted: false, level: 4, points: 230, base: 200, needed: 150, levels };

test.each([
  [
    'the player has a level that he has not used in the room',
    { doneTasks: 2 },
    { level: 3, gained: 100, needed: 100, isAhead: true, share: 1 },
  ],
  [
    'he has used them all',
    { doneTasks: 3 },
    { level: 4, gained: 30, needed: 150, isAhead: false, share: 0.2 },
  ],
  ['there is no further level', { doneTasks: 3, needed: 0 }, { isFinished: true, needed: null, share: 1 }],
  ['nothing has begun', { doneTasks: 0, level: 0, points: 0, needed: 0 }, { isFinished: false, share: 0 }],
])('progress when %s', (_, own, expected) => {
  expect(getEventProgress({ ...figures, ...own })).toMatchObject(expected);
});

test.each([
  [48, 500],
  [47.98, 490],
  [30.7, 313],
  [0.98, 0],
  [false, 0],
] as const)('with %s hours left the next episode costs %i', (hours, price) => {
  const config = { levelSkipPrice: 500, durationAfterStarted: 48 * HOUR };
  expect(getSkipPrice({ config, timeLeftForEnd: hours && hours * HOUR })).toBe(price);
});

test.each([
  ['in the room of the event there is nowhere to go', SceneName.Main, 20, ['okay']],
  ['from another room it leads there', SceneName.Main, 7, []],
  ['and so it does from the board, whichever room the player has come from', SceneName.Merge, 20, []],
])('%s', async (_, scene, configId, labels) => {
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
      eventRoomId: 20,
      userStorage: { getResource: () => 0, getRoomByConfigId: () => false },
      rewardManager: { get: () => [] },
    }),
  );
  expect(said).toEqual(labels);
});
