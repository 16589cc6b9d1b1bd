/*
 * Plays the board without its scene, on a test stage with fake timers. Inputs go in through
 * board.input, the same door the scene uses, and results are read from the grid, the wallet and
 * the orders. Opening a board twice in one test stands for leaving the game and coming back, as
 * the second one reads what the first has stored.
 */
import { storage } from '@quorvane/stage';
import { createStage, type TestStage } from '@quorvane/stage/testing';
import type { Cell } from '@quorvane/tesselix/engine';
import { HandClock } from '@quorvane/tesselix/engine/testing';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { generalConfig } from '#scripts/configs/general/generalConfig';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { BoardSave } from './BoardSave';
import { FirstBoard } from './FirstBoard';
import { Wallet } from './Wallet';

const { energy, experienceLevel, experiencePoint, money } = resourcesEnum;

let stage: TestStage;
// The fake timers have to be there before a board is opened, or its save would wait on a real
// clock. Storage is emptied so that no test begins with the board of the one before.
beforeEach(() => {
  vi.useFakeTimers();
  storage.clear();
  stage = createStage();
});
afterEach(() => {
  stage.destroy();
  vi.useRealTimers();
});

/**
 * The save is read first, because both the wallet and the board are built from it. Without one,
 * the wallet gets undefined and the board null, and both begin anew.
 */
function open() {
  const saved = BoardSave.read();
  const wallet = new Wallet(saved?.wallet);
  const save = new BoardSave(wallet);
  const board = new FirstBoard(wallet, save);
  board.load(saved);
  return { board, wallet, save };
}

/**
 * Asks for an enabled drag component, which leaves out items of the same type that are still
 * stuck, such as the clip in the web.
 */
const findCells = ({ grid }: FirstBoard, type: string): Cell[] =>
  grid.filterCells(
    (cell) => cell.getEntity()?.type === type && cell.getEntity()!.hasEnabledComponent('drag'),
  );

/**
 * One line for each row and a dot for an empty cell, so two boards can be compared as text.
 */
const textOf = ({ grid }: FirstBoard): string =>
  grid.cells.map((row) => row.map((cell) => cell.getEntity()?.type ?? '.').join(' ')).join('\n');

function drop(board: FirstBoard, startCell: Cell, cell: Cell): void {
  board.input('drop', { grid: board.grid, startCell, cell, entity: startCell.getEntity()! });
}

function tap(board: FirstBoard, cell: Cell): void {
  board.input('raw', { grid: board.grid, cell, entity: cell.getEntity()! });
}

test('two pins make a clip, which frees the clip in the web and opens the boxes around it', () => {
  const { board } = open();
  const [first, second] = findCells(board, 'design-tool-1');
  drop(board, first, second);
  const [clip] = findCells(board, 'design-tool-2');
  // The clip just made has the same type, so the one in the web is told apart by lying in a lower
  // row.
  const web = board.grid.findCell(
    ({ entities: [entity], row }) => entity?.type === 'design-tool-2' && row > clip.row,
  )!;
  // Splitting gives one piece more than there are matches. Both counts are taken this way, so
  // comparing them still holds.
  const boxes = textOf(board).split('box-1').length;
  drop(board, clip, web);
  expect(web.getEntity()?.type).toBe('design-tool-3');
  expect(web.getEntity()?.hasEnabledComponent('drag')).toBe(true);
  expect(textOf(board).split('box-1').length).toBeLessThan(boxes);
});

test('a generator gives something for energy, and nothing without', () => {
  const { board, wallet } = open();
  const [generator] = findCells(board, 'design-box-4');
  const count = () => board.grid.filterCells((cell) => cell.isFill).length;
  const before = count();
  // The first touch only selects it.
  for (let i = 0; i < 3; i++) tap(board, generator);
  // Of three taps one selects and two give an item for one energy each, so 100 becomes 98.
  expect([count() - before, wallet.get(energy)]).toEqual([2, 98]);
  // Takes all that is left, so the next tap finds no energy.
  wallet.substract(energy, 98);
  tap(board, generator);
  expect(count() - before).toBe(2);
});

test('a customer pays once for what was ordered, and another one comes', () => {
  const { board, wallet } = open();
  const [first, second] = findCells(board, 'design-tool-1');
  const [order] = board.orders;
  // Nothing has been merged yet, so the order can't be met and must not pay.
  board.input('task', { task: order });
  expect(wallet.get(money)).toBe(0);
  drop(board, first, second);
  board.input('task', { task: order });
  const paid = wallet.get(money);
  expect(paid).toBe(order.reward[0]['amount']);
  expect(findCells(board, 'design-tool-2')).toEqual([]);
  expect(board.orders).toHaveLength(3);
  expect(board.orders).not.toContain(order);
  // The order has already left the list; handing in the old object again must change nothing.
  board.input('task', { task: order });
  expect(wallet.get(money)).toBe(paid);
});

test('the board comes back as it was left, and quick moves are written once', () => {
  const writes = vi.spyOn(storage, 'set');
  const left = open();
  const [first, second] = findCells(left.board, 'design-tool-1');
  drop(left.board, first, second);
  // The merge above made the clip this order asks for, so there are two saving moves within one
  // delay.
  left.board.input('task', { task: left.board.orders[0] });
  expect(writes).not.toHaveBeenCalled();
  vi.advanceTimersByTime(1000);
  expect(writes).toHaveBeenCalledTimes(1);
  const back = open();
  expect(textOf(back.board)).toBe(textOf(left.board));
  expect(back.wallet.get(money)).toBe(left.wallet.get(money));
  // The orders of the second board are other objects, so their types are compared.
  expect(back.board.orders.map(({ type }) => type)).toEqual(left.board.orders.map(({ type }) => type));
  writes.mockRestore();
});

test('energy comes back with time up to its limit', () => {
  const clock = new HandClock();
  const wallet = new Wallet(null, clock);
  const period = generalConfig.energyRecoveryTimeout * 1000;
  wallet.substract(energy, 10);
  // Two and a half periods give two whole units, 90 + 2 = 92, and the half stays on account.
  clock.advance(2.5 * period);
  wallet.refill();
  expect(wallet.get(energy)).toBe(92);
  clock.advance(0.5 * period);
  // The half that was left goes through the saved wallet; with the half added above it makes one
  // more unit, 93.
  const later = new Wallet(wallet.serialize(), clock);
  later.refill();
  expect(later.get(energy)).toBe(93);
  // Far more time than is needed, to show that refilling stops at 100.
  clock.advance(100 * period);
  later.refill();
  expect(later.get(energy)).toBe(100);
});

test('a new level brings energy and a present, which waits for room on the board', () => {
  const { board, wallet } = open();
  wallet.add(experiencePoint, 12);
  // Of the 12 points the first level uses 10, which leaves 2 of the 25 for the next. The gift of
  // 20 takes energy to 120, above the limit at which refilling stops.
  expect([wallet.get(experienceLevel), wallet.levelProgress, wallet.get(energy)]).toEqual([2, 2 / 25, 120]);
  const free = board.grid.filterCells((cell) => cell.isEmpty);
  // With no cell free, the present has to stay in the wallet's queue and must not get lost.
  for (const cell of free) cell.setEntity(board.entitySystem.createEntity('design-food-6'));
  board.unpack();
  expect(wallet.presents).toEqual(['design-box-3']);
  free[0].setEntity(null);
  board.unpack();
  expect([free[0].getEntity()?.type, wallet.presents]).toEqual(['design-box-3', []]);
});
