import { expect, test } from 'vitest';
import { boardFrom } from '../../testing';
import { EntityFinder, type EntityQuery } from './EntityFinder';
import {
  CompositeTutorialStepCondition,
  HasEmptyCellTutorialStepCondition,
  HasEntityTutorialStepCondition,
  InputTutorialStepCondition,
} from './TutorialStepCondition';

const entities = {
  rug: { layer: 3 },
  cup: { components: { drag: {}, tap: {} } },
};

const plain = {
  hasEmptyCell: new HasEmptyCellTutorialStepCondition(),
  hasEntity: new HasEntityTutorialStepCondition({ entityFinder: new EntityFinder() }),
  input: new InputTutorialStepCondition(),
};
const conditions = { ...plain, composite: new CompositeTutorialStepCondition(plain) };

const check = (text: string, type: keyof typeof conditions, record: object) => {
  const board = boardFrom(text, { entities });
  board.touch(0, 0);
  return conditions[type].check({ type, grid: 'tiles', ...record } as never, board.world);
};

const emptyCell = { type: 'hasEmptyCell', grid: 'tiles' };
const noCup = { type: 'hasEntity', grid: 'tiles', entity: { type: 'cup' } };

test.each<[string, string, keyof typeof conditions, object, boolean]>([
  ['a rug leaves its cell empty', 'rug cup', 'hasEmptyCell', {}, true],
  ['a full board', 'cup rug+cup', 'hasEmptyCell', {}, false],
  ['no such grid', '.', 'hasEmptyCell', { grid: 'garden' }, false],
  ['something under something else', '. / rug+cup', 'hasEntity', { entity: { type: 'rug' } }, true],
  ['something that is not there', 'cup', 'hasEntity', { entity: { type: 'rug' } }, false],
  ['any touched entity', 'cup', 'input', { entity: {} }, true],
  ['the touched type', 'cup box', 'input', { entity: { type: 'box' } }, false],
  ['the touched components', 'cup', 'input', { entity: { components: ['drag', 'lock'] } }, false],
  ['a touch on nothing', '. cup', 'input', { entity: {} }, false],
  ['no conditions', '.', 'composite', {}, true],
  ['all of them', '. cup', 'composite', { conditions: [emptyCell, noCup] }, true],
  ['one of them not', '.', 'composite', { conditions: [emptyCell, noCup] }, false],
  ['an unknown one', '.', 'composite', { conditions: [emptyCell, { type: 'composite' }] }, false],
])('condition: %s', (_name, text, type, record, expected) => {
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
