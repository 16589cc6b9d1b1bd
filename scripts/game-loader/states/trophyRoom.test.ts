import { EntitySystem } from '@quorvane/tesselix/engine';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { config } from '#scripts/configs/config';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { rooms } from '#scripts/configs/meta/rooms';
import type { RoomState as SavedRoom } from '#scripts/legacy/components/saved-data/SavedData';
import { type EnteredGame, enterGame, PlayedBoard } from '#scripts/merge-game/game/board.fixture';
import { TaskCollectionManagerComponent } from '#scripts/merge-game/orders/TaskCollectionManagerComponent';
import { createEvent } from '#scripts/meta/modules/events/events.fixture';
import { SceneName } from '#scripts/scene-manager/SceneName';
import { GameLoaderContext } from '../GameLoaderContext';
import { RoomState } from './RoomState';

const { money, experienceLevel } = resourcesEnum;
const { roomsConfig } = config.meta;

beforeEach(() => {
  vi.spyOn(console, 'debug').mockReturnValue();
  // The game would repeat a load that fails forever.
  vi.spyOn(console, 'error').mockImplementation((error) => {
    throw error;
  });
});
afterEach(() => void vi.restoreAllMocks());

/** Enters the game as a player who has finished the story and has 50 coins left. */
function enterAfterStory(): Promise<EnteredGame> {
  const story = Object.values(roomsConfig).filter(({ rank }) => rank);
  const done = story.map(({ configId }) => ({ configId, opened: true, tasksComplete: true }));
  // The player has been led into the trophy room, which doesn't mark it as opened.
  const all = [...done, { configId: rooms.officeTrophy, opened: false, tasks: {} }];
  return enterGame({
    params: { currentRoomConfigId: rooms.officeTrophy },
    resources: { [money]: 50, [experienceLevel]: 40 },
    rooms: Object.fromEntries(all.map((room) => [`room${room.configId}`, room as unknown as SavedRoom])),
  });
}

/** Leaves the room for the board, and clears it. */
async function goToBoard({ player, manager }: EnteredGame): Promise<PlayedBoard> {
  const { metaHelper: roomMetaHelper, userStorage, sdks } = player.services;
  const context = new GameLoaderContext({ roomMetaHelper, userStorage, sdks, config } as never);
  const loadSceneOptions = { sceneName: SceneName.Merge };
  context.setSceneManagerContext({ loadSceneOptions, isNextSceneFromMainLoop: true } as never);
  await new RoomState(context).enter();
  const board = new PlayedBoard(manager);
  for (const cell of board.grid.filterCells(({ isFill }) => isFill)) cell.clean();
  return board;
}

const ordersOn = ({ game }: PlayedBoard) =>
  game.getWorld().getComponent(TaskCollectionManagerComponent.KEY)!.getCurrentTaskCollection().availableTasks;

/** Puts everything that the first order asks for on the board, and hands it in. */
function serve(board: PlayedBoard): void {
  const [order] = ordersOn(board);
  if (!order) throw new Error('The board has no orders');
  const things = Object.entries(order.parts).flatMap(([type, count]) => Array<string>(count).fill(type));
  const free = board.grid.filterCells(({ isEmpty }) => isEmpty);
  for (const [at, type] of things.entries())
    free[at]!.setEntity(board.system(EntitySystem.KEY).createEntity(type));
  board.game.process();
  expect(board.game.completeTask(order)).toBe(true);
}

test('after the story, orders pay for the trophy room until it is done; the championship brings new ones', async () => {
  const entered = await enterAfterStory();
  const { userStorage: record } = entered.player;
  const trophyRoom = record.getRoomByConfigId(rooms.officeTrophy) as SavedRoom;
  for (const [id, { price = 0 }] of Object.entries(roomsConfig[rooms.officeTrophy]!.tasks)) {
    const board = await goToBoard(entered);
    while (record.getResource(money) < price) serve(board);
    record.setResource(money, record.getResource(money) - price);
    trophyRoom.tasks![Number(id)] = { completed: true, rewarded: true };
  }
  trophyRoom.tasksComplete = true;
  expect(ordersOn(await goToBoard(entered))).toEqual([]);
  const run = { mergeGameKey: 'main', mergeGameTasksKey: 'championship' };
  entered.events.push(Object.assign(createEvent('championship', run), { isActive: true }));
  expect(ordersOn(await goToBoard(entered))).toHaveLength(4);
});
