import { Inject } from '@quorvane/corebits';
import { errorHook, globalEvents, make, node, resetWorld } from '@quorvane/stage';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import {
  AutumnBoardGameEventGameConfig,
  DefaultBoardGameEventGameConfig,
} from '#scripts/configs/event-games/board-game/BoardGameEventGameConfig';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { resourceMetaComponent } from '#scripts/legacy/components/room-scene/widgets/resourceMetaComponent';
import { steps } from '#scripts/merge-game/configs/tutorials/steps';
import { GiveRewardAction } from '#scripts/meta/actions/rewards/GiveRewardAction';
import { EXPERT, type OpenBoard, openBoard } from './board.fixture';

const {
  autumnBoardGameDiceRoll: THROWS,
  autumnBoardGamePassPoint: POINTS,
  autumnBoardGamePremiumPlayer: PREMIUM,
  energy: ENERGY,
  mergeItem: ITEMS,
} = resourcesEnum;

beforeEach(() => {
  // Nothing is drawn here, so warnings about missing assets don't matter.
  vi.spyOn(console, 'warn').mockImplementation(() => {});
});
afterEach(() => {
  vi.restoreAllMocks();
  Inject.setRegistry(null);
  resetWorld();
});

async function enter(...options: Parameters<typeof openBoard>): Promise<OpenBoard> {
  const board = await openBoard(...options);
  board.game.load();
  await board.rest();
  return board;
}

const stateOf = (board: OpenBoard) => ({
  place: board.place,
  farm: board.levelOf('building-farm'),
  points: board.amountOf(POINTS),
  energy: board.amountOf(ENERGY),
  items: board.amountOf(ITEMS),
  throws: board.amountOf(THROWS),
});

test('the player earns points, builds, is sent back, and is paid for passing the start', async () => {
  const board = await enter();
  const log: string[] = [];
  for (const dice of [[3, 3], [1], [4, 4], [6, 6], [4, 4]]) {
    await board.roll(...dice);
    const { place, farm, points, throws } = stateOf(board);
    log.push(`${place}: farm ${farm}, ${points} points, ${throws} throws left`);
  }
  expect(log).toEqual([
    '7: farm 0, 10 points, 49 throws left',
    // The building pays instead of the cell.
    '8: farm 1, 10 points, 48 throws left',
    // Two cells back from 16.
    '14: farm 1, 20 points, 47 throws left',
    // Likewise from 26.
    '24: farm 1, 30 points, 46 throws left',
    '32: farm 1, 40 points, 45 throws left',
  ]);
  await board.roll(2);
  // 12 points for passing the start, 10 for the cell.
  expect(stateOf(board)).toMatchObject({ place: '2', points: 40 + 12 + 10 });
});

test.each([
  ['onto a building', [3, 4]],
  ['onto points', [3, 3]],
  ['onto a cell that sends the piece back', [5]],
])('if the game is closed at any save, a move %s goes on later and pays once', async (_, dice) => {
  const board = await enter();
  board.saved.length = 0;
  await board.roll(...dice);
  await board.record.saved();
  const end = stateOf(board);
  const { saved } = board;
  expect(saved.length).toBeGreaterThan(3);
  for (const record of saved) expect(stateOf(await enter(record))).toEqual(end);
});

test('a player who closes the game at the building’s window is paid when he returns', async () => {
  const board = await enter();
  // The window appears and stays open.
  board.standIns[ACTIONS.SHOW_BOARD_GAME_TASK_REWARD_WINDOW] = ({
    callbacks,
  }: {
    callbacks: [{ callback(): void }];
  }) => callbacks[0].callback();
  board.game.doMove([{ type: 'left', value: 7 }]);
  await board.stage.play(20, 0.05);
  expect([board.levelOf('building-farm'), board.amountOf(ITEMS), board.game.isAtRest]).toEqual([0, 0, false]);
  await board.record.saved();
  const again = await enter(board.saved.at(-1));
  expect(stateOf(again)).toMatchObject({ place: '8', farm: 1, items: 2 });
});

