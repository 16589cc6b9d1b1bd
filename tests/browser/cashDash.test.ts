import { afterAll, afterEach, expect, test } from 'vitest';
import { boardHand, PATIENCE, type Point } from './boardHand';
import { closeBrowser, type OpenPage, openPage } from './page';

let open: OpenPage;
afterEach(() => open.close());
afterAll(closeBrowser);

const ROOM = '?screen=room&room=officeStudio';
const WINDOW = 'Canvas/windows/window';
const OKAY = `${WINDOW}/footer/footer/controls/button`;
const PASS = `${WINDOW}/free`;
const FIRST_REWARD = `${PASS}/paper/rewardsContent/rewards/zoom/list/strip/levels/level/free/reward`;
const CARD = 'Canvas/layout/middle/leftBlock/column/view/content/cashDashEventTask/cashDashEventTask';
const [CRYSTAL, LEVEL, ENERGY_BAR, CHEST_OF_MONEY] = [2, 24, 3801, 3006];

/** Lets the page live on another day. The days stay when it is opened again. */
function keepCalendar() {
  const Clock = Date;
  const now = () => Clock.now() + Number(sessionStorage.getItem('calendar'));
  class Calendar extends Clock {
    constructor(...args: unknown[]) {
      super(...((args.length ? args : [now()]) as [number]));
    }
    static override now = now;
  }
  window.Date = Calendar as DateConstructor;
}

const goTo = (date: string) =>
  open.page.evaluate((date) => {
    const ahead = Number(sessionStorage.getItem('calendar')) + Date.parse(date) - Date.now();
    sessionStorage.setItem('calendar', String(ahead));
  }, date);

const visit = (query: string) => open.page.goto(new URL(`/${query}`, open.page.url()).href);
const scene = () => open.page.evaluate(() => window.game?.scene());
const windowKey = () => open.page.evaluate(() => window.game?.window() ?? null);
const placeOf = (path: string) => open.page.evaluate((path) => window.game?.placeOf(path), path);
const has = (resource: number) => open.page.evaluate((id) => window.game.has(id), resource);
const tap = ({ x, y }: Point) => open.page.touchscreen.tap(x, y);

/** Taps again as long as something is still on its way. */
const tapUntil = <T>(path: string, look: () => Promise<T>, wanted: T) =>
  expect
    .poll(
      async () => {
        const place = (await look()) === wanted ? null : await placeOf(path);
        if (place) await tap(place);
        return look();
      },
      { ...PATIENCE, interval: 1200 },
    )
    .toBe(wanted);

async function shoot(name: string) {
  if (!process.env.SHOTS) return;
  await open.page.waitForTimeout(1500);
  await open.page.screenshot({ path: `${process.env.SHOTS}/dash-${name}.png` });
}

const readRecord = () => open.page.evaluate((key) => JSON.parse(sessionStorage.getItem(key)!), ROOM);

/** He knows the dice, and has money on his board. */
async function prepare() {
  await expect.poll(readRecord, PATIENCE).toBeTruthy();
  const record = await readRecord();
  record.resources[1] = 0;
  record.events = {
    ...record.events,
    autumnBoardGame: { ended: true, endedAt: '2026-10-31T12:00:00Z', endDate: '2026-11-02T09:00:00Z' },
  };
  for (const x of [0, 1, 2, 3]) {
    const state = { x, y: 3, components: {} };
    record.mergeGames.main.items[`chest-${x}`] = { uid: `chest-${x}`, id: CHEST_OF_MONEY, place: 1, state };
  }
  // Nobody else writes there meanwhile.
  await visit('?screen=title');
  await open.page.evaluate(
    ([key, text]) => sessionStorage.setItem(key!, text!),
    [ROOM, JSON.stringify(record)],
  );
}

/** Crystals, and energy bars that wait for the board. */
async function paid() {
  const { items } = (await readRecord()).mergeGames.main;
  const bars = (Object.values(items) as { id: number }[]).filter(({ id }) => id === ENERGY_BAR);
  return [await has(CRYSTAL), bars.length];
}

test('a week of the cash dash: announced, begun, climbed, paid and over', async () => {
  open = await openPage('/?screen=title');
  await open.page.addInitScript(keepCalendar);
  await visit('?screen=title');
  await goTo('2026-11-01T10:05');
  await visit(ROOM);
  await prepare();

  await visit(ROOM);
  await tapUntil('Canvas/InterfaceComponent/eventIcons/cashDashInfo', windowKey, 'eventTeaserWindow');
  await shoot('sunday');
  await tapUntil(`${WINDOW}/close`, windowKey, null);

  await goTo('2026-11-02T10:05');
  await expect.poll(windowKey, PATIENCE).toBe('cashDashStart');
  await shoot('monday');
  await tapUntil(OKAY, windowKey, null);
  await tapUntil('Canvas/InterfaceComponent/playMerge', scene, 'merge');

  const hand = boardHand(open);
  await hand.ready();
  const collect = async () => {
    const [chest] = await hand.placesOf('money-6');
    if (chest && (await has(LEVEL)) === 0) await hand.tap(chest);
    return has(LEVEL);
  };
  await expect.poll(collect, { ...PATIENCE, interval: 1200 }).toBe(1);
  await hand.ready();
  await shoot('board');
  await tapUntil(CARD, windowKey, 'cashDashBattlePassMain');
  await shoot('pass');
  await tapUntil(FIRST_REWARD, async () => String(await paid()), '500,1');
  await tapUntil(`${PASS}/close`, windowKey, null);

  await goTo('2026-11-04T10:05');
  await expect.poll(windowKey, PATIENCE).toBe('cashDashBattlePassEndRewards');
  await shoot('wednesday');
  await tapUntil(OKAY, windowKey, null);
  await expect.poll(() => placeOf(CARD), PATIENCE).toBeNull();
  await expect.poll(paid, PATIENCE).toEqual([505, 1]);
  // What he had not collected is still his.
  expect(await hand.placesOf('money-6')).toHaveLength(1);

  await visit(ROOM);
  await expect.poll(scene, PATIENCE).toBe('main');
  await open.page.waitForTimeout(5000);
  expect([await windowKey(), await paid(), open.errors]).toEqual([null, [505, 1], []]);
}, 400_000);
