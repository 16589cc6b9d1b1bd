import { StateComponent, World } from '@quorvane/tesselix/engine';
import { expect, test } from 'vitest';
import { BoardGameDiceRollSystem } from './BoardGameDiceRollSystem';

test('a board can have dice of its own', () => {
  const world = new World();
  world.addComponent(StateComponent.KEY, new StateComponent());
  const system = new BoardGameDiceRollSystem(world, {
    movesResource: 1,
    resourceAdapter: { has: () => true, get: () => 1, substract() {} } as never,
    dieNames: ['top'],
    valueBounds: [8, 9],
  });
  world.setState(BoardGameDiceRollSystem.STATE_DO_DICE_ROLL, {});
  system.process();
  const roll = world.getState(BoardGameDiceRollSystem.STATE_DICE_ROLL)?.data;
  expect(roll?.moves).toEqual([{ type: 'top', value: 8 }]);
});
