import { expect, test } from 'vitest';
import { boardFrom } from '../../testing';
import { DragSystem, MergeDragHandler } from '../drag-system/DragSystem';
import { DestroySystem } from '../entity-system/EntitySystem';
import { MergeSystem, SimpleMergeStrategy } from './MergeSystem';

const item = (mergesInto?: string) => ({
  components: { drag: {}, moveOnDrop: {}, ...(mergesInto && { merge: { entityType: mergesInto } }) },
});

const play = (text: string) =>
  boardFrom(text, {
    // No type is called "lost", so two saucers can't merge.
    entities: { cup: item('saucer'), saucer: item('lost'), pot: item() },
    rules: ({ world, entitySystem }) => {
      const mergeSystem = new MergeSystem(world, entitySystem, new SimpleMergeStrategy());
      return [new DragSystem(world, [new MergeDragHandler(world, mergeSystem)]), mergeSystem];
    },
  });

test('two cups become a saucer where the second one stood', () => {
  const board = play('cup . / cup pot');
  const [first, second] = [board.at(0, 0), board.at(1, 0)];
  board.drop([0, 0], [1, 0]);
  expect(board.text).toBe('. . / saucer pot');
  const merge = board.state(MergeSystem.STATE_MERGE);
  expect(merge?.entity).toBe(board.at(1, 0));
  expect(merge?.mergedEntities).toEqual([first, second]);
  expect(merge?.neighbors).toEqual([[board.cell(0, 0), board.cell(1, 1)]]);
  expect(board.state(DestroySystem.STATE_DESTROY)?.map(({ entity }) => entity)).toEqual([first, second]);
});

test('items of different kinds or with a disabled `merge` change places instead of merging', () => {
  const board = play('cup pot');
  board.drop([0, 0], [0, 1]);
  expect(board.text).toBe('pot cup');
  const cups = play('cup cup');
  const dragged = cups.at(0, 0);
  cups.at(0, 1).components.merge.enable = false;
  cups.drop([0, 0], [0, 1]);
  expect(cups.at(0, 1)).toBe(dragged);
  expect(cups.state(MergeSystem.STATE_MERGE)).toBeNull();
});

test('if the result of a merge has an unknown type, both items stay on the board', () => {
  const board = play('saucer saucer');
  expect(() => board.drop([0, 0], [0, 1])).toThrow("Can't create Entity by type: lost");
  expect(board.text).toBe('saucer saucer');
});
