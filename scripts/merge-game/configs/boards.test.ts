import {
  ActivationInputHandler,
  type Cell,
  type EmitComponent,
  RemoveOnEmitComponent,
} from '@quorvane/tesselix/engine';
import { expect, test } from 'vitest';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import type { MergeItemName } from '#scripts/configs/merge/mergeItemsEnum';
import { mergeItemsLines } from '#scripts/configs/merge/mergeItemsLines';
import { itemName } from './items/defineItem';
import type { ItemDefinition } from './items/ItemDefinition';
import { MergeEntitiesConfig } from './MergeEntitiesConfig';
import { MainGameConfig } from './main/MainGameConfig';
import { NewYearGameConfig } from './newYear/NewYearGameConfig';
import { type PlayedBoard, play, playStart } from './play.fixture';

const items = Object.entries(MergeEntitiesConfig) as [MergeItemName, ItemDefinition][];

const placesOf = ({ board }: PlayedBoard, type: string, webbed = false): Cell[] =>
  board.grid.cells
    .flat()
    .filter(
      (cell) => cell.getEntity()?.type === type && cell.getEntity()?.hasEnabledComponent('lock') === webbed,
    );

/** Drags a free item onto one of the same type under a web. */
function mergeIntoWeb(played: PlayedBoard, type: string): void {
  const [from] = placesOf(played, type);
  const [to] = placesOf(played, type, true);
  expect([from, to], played.board.text).not.toContain(undefined);
  played.board.drop([from.row, from.col], [to.row, to.col]);
}

test('the first lesson of the main board leads to the first order', () => {
  const played = playStart(MainGameConfig);
  const { board } = played;
  expect(board.grid.cells.flat().filter((cell) => cell.isEmpty)).toHaveLength(0);

  // The only two free items are boxes of the first level.
  board.drop([3, 5], [3, 4]);
  mergeIntoWeb(played, 'design-box-2');
  mergeIntoWeb(played, 'design-box-3');
  const [box] = placesOf(played, 'design-box-4');
  expect([box.row, box.col]).toEqual([2, 4]);

  // The lesson makes the first tap give just this.
  box
    .getEntity()
    ?.getComponent<EmitComponent>('emitOnTap')
    ?.setEntityProbabilities({ 'design-tool-1': { amount: 1 } });
  board.tap(2, 4);
  mergeIntoWeb(played, 'design-tool-1');
  mergeIntoWeb(played, 'design-tool-2');
  const [order] = MainGameConfig.tasks.officeFrontYard[0];
  expect(Object.keys(order.parts).map((part) => placesOf(played, part).length)).toEqual([1]);
});

test('the first lesson of the new year board leads to the first order', () => {
  const played = playStart(NewYearGameConfig);
  const { board } = played;
  // The free box merges with the one under a web, and the new one with the next.
  board.drop([2, 4], [3, 4]);
  board.drop([3, 4], [3, 5]);
  expect(board.at(3, 5).type).toBe('ny-decorbox-3');
  board
    .at(3, 5)
    .getComponent<EmitComponent>('emitOnTap')
    ?.setEntityProbabilities({ 'ny-decor-1': { amount: 1 } });
  board.tap(3, 5);
  mergeIntoWeb(played, 'ny-decor-1');
  mergeIntoWeb(played, 'ny-decor-2');
  const [order] = NewYearGameConfig.tasks.christmasCourtyard[0];
  expect(order.parts).toEqual({ 'ny-decor-3': 1 });
  expect(placesOf(played, 'ny-decor-3')).toHaveLength(1);
});

test('every line merges from its first level up to its last', () => {
  const lines = Object.entries(mergeItemsLines) as [keyof typeof mergeItemsLines, readonly number[]][];
  for (const [line, ids] of lines) {
    for (let level = 1; level < ids.length; level++) {
      const type = itemName(line, level);
      // Some lines, such as card packs, don't merge at all.
      if (!MergeEntitiesConfig[type].mergeIn) continue;
      const { board } = play(`${type} ${type} . . . . . .`);
      board.drop([0, 0], [0, 1]);
      expect(board.at(0, 1).type, type).toBe(itemName(line, level + 1));
    }
  }
});

