import { Inject } from '@quorvane/corebits';
import type { DevConsoleComponent, DevConsoleItem } from '@quorvane/playrig/devconsole';
import { beforeAll, expect, test, vi } from 'vitest';
import { appRegistry } from '#scripts/AppDI';
import { service } from '#scripts/common/services';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { createDevConsoleMenu } from '#scripts/devconsole/devConsoleMenu';
import { openRoom } from '#scripts/legacy/components/room-scene/room.fixture';
import { userStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { install } from './devConsole';

/** Types a text into the panel as the team does. */
function type({ command }: DevConsoleItem, text: string): Promise<void> {
  const panel: Pick<DevConsoleComponent, 'showEditbox'> = { showEditbox: async () => text };
  command!.setDevConsoleComponent(panel as DevConsoleComponent);
  return command!.execute();
}

/** One of the game's experiments. */
const EXPERIMENT = 'hd-8841';

beforeAll(install);

test('values set by the team override remote values until they are cleared', async () => {
  vi.spyOn(userStorage, 'save').mockReturnValue();
  Inject.setRegistry(appRegistry);
  const values = service('RemoteConfigStorage');
  await values.sync();
  const before = values.getConfig()[EXPERIMENT];
  const { remoteConfig } = createDevConsoleMenu() as Record<string, DevConsoleItem>;
  const { set, reset } = remoteConfig!.items as Record<string, DevConsoleItem>;
  await type(set!, `${EXPERIMENT}: group-7`);
  await vi.waitFor(() => expect(values.getConfig()[EXPERIMENT]).toBe('group-7'));
  await reset!.command!.execute();
  await vi.waitFor(() => expect(values.getConfig()[EXPERIMENT]).toBe(before));
});

// The first rooms share one story, whose step is in the player's record. Later rooms have their own.
test.each([
  ['richladyGarden', 55, undefined],
  ['catCafe', 0, 55],
] as const)('the team sets the step of the story in %s', async (key, sharedStep, ownStep) => {
  const { room } = createDevConsoleMenu() as Record<string, DevConsoleItem>;
  const { step } = room!.items as Record<string, DevConsoleItem>;
  const game = await openRoom(key);
  await type(step!, '55');
  expect([userStorage.getTutorial(), game.room.roomTutorialStep]).toEqual([sharedStep, ownStep]);
  game.close();
});

test('the team enters a room from the board like a player, whose lesson there ends first', async () => {
  Inject.setRegistry(appRegistry);
  const done: string[] = [];
  const board = { exitGame: () => done.push('leaves the board') };
  vi.spyOn(service('MergeGameManager'), 'getCurrentGame').mockReturnValue(board as never);
  vi.spyOn(service('ActionManager'), 'run').mockImplementation(async (id) => void done.push(String(id)));
  vi.spyOn(userStorage, 'getRoomByConfigId').mockReturnValue({} as never);
  const { room } = createDevConsoleMenu() as Record<string, DevConsoleItem>;
  const { enter } = room!.items as Record<string, DevConsoleItem>;
  await Object.values(enter!.items as Record<string, DevConsoleItem>)[0]!.command!.execute();
  expect(done).toEqual(['leaves the board', ACTIONS.OPEN_ROOM]);
});
