import { expect, test } from 'vitest';
import { LAYER_FLOOR } from '../../entities/Entity';
import { boardFrom } from '../../testing';
import { EntityFinder, type EntityQuery } from './EntityFinder';
import {
  CompositeTutorialStepCondition,
  HasEmptyCellTutorialStepCondition,
  HasEntityTutorialStepCondition,
  InputTutorialStepCondition,
} from './TutorialStepCondition';

const entities = {
  rug: { layer: LAYER_FLOOR },
  cup: { components: { drag: {}, tap: {} } },
};

const plain = {
  hasEmptyCell: new HasEmptyCellTutorialStepCondition(),
  hasEntity: new HasEntityTutorialStepCondition({ entityFinder: new EntityFinder() }),
  input: new InputTutorialStepCondition(),
};
/** The composite condition knows only the plain ones, not itself. */
const conditions = { ...plain, composite: new CompositeTutorialStepCondition(plain) };

/** Touches the first cell before it checks the condition. */
const check = (text: string, type: keyof typeof conditions, record: object) => {
  const board = boardFrom(text, { entities });
  board.touch(0, 0);
  return conditions[type].check({ type, grid: 'tiles', ...record } as never, board.world);
};

const emptyCell = { type: 'hasEmptyCell', grid: 'tiles' };
const cup = { type: 'hasEntity', grid: 'tiles', entity: { type: 'cup' } };

test.each<[string, string, keyof typeof conditions, object, boolean]>([
  ['a cell with only a rug is empty', 'rug cup', 'hasEmptyCell', {}, true],
  ['a full board has no empty cell', 'cup rug+cup', 'hasEmptyCell', {}, false],
  ['an unknown grid has no empty cell', '.', 'hasEmptyCell', { grid: 'garden' }, false],
  ['an entity below another one is found', '. / rug+cup', 'hasEntity', { entity: { type: 'rug' } }, true],
  ['an entity that is not there is not found', 'cup', 'hasEntity', { entity: { type: 'rug' } }, false],
  ['a touch on any entity counts', 'cup', 'input', { entity: {} }, true],
  ['a touch on another type does not count', 'cup box', 'input', { entity: { type: 'box' } }, false],
  ['all named components are required', 'cup', 'input', { entity: { components: ['drag', 'lock'] } }, false],
  ['a touch on an empty cell does not count', '. cup', 'input', { entity: {} }, false],
  ['a list without conditions is met', '.', 'composite', {}, true],
  ['a list is met if all conditions are', '. cup', 'composite', { conditions: [emptyCell, cup] }, true],
  ['a list is not met if one condition is not', '.', 'composite', { conditions: [emptyCell, cup] }, false],
  ['unknown conditions fail', '.', 'composite', { conditions: [emptyCell, { type: 'composite' }] }, false],
])('%s', (_name, text, type, record, expected) => {
  expect(check(text, type, record)).toBe(expected);
});

test('a condition for input is not met while the input is locked', () => {
  const board = boardFrom('cup', { entities });
  board.touch(0, 0);
  board.world.lockInput();
  expect(conditions.input.check({ type: 'input', entity: {} }, board.world)).toBe(false);
});

test.each<[EntityQuery, string[]]>([
  [{ type: 'cup' }, ['cup']],
  [{}, ['cup', 'box']],
  [{ disabledComponents: ['tap'] }, ['box']],
  // Without `compositeComponentsCondition`, the second list is ignored.
  [{ enabledComponents: ['drag'], disabledComponents: ['tap'] }, ['cup']],
  [{ enabledComponents: ['drag'], disabledComponents: ['tap'], compositeComponentsCondition: true }, []],
])('entities that match %j', (query, expected) => {
  const { grid } = boardFrom('cup box', { entities });
  const found = new EntityFinder().filter(
    grid.filterEntities(() => true),
    query,
  );
  expect(found.map(({ type }) => type)).toEqual(expected);
});