test('every generator gives all it has, and then leaves or fills up again', () => {
  const generators = items.filter(([, item]) => item.generator && item.generator.generatorType !== 'auto');
  expect(generators.length).toBeGreaterThan(200);
  for (const [name, { generator }] of generators) {
    const {
      maxGenerationCount = 0,
      maxGenerationCountToRemove,
      generateOnRemove,
      entities,
    } = generator ?? {};
    const { board, wait, tapFirst } = play(`${name} . . .`);
    const given = Array.from({ length: maxGenerationCount }, tapFirst).flat();
    expect(given, name).toHaveLength(maxGenerationCount);
    expect(Object.keys(entities ?? {}), name).toEqual(expect.arrayContaining([...new Set(given)]));
    if (maxGenerationCountToRemove) {
      const replacement = Object.keys(generateOnRemove ?? {});
      expect(
        board.grid.cells[0][0].entities.map(({ type }) => type),
        name,
      ).toEqual(replacement);
      continue;
    }
    expect(tapFirst(), name).toEqual([]);
    // Each update restores at most one part of the charge.
    for (let part = 0; part < maxGenerationCount; part++) wait(60_000);
    expect(tapFirst(), name).toHaveLength(1);
  }
});

test('an automatic generator puts items into the cells around it, and uses no energy', () => {
  const { board, purse } = play('. . . . / . solar-9 . . / . . . money-1');
  const energy = purse.get(resourcesEnum.energy);
  // The generator works whenever something is dropped, and gives two items at once.
  board.drop([2, 3], [0, 3]);
  const cells = board.grid.cells.flat();
  expect(cells.filter((cell) => cell.getEntity()?.type.startsWith('energy'))).toHaveLength(2);
  expect(purse.get(resourcesEnum.energy)).toBe(energy);
});

test('a chest opens after its time, and the first one gives what its preset lists', () => {
  const { board, wait, tapFirst } = play('chest-1 . . .');
  board.input({ type: ActivationInputHandler.INPUT_TYPE_ACTIVATE });
  wait(419_000);
  expect(board.at(0, 0).type).toBe('chest-1');
  wait(1000);
  expect(board.at(0, 0).type).toBe('open-chest-1');

  board.touch(0, 0);
  const found = Array.from({ length: 5 }, tapFirst).flat();
  expect(board.cell(0, 0).isEmpty).toBe(true);
  expect(found).toHaveLength(5);
  // The preset lists six items, and the chest gives five of them.
  const listed = ['design-box-1', 'energy-1', 'garden-box-1', 'garden-box-1', 'ruby-1', 'ruby-1'];
  for (const type of found) {
    expect(listed).toContain(type);
    listed.splice(listed.indexOf(type), 1);
  }
});

test('a used money case no longer merges', () => {
  const { board } = play('money-case-1 money-case-1 . . . . . .');
  board.touch(0, 0);
  expect(board.at(0, 0).getComponent(RemoveOnEmitComponent.KEY)?.currentEmitCount).toBe(1);
  board.drop([0, 0], [0, 1]);
  expect(board.text).not.toContain('money-case-2');
});

test('a closed item of an event opens when it gets what it asks for, and the next round follows', () => {
  const { board, tapFirst } = play('closed-easter-basket-1 easter-egg-1 . . . . . .');
  board.drop([0, 1], [0, 0]);
  expect(board.at(0, 0).type).toBe('open-easter-basket-1');
  for (let tap = 0; tap < 4; tap++) tapFirst();
  expect(board.at(0, 0).type).toBe('closed-easter-basket-2');
});

test.each([
  ['a tool burns, and the cold fireplace becomes a warm one', 'design-tool-8', 'xmas2024-fireplace-2'],
  [
    'a box doesn’t burn, as it may be the only one; it takes the fireplace’s cell',
    'design-box-4',
    'design-box-4',
  ],
])('in the fireplace %s', (_what, thing, found) => {
  const { board } = play(`xmas2024-fireplace-1 ${thing} . . . .`);
  board.drop([0, 1], [0, 0]);
  expect(board.at(0, 0).type).toBe(found);
});

test('collecting pays what the item is worth', () => {
  const { board, purse, tapFirst } = play('money-6 . .');
  tapFirst();
  expect(purse.get(resourcesEnum.money)).toBe(63);
  expect(board.cell(0, 0).isEmpty).toBe(true);
});
