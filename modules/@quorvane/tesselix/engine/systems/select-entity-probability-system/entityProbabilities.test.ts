import { expect, test } from 'vitest';
import { boardFrom } from '../../testing';
import type { EmitComponent } from '../emit-system/EmitComponent';
import { EmitSystem } from '../emit-system/EmitSystem';
import { OnTapEmitProducer } from '../emit-system/emit-producers/EmitProducer';
import { EmptyCellEmitTargetStrategy } from '../emit-system/emit-target-strategies/EmitTargetStrategy';
import { TapInputHandler, TapSystem } from '../tap-system/TapSystem';
import {
  OnEmitUpdateEntityProbabilitySystem,
  UpdateSelectableEntityProbabilityInputHandler,
  UpdateSelectableEntityProbabilitySystem,
} from '../update-entity-probability-system/UpdateEntityProbabilitySystem';
import {
  SelectableEntityProbabilityComponent,
  SelectEntityProbabilityInputHandler,
  SelectEntityProbabilityOnTapSystem,
  SelectEntityProbabilitySystem,
} from './SelectEntityProbabilitySystem';

const candidates = { cup: { probability: 1 }, pot: { probability: 1, amount: 2 }, jug: { probability: 1 } };
const emit = (type: string) => ({ type: 'random', target: 'emptyCell', entities: { [type]: {} } });

const play = (text: string) =>
  boardFrom(text, {
    world: { entityProbabilityPreset: { preset: { chest: [{ cup: { amount: 3 } }, { pot: {} }] } } },
    entities: {
      shop: { components: { tap: {}, emitOnTap: emit('chest') } },
      chest: {
        components: {
          emitOnTap: emit('dust'),
          updateEntityProbabilityOnEmit: { emitComponent: 'emitOnTap' },
        },
      },
      box: {
        components: {
          tap: {},
          emitOnRemove: { type: 'random', target: 'emptyCell' },
          selectableEntityProbability: {
            emitComponent: 'emitOnRemove',
            entities: candidates,
            entityList: ['pot', 'cup'],
          },
        },
      },
      stone: { components: { tap: {} } },
    },
    handlers: () => [
      new TapInputHandler(),
      new SelectEntityProbabilityInputHandler(),
      new UpdateSelectableEntityProbabilityInputHandler(),
    ],
    rules: ({ world, entitySystem }) => [
      new TapSystem(world),
      new SelectEntityProbabilityOnTapSystem(world),
      new SelectEntityProbabilitySystem(world),
      new UpdateSelectableEntityProbabilitySystem(world),
      new EmitSystem(world, entitySystem, {
        producers: [new OnTapEmitProducer()],
        strategies: { emptyCell: new EmptyCellEmitTargetStrategy() },
      }),
      new OnEmitUpdateEntityProbabilitySystem(world),
    ],
  });

test('the first chests get the preset tables, later ones keep their own', () => {
  const board = play('shop . . .');
  for (let i = 0; i < 3; i++) board.tap(0, 0);
  const tables = [1, 2, 3].map((col) => board.at(0, col).getComponent<EmitComponent>('emitOnTap'));
  expect(tables.map((table) => Object.keys(table?.entities ?? {}))).toEqual([['cup'], ['pot'], ['dust']]);
  // Preset tables are saved as a whole, since the chest's configuration lacks them.
  expect(tables.map((table) => table?.persistentState)).toEqual([true, true, false]);
});

test('a tap on a box shows the offer, and the pick is all that the box will emit', () => {
  const board = play('box');
  const box = board.at(0, 0);
  const offer = () => {
    board.tap(0, 0);
    return board.state(SelectEntityProbabilitySystem.STATE_SELECT_ENTITY_PROBABILITY);
  };
  const pick = (selectedItem: string) => {
    const type = UpdateSelectableEntityProbabilityInputHandler.INPUT_TYPE_UPDATE_ENTITY_PROBABILITY;
    board.input({ type, data: { cell: board.cell(0, 0), entity: box, selectedItem } });
    const { entities } = box.getComponent<EmitComponent>('emitOnRemove') as EmitComponent;
    return Object.entries(entities).map(([name, { amount }]) => `${name} ${amount}`);
  };
  expect(offer()).toMatchObject({ entities: ['pot', 'cup'], preselectEntity: null, entity: box });
  expect(pick('cup')).toEqual(['cup 1']);
  expect(pick('pot')).toEqual(['pot 2']);
  // Neither a type that wasn't drawn nor one that doesn't exist can be picked.
  expect(pick('jug')).toEqual(['pot 2']);
  expect(pick('gold')).toEqual(['pot 2']);
  expect(offer()?.preselectEntity).toBe('pot');
});

test('the choice can also be requested by an input, but only for an item that has one', () => {
  const board = play('box stone');
  const type = SelectEntityProbabilityInputHandler.INPUT_TYPE_SELECT_ENTITY_PROBABILITY;
  const offering = [0, 1].map((col) => {
    board.input({ type, data: { cell: board.cell(0, col), entity: board.at(0, col) } });
    return board.state(SelectEntityProbabilitySystem.STATE_SELECT_ENTITY_PROBABILITY)?.entity ?? null;
  });
  expect(offering).toEqual([board.at(0, 0), null]);
});

test('the offer is drawn once, without duplicates, and stays the same after loading', () => {
  const options = { entities: candidates, selectableEntitiesCount: 2 };
  const drawn = new SelectableEntityProbabilityComponent(options);
  expect(new Set(drawn.entities).size).toBe(2);
  const saved = JSON.parse(JSON.stringify(drawn.serialize()));
  for (let i = 0; i < 9; i++) {
    const loaded = new SelectableEntityProbabilityComponent({ ...options, ...saved });
    expect(loaded.entities).toEqual(drawn.entities);
  }
  const all = new SelectableEntityProbabilityComponent({ ...options, selectableEntitiesCount: 9 });
  expect([...all.entities].sort()).toEqual(['cup', 'jug', 'pot']);
});
