import { expect, test } from 'vitest';
import { config } from '#scripts/configs/config';
import type { MergeItemDefinitions } from './MergeItemDefinition';
import { MergeHelper } from './mergeHelper';

const { generator, webBox, base, chest } = config.merge.types;
const outputs = (...names: string[]) => Object.fromEntries(names.map((name) => [name, { probability: 50 }]));

const definitions: MergeItemDefinitions = {
  'design-tool-1': { entityType: 'base', entityLine: 'design-tool', level: 1 },
  'design-box-1': { entityType: 'base', entityLine: 'design-box', level: 1 },
  'design-box-5': {
    entityType: 'generator',
    entityLine: 'design-box',
    level: 5,
    generator: { entities: outputs('design-tool-1', 'design-box-1'), generateOnRemove: outputs('chest-1') },
  },
  'design-web-box': {
    entityType: 'webBox',
    entityLine: 'design-web-box',
    level: 1,
    webBox: { entities: outputs('design-tool-1', 'chest-1') },
    chargeable: { generateOnRemove: outputs('design-box-5') },
  },
  'chest-1': { entityType: 'chest', entityLine: 'chest', level: 1, chest: { openType: 'open-chest-1' } },
  'open-chest-1': { entityType: 'chest', entityLine: 'open-chest', level: 1 },
  'pinata-1': { entityType: 'generator', entityLine: 'pinata', level: 1 },
  'closed-blender-1': { entityType: 'base', entityLine: 'closed-blender', level: 1 },
};

const helper = new MergeHelper(definitions);

test('items are found by number or name; a number as text is a name, and unknown items have no type', () => {
  const id = config.merge.items['design-box-5'] as number;
  expect([helper.getMergeItemName(id), helper.getMergeItemName(String(id))]).toEqual([
    'design-box-5',
    String(id),
  ]);
  expect(helper.getMergeItemConfig(id)).toBe(definitions['design-box-5']);
  expect(['toString', 'nothing', 123_456].map((item) => helper.getMergeItemTypeById(item))).toEqual(
    Array(3).fill(undefined),
  );
});

test('the number at the end of a name is read, and -1 stands for none', () => {
  expect([helper.parseLastNumber('money-3'), helper.parseLastNumber('design-web-box')]).toEqual([3, -1]);
});

test('a line that contains a generator has its type, and selling its items usually needs a confirmation', () => {
  expect([helper.getMergeItemLineType('design-box'), helper.getMergeItemLineType('no line')]).toEqual([
    generator,
    false,
  ]);
  // Only the first item of this line is ever shown.
  expect(helper.getMergeItemLine('closed-blender-1')).toHaveLength(1);
  expect(helper.getMergeItemLine('nothing')).toBe(false);
  // A piñata is a generator, too, but its line is exempt.
  const asks = ['design-box-1', 'pinata-1', 'design-tool-1', null].map((item) =>
    helper.isSellConfirmationNeeded(item),
  );
  expect(asks).toEqual([true, false, false, false]);
});

test('the helper finds what an item generates or turns into, and which items generate a line', () => {
  const ids = (type: number, onlyBase?: boolean) =>
    helper.getMergeItemGenerateItems('design-web-box', type, onlyBase).map(({ id }) => id);
  expect([ids(webBox), ids(webBox, false), ids(base)]).toEqual([
    ['design-tool-1'],
    ['design-tool-1', 'chest-1'],
    [],
  ]);
  // The web box is only listed because it turns into a generator of the line.
  expect(helper.getMergeItemsGenerators('design-tool-1')).toEqual({
    'design-box': ['design-box-5'],
    'design-web-box': ['design-web-box'],
  });
  // A generator isn't listed for its own line.
  expect(helper.getMergeItemsGenerators('design-box-1')).toEqual({ 'design-web-box': ['design-web-box'] });
  expect([helper.getMergeItemTypeById('chest-1'), helper.getMergeItemAfterChanging('chest-1')]).toEqual([
    chest,
    'open-chest-1',
  ]);
  // The lines of what a chest or a charged item turns into are removed.
  expect(helper.removeOpenedChestsFromItemsList({ chest: 1, 'open-chest': 2, 'design-box': 3 })).toEqual({
    chest: 1,
  });
});

test('an opened chest, whose level is 0, tells what comes out of it', () => {
  const generates = { entities: outputs('money-1') };
  const opened = { entityType: 'generator', entityLine: 'open-chest', level: 0, generator: generates };
  const chests = new MergeHelper({ 'open-chest-1': opened });
  const drops = chests.getMergeItemGenerateItems('open-chest-1', generator, false);
  expect(drops).toEqual([{ id: 'money-1', probability: 50 }]);
});

test('rewards for discovered items leave out those already given', () => {
  const [fourth, fifth] = [4, 5].map((level) => config.merge.items[`design-tool-${level}`] as number);
  const all = helper.getRewardsForOpenedMergeItems('design-tool', null, []);
  expect(Object.keys(all).map(Number)).toEqual(expect.arrayContaining([fourth, fifth]));
  const open = helper.getRewardsForOpenedMergeItems('design-tool', [fourth, fifth], [fourth]);
  expect(Object.keys(open).map(Number)).toEqual([fifth]);
});
