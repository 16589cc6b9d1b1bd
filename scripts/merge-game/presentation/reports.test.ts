import { globalEvents } from '@quorvane/stage';
import { LockComponent } from '@quorvane/tesselix/engine';
import { boardFrom } from '@quorvane/tesselix/engine/testing';
import { beforeEach, expect, test, vi } from 'vitest';
import { ExitGameInputHandler } from '../input/ExitGameInputHandler';
import { openPlayer } from '../player.fixture';
import * as reports from './reports';

const event = vi.fn();
const sdks = { analytics: { event } };
beforeEach(() => event.mockClear());

/** A board with two items in webs, and with two boxes, in which there are more webs. */
const openBoard = () => {
  const board = boardFrom('cup cup webbed box / webbed . box cup', {
    entities: {
      webbed: { components: { lock: { type: 'web' } } },
      box: { components: { removeOnMergeNeighbor: {} } },
    },
  });
  const { grid } = board;
  const place = { grid, cell: board.cell(0, 0), entity: board.at(0, 0) };
  return { board, place };
};
const stateOf = (data: unknown) => ({ type: 'any', data }) as never;

test('opening a web or a box reports how many are left, and boxes count as webs, too', () => {
  const { board, place } = openBoard();
  const web = new reports.WebAnalyticsActionBuilder({ sdks });
  const box = new reports.BoxAnalyticsActionBuilder({ sdks });
  web.build(stateOf({ ...place, mergedEntities: [board.at(0, 0), board.at(0, 1)] }));
  web.build(stateOf([{ ...place, lockType: 'bubble' }]));
  box.build(stateOf([]));
  expect(event).not.toHaveBeenCalled();
  web.build(stateOf({ ...place, mergedEntities: [board.at(0, 0), board.at(0, 2)] }));
  web.build(stateOf([{ ...place, lockType: 'web' }]));
  box.build(stateOf([place]));
  expect(event.mock.calls).toEqual([
    ['game:merge:removed', { type: 'web', amountLeft: 4 }],
    ['game:merge:removed', { type: 'web', amountLeft: 4 }],
    ['game:merge:removed', { type: 'box', amountLeft: 2 }],
  ]);
});

test('an item counts as seen only once it lies on the board without a web', async () => {
  const { userStorage } = await openPlayer();
  const board = boardFrom('design-tool-1 design-tool-2 cell');
  const created = board.grid.cells.flat().map((cell) => ({ entity: cell.getEntity()! }));
  const hidden = created[1].entity;
  hidden.addComponent(LockComponent.KEY, new LockComponent({ type: 'web' }));
  const builder = new reports.MarkMergeItemActionBuilder({ excludeTypes: ['cell'] });
  builder.build(stateOf(created));
  expect(userStorage.getOpenedMergeItems()).toHaveLength(1);
  hidden.removeComponent(LockComponent.KEY);
  builder.build(stateOf([{ entity: hidden }]));
  expect(userStorage.getOpenedMergeItems()).toHaveLength(2);
});

test('the scene is told to check whether anything is due, but not when the player is leaving', () => {
  const { board } = openBoard();
  const check = vi.fn();
  globalEvents.on('mergeManager:updateState', check);
  const builder = new reports.UpdateMergeManagerActionBuilder(board.world);
  builder.build();
  board.world.setState(ExitGameInputHandler.STATE_EXIT_GAME);
  builder.build();
  expect(check).toHaveBeenCalledOnce();
});