const presses = ['doMove', 'changeMultiplier', 'toggleSkipPlayerAnimation'] as const;
test.each(presses)('an unpaid reward stays due until the next press, and play goes on: %s', async (press) => {
  const board = await enter();
  board.game.updateMultiplier();
  await board.rest();
  const pay = board.standIns[ACTIONS.GIVE_REWARD];
  const faults: unknown[] = [];
  const unhook = errorHook.on((error) => faults.push(error));
  const icon = node({ components: [make(resourceMetaComponent)] });
  board.services['metaHelper'] = {
    getResourceAsync: async () => icon.getComponent(resourceMetaComponent),
    getInterfaceItemName: () => '',
  };
  const anyBoard = { resolve: () => '', getCurrentGameKey: () => '' };
  board.standIns[ACTIONS.GIVE_REWARD] = (options: object) =>
    new GiveRewardAction({ ...options, mergeGameKeyResolver: anyBoard, mergeGameManager: anyBoard }).run();
  board.standIns[ACTIONS.ADD_REWARD_TO_STORAGE] = () => Promise.reject(new Error('offline'));
  board.game.doMove([{ type: 'left', value: 6 }]);
  await board.stage.play(10, 0.05);
  expect([board.amountOf(POINTS), board.backdrop.uses, board.game.isLocked]).toEqual([0, 0, false]);
  // The icon had been shown above the board.
  expect(icon.isValid).toBe(false);
  board.standIns[ACTIONS.GIVE_REWARD] = pay;
  board.game[press]();
  await board.rest();
  expect(stateOf(board)).toMatchObject({ place: '7', points: 10, throws: 49 });
  expect(board.game.isLocked).toBe(false);
  expect(faults).toEqual([new Error('offline')]);
  unhook();
});

test('the premium piece earns the usual reward where a cell has none for it', async () => {
  const { boardGame } = DefaultBoardGameEventGameConfig;
  const board = await enter({ ...EXPERT, resources: { [THROWS]: 50, [PREMIUM]: 1 } }, { boardGame });
  // On this board, the second cell gives energy.
  const before = board.amountOf(ENERGY);
  await board.roll(1);
  expect([board.place, board.amountOf(ENERGY) - before]).toEqual(['2', 5]);
});

test('a building pays even if its window does not open', async () => {
  const board = await enter();
  board.standIns[ACTIONS.SHOW_BOARD_GAME_TASK_REWARD_WINDOW] = () => {};
  await board.roll(3, 4);
  expect(stateOf(board)).toMatchObject({ farm: 1, items: 2 });
});

test('the cell of a finished building gives its own points', async () => {
  const board = await enter();
  await board.roll(3, 4);
  for (let round = 0; round < 3; round++) await board.roll(32);
  // Each full round passes the start. The last one finds the building finished, so the cell pays.
  expect(stateOf(board)).toMatchObject({ place: '8', farm: 3, points: 3 * 12 + 15 });
});

test('a free throw costs nothing, even if none is left; the next press only offers more throws', async () => {
  const board = await enter({ ...EXPERT, resources: { [THROWS]: 1 } });
  // Leads to cell 19, which gives a free throw.
  await board.roll(18);
  expect(board.amountOf(THROWS)).toBe(0);
  expect(board.place).not.toBe('19');
  board.game.doMove();
  await board.rest();
  expect(board.ran).toContain(ACTIONS.SHOW_AUTUMN_BOARD_GAME_OFFER);
});

