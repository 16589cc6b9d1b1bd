import { existsSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import { bundles, director, gameSource, type Modules, scenesFrom } from '@quorvane/stage';
import { createStage } from '@quorvane/stage/testing';
import {
  type Cell,
  ComponentKeys,
  DestroySystem,
  EntitySystem,
  type Grid,
  type GridComponent,
  Input,
} from '@quorvane/tesselix/engine';
import { readyPlayer } from '#platform/page/readyPlayer';
import AppDI from '#scripts/AppDI';
import { service } from '#scripts/common/services';
import { rooms } from '#scripts/configs/meta/rooms';
import { userStorage } from '#scripts/legacy/components/saved-data/userStorage';
import type { MergeGame } from '#scripts/merge-game/game/MergeGame';
import type { MergeGameManager } from '#scripts/merge-game/game/MergeGameManager';

const ITEM = 'design-tool-1';

const modules: Modules = import.meta.glob('./resources/**/*.ts', { base: '../../../assets' });

/** Returns the milliseconds of each merge on a full board, with all rules, new views and animations. */
export async function timeMerges({ warmUp, merges }: Record<'warmUp' | 'merges', number>): Promise<number[]> {
  const stage = createStage();
  const game = await openBoard(() => stage.play(0.3, 0.1));
  const { grid } = game.getWorld().getComponent<GridComponent>(ComponentKeys.tiles)!;
  refill(game, grid.cells.flat());
  const times: number[] = [];
  for (let turn = 0; turn < warmUp + merges; turn++) {
    times.push(merge(game, grid, turn));
    // The animations end and old views go, as between two drops of a quick player.
    await stage.play(0.3, 0.1);
  }
  stage.destroy();
  return times.slice(warmUp);
}

/** Merges two items. Returns the milliseconds until the game has handled the drop. The board stays full. */
function merge(game: MergeGame, grid: Grid, turn: number): number {
  const startCell = grid.getCell(turn % grid.rows, turn % (grid.cols - 1));
  const cell = grid.getCell(startCell.row, startCell.col + 1);
  const data = { grid, startCell, cell, entity: startCell.getEntity()! };
  const start = performance.now();
  // `true`: even while animations lock the board.
  game.input(new Input({ type: Input.TYPE_DROP, data }), true);
  const time = performance.now() - start;
  if (startCell.isFill || cell.getEntity()?.type === ITEM) throw new Error('The drop did not merge');
  refill(game, [startCell, cell]);
  return time;
}

function refill(game: MergeGame, cells: readonly Cell[]): void {
  for (const cell of cells) {
    const entity = cell.getEntity();
    if (entity) game.getWorld().pushState(DestroySystem.STATE_DESTROY, { cell, entity });
    cell.setEntity(game.getSystem(EntitySystem.KEY)!.createEntity(ITEM));
  }
  game.process();
}

/** Opens the game's merge board for a player who has finished the lessons. */
async function openBoard(wait: () => Promise<void>): Promise<MergeGame> {
  const data = readyPlayer(rooms.officeFrontYard, { money: 0 });
  AppDI.setSingleton('UserAdapter', {
    load: async () => ({ isNew: false, isNewUserData: false, backendAvail: true, data }),
    save: async () => ({ conflict: false, data }),
  });
  await userStorage.load();
  // The board asks these managers for their events as soon as it is there.
  await service('EventGameManager').init();
  await service('TaskGameManager').init();
  bundles.setSource(gameSource({ fetch: readArt, modules }));
  const resources = await bundles.load('resources');
  await Promise.all(['merge', 'prefabs/interface', 'ui'].map((folder) => resources.loadFolder(folder)));
  director.setSceneSource(scenesFrom((name) => `resources/scenes/${name}`));
  director.loadScene('merge', (error) => {
    if (error) throw error;
  });
  const manager = AppDI.create<MergeGameManager>('MergeGameManager');
  for (let waited = 0; waited < 1000; waited++) {
    const game = manager.getCurrentGame();
    if (game?.getWorld().components['input']?.enable) return game;
    // Files take their time, however fast the stage's clock runs.
    await new Promise((resolve) => setTimeout(resolve, 10));
    await wait();
  }
  throw new Error('The board did not open');
}

async function readArt(url: string): Promise<Response> {
  const file = `public${url}`;
  return existsSync(file) ? new Response(await readFile(file)) : new Response('', { status: 404 });
}
