import { expect, test } from 'vitest';
import { mergeItemsEnum } from '#scripts/configs/merge/mergeItemsEnum';
import { type MergeLine, mergeItemsLines } from '#scripts/configs/merge/mergeItemsLines';
import { toLook } from './brush';
import { everyday } from './everyday';
import { itemLooks, itemRows } from './items';
import { trades } from './trades';

const lines = Object.keys(mergeItemsLines) as MergeLine[];
const always = [...Object.keys(everyday), ...Object.keys(trades)] as MergeLine[];

/** Lines that come to the board together, by event. */
const visits: Record<string, RegExp> = {
  halloween: /pumpkin|cauldron|halloween/,
  christmas: /xmas/,
  thanksgiving: /^(pumpkin|.*thanksgiving)/,
  'swim day': /pool-pump|swim-ring/,
  'office party': /^fruit|cocktail|blender/,
  'garden party': /vinyl|^note|djconsole/,
  'lunar new year': /cny/,
  gallery: /^paint-tin|^palette|patrick|photo/,
  'gallery 2025': /artGallery2025/,
  easter: /easter/,
  'makeover 1': /makeover1|casket/,
  // These two begin even while a gallery is open.
  'makeover 2': /makeover2|casket|paint-tin|palette|photo/,
  'makeover 3': /makeover3|casket|paint-tin|palette|photo/,
  'makeover of Rudur 1': /makeoverrudur1/,
  'makeover of Rudur 2': /makeoverrudur2/,
  'makeover of Rudur 3': /makeoverrudur3/,
  passes: /pass-/,
  'cat orders': /petshop|cattoy|prizebox/,
  'cake orders': /rudursoven|rudurscake|longorder-box/,
  'toy orders': /evagift|evatoys/,
  'event boxes': /^event-.*box|boardgame/,
  'new year': /ny-/,
};

test('every item has a picture, and no line has more pictures than items', () => {
  const looks = itemLooks();
  expect(Object.keys(mergeItemsEnum).filter((name) => !looks[name])).toEqual([]);
  const lengths = lines.map((line) => [line, itemRows[line].length]);
  expect(lengths).toEqual(lines.map((line) => [line, mergeItemsLines[line].length]));
});

test('each item line belongs to a visit or is always there', () => {
  const homeless = lines.filter(
    (line) => !always.includes(line) && !Object.values(visits).some((visit) => visit.test(line)),
  );
  expect(homeless).toEqual([]);
});

test('no picture repeats on any board', () => {
  // A repeat among the items that are always there is found in every event, but named once.
  const repeats = new Set<string>();
  for (const visit of Object.values(visits)) {
    const seen = new Map<string, string>();
    for (const line of lines.filter((name) => always.includes(name) || visit.test(name)))
      for (const [index, entry] of itemRows[line].entries()) {
        const look = JSON.stringify(toLook(entry).layers);
        const item = `${line} ${index + 1}`;
        if (seen.has(look)) repeats.add(`${item} = ${seen.get(look)}`);
        seen.set(look, item);
      }
  }
  expect([...repeats]).toEqual([]);
});
