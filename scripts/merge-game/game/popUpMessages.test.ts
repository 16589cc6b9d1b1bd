import { PopUpMessageSystem } from '@quorvane/tesselix/engine';
import { boardFrom } from '@quorvane/tesselix/engine/testing';
import { expect, test } from 'vitest';
import { createPopUpProducers } from './popUpMessages';

test('a closed cell answers the first tap, an open one does not', () => {
  const board = boardFrom('lid cup', {
    entities: { lid: { components: { removeOnMergeNeighbor: {} } }, cup: { components: {} } },
    rules: ({ world }) => [new PopUpMessageSystem(world, createPopUpProducers())],
  });
  const said = () => (board.state(PopUpMessageSystem.STATE_SHOW_MESSAGE) ?? []).map(({ message }) => message);
  board.touch(0, 0);
  expect(said()).toEqual(['pop-up-closed']);
  board.touch(0, 1);
  expect(said()).toEqual([]);
});
