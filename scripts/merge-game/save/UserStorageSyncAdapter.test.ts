import { globalEvents } from '@quorvane/stage';
import { ComponentKeys, type GridRecord } from '@quorvane/tesselix/engine';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { config } from '#scripts/configs/config';
import type { SavedData, SavedMergeItem } from '#scripts/legacy/components/saved-data/SavedData';
import { watchActions } from '#scripts/meta/actions/actions.fixture';
import { copyOf } from '#scripts/utils/values';
import { enterGame, PlayedBoard } from '../game/board.fixture';
import { UserStorageSyncAdapter } from './UserStorageSyncAdapter';

const { items } = config.merge;
const { field, storage } = config.merge.places;
const cup = items['cup-1'];

const item = (uid: string, more: Partial<SavedMergeItem>): SavedMergeItem => ({
  uid,
  id: cup,
  place: field,
  ...more,
});
const onField = (uid: string, x: number, y: number, id: number = cup) => item(uid, { id, state: { x, y } });

const playedBoard = (...saved: SavedMergeItem[]): SavedData =>
  ({
    mergeGames: { main: { inited: true, items: Object.fromEntries(saved.map((each) => [each.uid, each])) } },
  }) as unknown as SavedData;

let warn: ReturnType<typeof vi.spyOn>;
const failed = vi.fn();
beforeEach(() => {
  warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  globalEvents.on('game:error', failed);
});
afterEach(() => {
  vi.restoreAllMocks();
  failed.mockClear();
  globalEvents.off('game:error', failed);
});

test('saved items that this version cannot put on the board stay in the record', async () => {
  const stored = playedBoard(
    onField('here', 2, 1),
    onField('below', 0, 7),
    // In the cell of `here`. The warning is the same as for a cell outside the board.
    onField('under', 2, 1),
    onField('unknown', 3, 1, 999_999),
    item('unpacked', {}),
    item('waiting', { place: storage }),
  );
  const { player, manager } = await enterGame(stored);
  const board = new PlayedBoard(manager);
  expect(board.grid.filterEntities(() => true).map(({ id }) => id)).toEqual(['here']);
  expect(warn.mock.calls.map(([text]: unknown[]) => text)).toEqual([
    'Cell is outside grid with position [7, 0]',
    'Cell is outside grid with position [1, 2]',
    'Not found Entity type by id: 999999',
    'Error deserialize entity: unpacked,',
  ]);
  board.drag(board.grid.getCell(1, 2), board.grid.getCell(4, 4));
  // `unpacked` is what the storage leaves behind: the board has its item under a new id.
  expect(Object.keys(player.userStorage.getMergeItems()).sort()).toEqual([
    'below',
    'here',
    'under',
    'unknown',
    'waiting',
  ]);
  expect(player.userStorage.getMergeItem('here')).toMatchObject({
    id: cup,
    place: field,
    state: { x: 4, y: 4 },
  });
});

test('a failed save changes nothing, stops all later saves, and takes the player off the board', async () => {
  const { player, manager } = await enterGame(playedBoard(onField('here', 2, 1)));
  const { actionManager, ran } = watchActions();
  player.services['ActionManager'] = actionManager;
  const board = new PlayedBoard(manager);
  const world = board.game.getWorld();
  const before = copyOf(player.userStorage.data);
  const preset = world.getComponent(ComponentKeys.entityProbabilityPreset) as never;
  board.grid.getCell(1, 2).clean();
  // Without this component, saving fails. `completeTutorial` saves the board.
  world.removeComponent(ComponentKeys.entityProbabilityPreset);
  board.game.completeTutorial();
  world.addComponent(ComponentKeys.entityProbabilityPreset, preset);
  board.game.completeTutorial();
  expect(player.userStorage.data).toEqual(before);
  expect(failed).toHaveBeenCalledOnce();
  // The player leaves even if the window with the message doesn't open, as here.
  await vi.waitFor(() => expect(ran).toEqual(['showConnectionErrorWindow', 'backToLastRoom']));
});

test('nothing is saved before a board is loaded', async () => {
  const { manager } = await enterGame();
  const { state } = manager.getCurrentGameConfig();
  const adapter = new UserStorageSyncAdapter(state);
  const world = manager.createCurrentGame().getWorld();
  expect(adapter.save(world)).toBe(false);
  // This player has no saved board, so the start board is loaded.
  const { tiles, tutorial } = adapter.load()!;
  expect([(tiles as GridRecord).cells?.length, tutorial]).toEqual([70, { key: 'start' }]);
  expect(adapter.save(world)).toBe(true);
});
