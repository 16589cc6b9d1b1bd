import { expect, test } from 'vitest';
import { boardFrom } from '../../testing';
import { RemoveSystem } from '../remove-system/RemoveSystem';
import { ActivationComponent } from './ActivationComponent';
import { ActivationEntitySystem } from './ActivationEntitySystem';
import { ActivationInputHandler } from './ActivationInputHandler';
import { UniqueActivationComponent } from './UniqueActivationComponent';
import { UniqueActivationEntityPolicy } from './UniqueActivationEntityPolicy';

test('one chest opens at a time, and boxes whenever they like', () => {
  const chest = { components: { activation: {}, uniqueActivation: {} } };
  const board = boardFrom('chest chest chest box box', {
    entities: { chest, box: { components: { activation: {} } } },
    handlers: () => [new ActivationInputHandler()],
    rules: ({ world }) => {
      const states = [ActivationEntitySystem.STATE_ACTIVATION, RemoveSystem.STATE];
      return [new ActivationEntitySystem(world, new UniqueActivationEntityPolicy(world, states))];
    },
  });
  const chests = [0, 1, 2].map((col) => board.at(0, col));
  const activate = (col: number) => {
    const data = { grid: board.grid, cell: board.cell(0, col) };
    board.input({ type: ActivationInputHandler.INPUT_TYPE_ACTIVATE, data });
    return board.at(0, col).getComponent(ActivationComponent.KEY)?.isActivated;
  };
  const restricted = () =>
    chests.map((entity) => entity.getComponent(UniqueActivationComponent.KEY)?.isRestricted);

  // Under a lock that disables it, a chest is neither bound by the rule nor touched by it.
  chests[2].components.uniqueActivation.enable = false;
  expect([activate(0), activate(1), activate(3)]).toEqual([true, false, true]);
  expect(restricted()).toEqual([false, true, false]);
  expect(chests[1].serialize().components).toEqual({ uniqueActivation: { restricted: true } });

  for (const col of [0, 3]) {
    const entity = board.at(0, col);
    board.cell(0, col).setEntity(null);
    board.world.pushState(RemoveSystem.STATE, { entity });
    board.run();
  }
  expect(restricted()).toEqual([false, false, false]);
  expect(activate(1)).toBe(true);
});