test('the multiplier unlocks at ten throws, and never costs more than the player has', async () => {
  const board = await enter({ ...EXPERT, resources: { [THROWS]: 9 } });
  const press = async () => {
    board.game.changeMultiplier();
    await board.rest();
  };
  await press();
  await board.roll(1);
  expect([board.amountOf(THROWS), board.amountOf(POINTS)]).toEqual([8, 10]);
  board.record.setResource(THROWS, 21);
  board.game.updateMultiplier();
  await board.rest();
  await press();
  await board.roll(1);
  expect([board.amountOf(THROWS), board.amountOf(POINTS)]).toEqual([11, 110]);
  await board.roll(1);
  // One throw is left, so the next one isn't multiplied.
  await board.roll(3);
  expect([board.place, board.amountOf(THROWS), board.amountOf(POINTS)]).toEqual(['7', 0, 220]);
});

test('the multiplier falls when the player no longer has enough throws', async () => {
  const board = await enter({ ...EXPERT, resources: { [THROWS]: 20 } });
  board.game.updateMultiplier();
  await board.rest();
  board.game.changeMultiplier();
  await board.rest();
  board.record.setResource(THROWS, 2);
  await board.roll(1);
  expect([board.amountOf(THROWS), board.amountOf(POINTS)]).toEqual([1, 10]);
});

test('the lesson about multipliers waits until a move has been paid', async () => {
  const { boardGame } = AutumnBoardGameEventGameConfig;
  const { condition } = boardGame.tutorials['multipliers']!;
  // Without its dialog and hand.
  const silent = steps({ start: { play: [] }, complete: { play: [] } });
  const tutorials = { multipliers: { condition, steps: silent } };
  const params = { autumnBoardGameCompletedTutorials: ['start'] };
  const board = await openBoard(
    { params, resources: { [THROWS]: 2 } },
    { boardGame: { ...boardGame, tutorials } },
  );
  Object.assign(board.services['TaskGameStorageAdapter']!, { load: () => ({ executed: true }) });
  board.game.load();
  await board.rest();
  const lesson = () => board.eventGame.getState().tutorial?.key;
  board.game.doMove([{ type: 'left', value: 3 }]);
  board.record.setResource(THROWS, 20);
  await board.stage.play(0.5, 0.05);
  expect([board.game.isAtRest, lesson()]).toEqual([false, 'start']);
  await board.rest();
  expect([board.amountOf(POINTS), lesson()]).toEqual([10, 'multipliers']);
});

test('a player with the premium piece gets its skin, and cells pay more', async () => {
  const board = await enter({ ...EXPERT, resources: { [THROWS]: 5, [PREMIUM]: 1 } });
  await board.roll(1);
  expect(board.amountOf(POINTS)).toBe(12);
  expect(board.eventGame.getState().entities).toMatchObject({
    player: { components: { skins: { currentSkin: 'premium', ownedSkins: ['premium'] } } },
  });
});

test('presses during a move are ignored, and leaving the scene unlocks the input', async () => {
  const keys: unknown[] = [];
  const board = await enter();
  globalEvents.on('hotKeys:setDisabled', (isOff) => keys.push(isOff), board);
  board.game.doMove([{ type: 'left', value: 6 }]);
  await board.stage.play(0.2);
  board.game.doMove();
  board.game.toggleSkipPlayerAnimation();
  expect([board.amountOf(THROWS), board.backdrop.uses]).toEqual([49, 1]);
  board.game.release();
  await board.stage.play(5, 0.05);
  expect([board.backdrop.uses, board.game.isLocked, keys.at(-1)]).toEqual([0, false, false]);
  globalEvents.offOwner(board);
});

test('an old save loads without removed buildings, and a piece on a removed cell starts again', async () => {
  const state = {
    entities: {
      'building-castle': { type: 'building-castle', components: { entityLevel: { level: 2 } } },
      'building-farm': { type: 'building-farm', components: { entityLevel: { level: 2 } } },
      player: { type: 'player', components: { vertexLink: { vertexId: '40' } } },
    },
  };
  const board = await enter({ ...EXPERT, events: { autumnBoardGame: { params: { state } } } });
  expect(stateOf(board)).toMatchObject({ place: '1', farm: 2 });
  await board.roll(1);
  expect(Object.keys(board.eventGame.getState().entities ?? {})).not.toContain('building-castle');
});
