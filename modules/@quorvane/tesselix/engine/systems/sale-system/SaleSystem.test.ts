import { expect, test } from 'vitest';
import { boardFrom, MemoryResources } from '../../testing';
import { DestroySystem } from '../entity-system/EntitySystem';
import { SaleInputHandler, SaleSystem } from './SaleSystem';

const MONEY = 1;

const play = (text: string) => {
  const purse = new MemoryResources();
  const sale = { resource: MONEY, cost: 5 };
  const board = boardFrom(text, {
    entities: {
      cup: { components: { sale, timer: { duration: 1000 } } },
      gift: { components: { sale: { ...sale, cost: 0 } } },
      box: {},
    },
    world: { saleOrder: {} },
    handlers: () => [new SaleInputHandler()],
    rules: ({ world, entitySystem }) => [new SaleSystem(world, entitySystem, purse)],
  });
  return {
    board,
    purse,
    sell: (row: number, col: number) => {
      board.touch(row, col);
      board.input({ type: SaleInputHandler.INPUT_TYPE_SALE });
    },
    undo: () => board.input({ type: SaleInputHandler.INPUT_TYPE_UNDO_SALE }),
  };
};

test('a sale can be undone, and the entity comes back as it was, with its running timer', () => {
  const { board, purse, sell, undo } = play('box cup');
  const cup = board.at(0, 1);
  const saved = cup.serialize();
  sell(0, 1);
  // The rules run a second time, because the sale has changed the board.
  expect([board.text, purse.get(MONEY), board.passes]).toEqual(['box .', 5, 2]);
  expect(board.state(SaleSystem.STATE_SALE)).toMatchObject({ entity: cup, sale: { cost: 5 } });
  expect(board.state(DestroySystem.STATE_DESTROY)?.[0].entity).toBe(cup);
  board.clock.advance(300);
  undo();
  expect([board.text, purse.get(MONEY)]).toEqual(['box cup', 0]);
  expect(board.at(0, 1).serialize()).toEqual(saved);
  expect(board.state(SaleSystem.STATE_UNDO_SALE)?.entity).toBe(board.at(0, 1));
});

test('only the last sale can be undone, and only once', () => {
  const { board, purse, sell, undo } = play('cup gift cup');
  sell(0, 0);
  sell(0, 1);
  undo();
  undo();
  expect([board.text, purse.get(MONEY)]).toEqual(['. gift cup', 5]);
});

test('an entity without a price is not sold, and an input can name a cell other than the touched one', () => {
  const { board, purse, sell } = play('box .');
  sell(0, 0);
  sell(0, 1);
  expect([board.text, purse.amounts, board.state(SaleSystem.STATE_DO_SALE)]).toEqual(['box .', {}, null]);
  const named = play('cup cup');
  const { grid } = named.board;
  named.board.touch(0, 1);
  named.board.input({ type: SaleInputHandler.INPUT_TYPE_SALE, data: { grid, cell: named.board.cell(0, 0) } });
  expect(named.board.text).toBe('. cup');
});

test.each<[string, string, number, string, number]>([
  ['some of the money is spent', '. box .', 4, '. box .', 4],
  ['its cell is taken, but another one is free', 'box box .', 5, 'box box cup', 0],
  ['no cell is free', 'box box', 5, 'box box', 5],
])('a sale is undone only with enough money and a free cell: %s', (_name, meanwhile, money, after, left) => {
  // The cup is sold from the first cell.
  const { board, purse, sell, undo } = play(meanwhile.replace(/^\S+/, 'cup'));
  sell(0, 0);
  purse.amounts[MONEY] = money;
  if (meanwhile.startsWith('box')) board.cell(0, 0).setEntity(board.entitySystem.createEntity('box'));
  expect(board.text).toBe(meanwhile);
  undo();
  expect([board.text, purse.get(MONEY)]).toEqual([after, left]);
  // A sale that could not be undone can't be undone later.
  purse.add(MONEY, 5);
  undo();
  expect(board.text).toBe(after);
});
