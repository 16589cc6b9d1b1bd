import { MergeSystem, SimpleMergeStrategy, TaskPartComponent } from '@quorvane/tesselix/engine';
import { boardFrom } from '@quorvane/tesselix/engine/testing';
import { AnimationComponent, DummyAnimation } from '@quorvane/tesselix/view';
import { expect, test } from 'vitest';
import { order, playOrders } from '../orders/orders.fixture';
import { CompleteTasksMergeHelpStrategy } from './CompleteTasksMergeHelpStrategy';
import { SimilarNotTaskMergeHelpStrategy } from './SimilarNotTaskMergeHelpStrategy';

test('the player is told of an order that can be handed in', async () => {
  const { board, handIn } = await playOrders('money-1', [
    [order('task-1', { 'money-2': 1 }), order('task-2', { 'money-1': 1 })],
  ]);
  const strategy = new CompleteTasksMergeHelpStrategy(board);
  // A hint that points to no items.
  expect(strategy.getHelp()).toEqual({});
  handIn(1);
  expect(strategy.getHelp()).toBeNull();
});

test('a hint shows the first two items that merge, except those that move or that an order needs', () => {
  const part = { merge: { entityType: 'new' }, taskPart: {}, animation: {} };
  const board = boardFrom('pot cup / cup pot', {
    entities: {
      cup: { components: { ...part, drag: {} } },
      pot: { components: { ...part, drag: {} } },
    },
    components: { animation: AnimationComponent },
  });
  const { world, entitySystem } = board;
  const mergeSystem = new MergeSystem(world, entitySystem, new SimpleMergeStrategy());
  const strategy = new SimilarNotTaskMergeHelpStrategy({ world, mergeSystem });
  const [pot, cup, otherCup, otherPot] = [board.at(0, 0), board.at(0, 1), board.at(1, 0), board.at(1, 1)];
  const hint = () => {
    const help = strategy.getHelp();
    return help && [help.entity1, help.entity2];
  };
  expect(hint()).toEqual([pot, otherPot]);
  pot.components.drag.enable = false;
  // The item to be dragged comes first.
  expect(hint()).toEqual([otherPot, pot]);
  pot.getComponent(TaskPartComponent.KEY)!.updateState(true);
  expect(hint()).toEqual([cup, otherCup]);
  cup.getComponent(AnimationComponent.KEY)!.addAnimation(new DummyAnimation());
  expect(hint()).toBeNull();
});
