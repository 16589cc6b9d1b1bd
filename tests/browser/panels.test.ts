import { afterEach, expect, test } from 'vitest';
import { type OpenPage, openPage, tapWhenStill } from './page';

let open: OpenPage;
afterEach(() => open.close());

async function shoot(name: string) {
  const { width } = open.page.viewportSize()!;
  if (process.env.SHOTS)
    await open.page.screenshot({ path: `${process.env.SHOTS}/panels-${name}-${width}.png` });
}

const asked = () => open.page.evaluate(() => window.panels.asked);

async function tap(path: string) {
  const find = () => open.page.evaluate((path) => window.panels.placeOf(path), path);
  await tapWhenStill(open.page, find);
}

test.each([
  [844, 390],
  [1024, 768],
])('the panels around the board react to taps at %i × %i', async (width, height) => {
  open = await openPage('/tests/browser/pages/panels.html', { width, height });
  await open.page.waitForFunction(() => window.panels);
  // Only for the screenshot.
  await open.page.evaluate(() => window.panels.say('pop-up-field-full', 'inventory'));
  await shoot('all');

  await tap('items/design-tool-6/row/item/picture');
  await expect.poll(asked).toEqual(['showMergeItemLineWindow']);
  await tap('items/design-tool-6/row/actions/sale');
  // Of the three orders, "task-3" comes first, as all of its items are there.
  await tap('column/view/content/orders/order');
  await tap('column/view/content/top/storage/bag');
  await expect.poll(asked).toEqual(['showMergeItemLineWindow', 'sale', 'task-3', 'storage']);

  await open.page.evaluate(() => window.panels.offer());
  await open.page.waitForFunction(() => window.panels.canBuy());
  await shoot('offer');
  await tap('slots/slotOffer/bubble');
  await expect.poll(asked).toContain('buyInventorySlot');
  expect(open.errors).toEqual([]);
});
