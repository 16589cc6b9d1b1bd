import { afterEach, expect, test } from 'vitest';
import { type OpenPage, openPage, tapWhenStill } from './page';

const MONEY = 1;

let open: OpenPage;
afterEach(() => open.close());

async function openHud(width: number, height: number, room = 'officeFrontYard') {
  open = await openPage(`/tests/browser/pages/hud.html?room=${room}`, { width, height });
  await open.page.waitForFunction(() => window.hud);
}

async function shoot(name: string) {
  const { width } = open.page.viewportSize()!;
  if (!process.env.SHOTS) return;
  await open.page.waitForTimeout(900);
  await open.page.screenshot({ path: `${process.env.SHOTS}/hud-${name}-${width}.png` });
}

const asked = () => open.page.evaluate(() => window.hud.asked);

async function tap(path: string) {
  const find = () => open.page.evaluate((path) => window.hud.placeOf(path), `InterfaceComponent/${path}`);
  await tapWhenStill(open.page, find);
}

test.each([
  [844, 390],
  [1024, 768],
])('buttons around a room react to taps, and a task pays its reward at %i × %i', async (width, height) => {
  await openHud(width, height);
  await shoot('room');
  const buttons = {
    settings: 'showSettingsWindow',
    'counters/crystals': 'showShopWindow',
    'counters/energy': 'showEnergyShopWindow',
    'counters/experience': 'showPlayerLevelWindow',
    'journal/button': 'showJournalWindow',
    shop: 'showMergeShopWindow',
    openTasks: 'showMetaTasksWindow',
    playMerge: 'sceneManagerChangeScene',
  };
  for (const path of Object.keys(buttons)) await tap(path);
  await expect.poll(asked).toEqual(Object.values(buttons));
  await open.page.evaluate(() => window.hud.pay());
  await shoot('reward');
  // The page's player began with 1250.
  await expect.poll(() => open.page.evaluate((id) => window.hud.amountOf(id), MONEY)).toBe(1280);
  expect(open.errors).toEqual([]);
});

test('the room of an event shows its next task', async () => {
  await openHud(844, 390, 'gardenParty');
  await shoot('event');
  expect(await open.page.evaluate(() => window.hud.hasTaskIcon())).toBe(true);
  expect(open.errors).toEqual([]);
});
