import { afterEach, expect, test } from 'vitest';
import { config } from '#scripts/configs/config';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { mergeItemsEnum } from '#scripts/configs/merge/mergeItemsEnum';
import type { SavedMergeItem } from '#scripts/legacy/components/saved-data/SavedData';
import type { Hand } from '#tools/play/Hand';
import { openHand, type PageOptions } from './page';

let hand: Hand;
afterEach(() => hand.page.context().close());

const { experienceLevel, money } = resourcesEnum;
const TABLET: PageOptions = { width: 1024, height: 768 };
/** The layer to which the story lifts what the player has to tap. */
const LED_TO = 'CinematicManager/tutorialFrontLayer';

const amountOf = (resource: number) => hand.page.evaluate((id) => window.game.amountOf(id), resource);

/** Returns the distance in units between the tasks button and the text about it. */
const gapBesideTasks = () =>
  hand.page.evaluate((button) => {
    const [words, face] = ['DialogBlock/textField/bubble/words', button].map((name) =>
      window.hand!.find(name)!.worldBoundingBox(),
    );
    return words!.x - face!.x - face!.width;
  }, `${LED_TO}/openTasks`);

test.each([
  ['phone', {}],
  ['tablet', TABLET],
])('on a %s, a player who leaves on the way to the first task is led there again', async (_, size) => {
  // This step of the story leads to the first task.
  const query = '?screen=room&room=officeFrontYard&step=-8';
  hand = await openHand(query, size);
  const before = await amountOf(money);
  for (const target of ['openTasks', 'start']) {
    const isLed = async () => (await hand.find(`${LED_TO}/${target}`)) !== null;
    const follow = () => hand.tapFirst(`${LED_TO}/openTasks`, 'DialogBlock/textField');
    await hand.tryUntil(isLed, follow);
    if (target === 'openTasks') {
      const gap = await gapBesideTasks();
      expect(gap).toBeGreaterThan(0);
      expect(gap).toBeLessThan(100);
    }
    await hand.comeBack(query);
    await hand.tryUntil(isLed, follow);
  }
  await hand.tap(`${LED_TO}/start`);
  await hand.run(6);
  // The price of the task.
  expect(await amountOf(money)).toBe(before - 40);
  expect(hand.faults).toEqual([]);
});

test('a player who leaves during the scene of the swinging lamp can still lead Doravi away', async () => {
  const query = '?screen=room&room=officeStudio&step=1';
  hand = await openHand(query, TABLET);
  const doravi = 'furniture/items/Character_Doravi';
  const isInDanger = async () => (await hand.find('dangerZone')) !== null;
  await hand.hear();
  await hand.comeBack(query);
  expect(await isInDanger()).toBe(true);
  await hand.tryUntil(
    async () => !(await isInDanger()),
    async () => {
      await hand.hear();
      // The place of a character is that of the feet.
      const { x, y } = (await hand.find(doravi))!;
      await hand.drag({ x, y: y - 40 }, { x: x + 260, y: y - 40 });
      await hand.run(4);
    },
  );
  await hand.comeBack(query);
  expect(await isInDanger()).toBe(false);
  await hand.tryUntil(
    async () => (await hand.find(`${LED_TO}/openTasks`)) !== null,
    () => hand.tapFirst('DialogBlock/textField'),
  );
  expect(hand.faults).toEqual([]);
});

/** Puts a stool into each free cell of the first rows. */
function fill(items: Record<string, SavedMergeItem>, rows: number): void {
  const taken = new Set(Object.values(items).map(({ state }) => `${state?.x} ${state?.y}`));
  for (let y = 0; y < rows; y++)
    for (let x = 0; x < 10; x++)
      if (!taken.has(`${x} ${y}`)) {
        const uid = `stool ${x} ${y}`;
        items[uid] = {
          uid,
          id: mergeItemsEnum['shop-furniture-1'],
          place: config.merge.places.field,
          state: { x, y },
        };
      }
}

/** Opens the board for a player who hasn't had this lesson, and waits until it begins. */
async function learn(
  lesson: string,
  level: number,
  prepare = (_items: Record<string, SavedMergeItem>) => {},
) {
  hand = await openHand('?screen=merge');
  await hand.run(4);
  await hand.change(({ mergeGames, resources }) => {
    const board = mergeGames!['main']!;
    board.completedTutorials = board.completedTutorials!.filter((key) => key !== lesson);
    resources![experienceLevel] = level;
    prepare(board.items!);
  });
  await hand.tryUntil(
    async () => (await hand.find('Canvas/hand')) !== null,
    // The rewards for the new levels come first, and some lessons are about an item in the storage.
    () => hand.tapFirst('Take It', 'storage/bag'),
  );
}

test('once an item is selected, the selling lesson points to the button that sells it', async () => {
  await learn('sell', 2);
  await hand.tap([0, 1]);
  await hand.waitFor(`(({ x, y }, hand) => hand && Math.hypot(hand.x - x, hand.y - y) < 80)(
    game.placeOf("actions/sale") ?? {}, game.placeOf("Canvas/hand"))`);
  await hand.tap('actions/sale');
  await hand.run(2);
  expect((await hand.board())[0]![1]).toBe('');
  expect(await hand.find('Canvas/hand')).toBeNull();
  expect(hand.faults).toEqual([]);
});

test('the inventory can be opened as soon as its lesson begins on a full board', async () => {
  await learn('inventory', 3, (items) => fill(items, 7));
  await hand.tap('rightBlock/inventory');
  await hand.waitFor('game.window() === "inventoryMetaWindow"');
  expect(hand.faults).toEqual([]);
});

test('in the chest lesson, the dialog does not cover a chest that lands at the bottom of the board', async () => {
  await learn('chest', 5, (items) => {
    fill(items, 6);
    items['chest'] = { uid: 'chest', id: mergeItemsEnum['chest-1'], place: config.merge.places.storage };
  });
  await hand.waitFor('game.placeOfWords("Doravi")');
  const place = [6, (await hand.board())[6]!.indexOf('chest-1')] as const;
  // Doravi's figure stands on the lower edge of the dialog.
  const [speaker, chest] = [await hand.find('Doravi'), await hand.find(place)];
  expect(chest!.y - speaker!.y).toBeGreaterThan(100);
  await hand.tryUntil(
    async () => (await hand.find('Doravi')) === null,
    () => hand.tap(place),
  );
  expect(hand.faults).toEqual([]);
});
