import { expect, test } from 'vitest';
import type { Entity } from '../../entities/Entity';
import { boardFrom } from '../../testing';
import { RemoveSystem } from '../remove-system/RemoveSystem';
import {
  ActivationComponent,
  ActivationEntityPolicy,
  ActivationEntitySystem,
  ActivationInputHandler,
  UniqueActivationComponent,
  UniqueActivationEntityPolicy,
} from './ActivationEntitySystem';

/** Allows one type only and counts the calls of `updateActivationState`. */
class OnlyChests extends ActivationEntityPolicy {
  updates = 0;

  override canActivateEntity(entity: Entity) {
    return entity.type === 'chest';
  }

  override updateActivationState() {
    this.updates++;
  }
}

const play = (text: string, policy?: ActivationEntityPolicy) =>
  boardFrom(text, {
    entities: {
      chest: { components: { activation: {} } },
      opened: { components: { activation: { activated: true } } },
      box: { components: { activation: {} } },
    },
    handlers: () => [new ActivationInputHandler()],
    rules: ({ world }) => [new ActivationEntitySystem(world, policy)],
  });

const OUTCOMES = {
  activated: ActivationEntitySystem.STATE_ACTIVATION,
  already: ActivationEntitySystem.STATE_ALREADY_ACTIVATED,
  forbidden: ActivationEntitySystem.STATE_INVALID_ACTIVATION,
};

test.each<[string, string[], object | null]>([
  ['chest', ['activated'], { activated: true }],
  ['opened', ['already'], { activated: true }],
  ['box', ['forbidden'], null],
  ['cup', [], null],
])('activating a selected %s sets the states %j', (type, expected, saved) => {
  const board = play(`. ${type}`, new OnlyChests());
  const entity = board.at(0, 1);
  board.touch(0, 1);
  board.input({ type: ActivationInputHandler.INPUT_TYPE_ACTIVATE });
  const written = Object.entries(OUTCOMES).filter(([, key]) => board.state(key) !== null);
  expect(written.map(([name]) => name)).toEqual(expected);
  for (const [, key] of written) {
    expect(board.state(key)).toEqual({ grid: board.grid, cell: board.cell(0, 1), entity });
  }
  expect(entity.getComponent(ActivationComponent.KEY)?.serialize() ?? null).toEqual(saved);
});

test('without a policy every item can be activated, except one that a lock has switched off', () => {
  const board = play('box box');
  const data = (col: number) => ({ grid: board.grid, cell: board.cell(0, col) });
  board.at(0, 1).components.activation.enable = false;
  board.input({ type: ActivationInputHandler.INPUT_TYPE_ACTIVATE, data: data(0) });
  expect(board.state(OUTCOMES.activated)?.entity).toBe(board.at(0, 0));
  board.input({ type: ActivationInputHandler.INPUT_TYPE_ACTIVATE, data: data(1) });
  expect(Object.values(OUTCOMES).map((key) => board.state(key))).toEqual([null, null, null]);
});

test('an activation without a selected item is ignored, and the policy is updated in every pass', () => {
  const policy = new OnlyChests();
  const board = play('. chest', policy);
  const activate = { type: ActivationInputHandler.INPUT_TYPE_ACTIVATE };
  board.input(activate);
  board.touch(0, 0);
  board.input(activate);
  expect(board.state(ActivationEntitySystem.STATE_DO_ACTIVATION)).toBeNull();
  expect(policy.updates).toBe(3);
});

test('only one chest opens at a time, but boxes open at any time', () => {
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

  // A chest whose component is disabled by a lock is neither bound by the rule nor changed by it.
  chests[2].components.uniqueActivation.enable = false;
  expect([activate(0), activate(1), activate(3)]).toEqual([true, false, true]);
  expect(restricted()).toEqual([false, true, false]);
  expect(chests[1].serialize().components).toEqual({ uniqueActivation: { restricted: true } });

  // Once the activated chest and box are gone, the next chest can open.
  for (const col of [0, 3]) {
    const entity = board.at(0, col);
    board.cell(0, col).setEntity(null);
    board.world.pushState(RemoveSystem.STATE, { entity });
    board.run();
  }
  expect(restricted()).toEqual([false, false, false]);
  expect(activate(1)).toBe(true);
});
