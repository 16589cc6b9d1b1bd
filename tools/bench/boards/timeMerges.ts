import { existsSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import { bundles, director, gameSource, type Modules } from '@quorvane/stage';
import { createStage } from '@quorvane/stage/testing';
import { type Cell, DestroySystem, type GridRecord } from '@quorvane/tesselix/engine';
import { boardScene } from '#scripts/merge-game/first-board/BoardScene';
import { FirstBoard } from '#scripts/merge-game/first-board/FirstBoard';
import { Wallet } from '#scripts/merge-game/first-board/Wallet';

const ROWS = 7;
const COLUMNS = 9;
const MERGES = 600;
const WARM_UP = 200;
const ITEM = 'design-tool-1';

const modules: Modules = import.meta.glob('./resources/merge/**/*.ts', { base: '../../../assets' });

/** Milliseconds of each of many drops that merge on a full board: all rules, new views, animations built. */
export async function timeMerges(): Promise<number[]> {
  const stage = createStage();
  const board = await fullBoard();
  const times: number[] = [];
  for (let turn = 0; turn < WARM_UP + MERGES; turn++) {
    times.push(merge(board, turn));
    // The animations end and old views go, as between two drops of a quick player.
    await stage.play(0.3, 0.1);
  }
  stage.destroy();
  return times.slice(WARM_UP);
}

/** The time that the drop takes until the board listens again. The board is full before and after. */
function merge(board: FirstBoard, turn: number): number {
  const { grid } = board;
  const startCell = grid.getCell(turn % ROWS, turn % (COLUMNS - 1));
  const cell = grid.getCell(startCell.row, startCell.col + 1);
  const entity = startCell.getEntity()!;
  const start = performance.now();
  board.input('drop', { grid, startCell, cell, entity }, true);
  const time = performance.now() - start;
  if (startCell.isFill || cell.getEntity()?.type === ITEM) throw new Error('The drop did not merge');
  refill(board, [startCell, cell]);
  return time;
}

function refill(board: FirstBoard, cells: readonly Cell[]): void {
  const { world, entitySystem } = board;
  for (const cell of cells) {
    const entity = cell.getEntity();
    if (entity) world.pushState(DestroySystem.STATE_DESTROY, { cell, entity });
    cell.setEntity(entitySystem.createEntity(ITEM));
  }
  board.run();
}

async function fullBoard(): Promise<FirstBoard> {
  bundles.setSource(gameSource({ fetch: readArt, modules }));
  const resources = await bundles.load('resources');
  await Promise.all(['merge/prefabs', 'merge/scene'].map((folder) => resources.loadFolder(folder)));
  const wallet = new Wallet();
  const board = new FirstBoard(wallet);
  director.runScene(boardScene(board));
  const cells = Array.from({ length: ROWS * COLUMNS }, (_, i) => ({
    row: Math.floor(i / COLUMNS),
    col: i % COLUMNS,
    entity: { type: ITEM },
  }));
  const tiles: GridRecord = { rows: ROWS, cols: COLUMNS, cells };
  board.load({ tiles, tasks: { group: 0, completed: [], completedCount: 0 }, wallet: wallet.serialize() });
  return board;
}

async function readArt(url: string): Promise<Response> {
  const file = `public${url}`;
  return existsSync(file) ? new Response(await readFile(file)) : new Response('', { status: 404 });
}
