import { afterEach, expect, test } from 'vitest';
import { type OpenPage, openPage, passFrame, setClock, tapWhenStill } from './page';

let open: OpenPage;
afterEach(() => open.close());

const tapAnywhere = () => open.page.touchscreen.tap(300, 60);

async function tap(path: string) {
  const look = () => open.page.evaluate((path) => window.dialog.placeOf(path), path);
  await tapWhenStill(open.page, look);
}

const screen = () =>
  open.page.evaluate(() => {
    const { speaker, words, mayGoOn } = window.dialog;
    return { speaker: speaker(), words: words(), mayGoOn: mayGoOn() };
  });
async function nextFrame() {
  await passFrame(open.page);
  return screen();
}
const ended = () => open.page.evaluate(() => window.dialog.ended);
const isOpen = () => open.page.evaluate(() => window.dialog.isOpen());

async function shoot(name: string) {
  const { width } = open.page.viewportSize()!;
  if (process.env.SHOTS)
    await open.page.screenshot({ path: `${process.env.SHOTS}/dialog-${name}-${width}.png` });
}

test.each([
  [844, 390],
  [1024, 768],
])('the player can continue, speed up and skip a dialog at %i × %i', async (width, height) => {
  open = await openPage('/tests/browser/pages/dialog.html', { width, height });
  await open.page.waitForFunction(() => window.dialog);
  await expect.poll(isOpen).toBe(false);
  await open.page.evaluate(() => window.dialog.play('dialog_room0_mailbox'));
  await expect
    .poll(screen)
    .toEqual({ speaker: ['Doravi'], words: 'The new mailbox works! We have mail already!', mayGoOn: true });
  await shoot('first');
  await tapAnywhere();
  await expect.poll(screen).toEqual({ speaker: ['Rirov'], words: 'Fan mail?', mayGoOn: true });
  await setClock(open.page, 'stop');
  await tapAnywhere();
  // The next sentence is still being written. Another tap shows all of it.
  await expect
    .poll(nextFrame)
    .toMatchObject({ words: expect.stringMatching(/^A pizza.*[^.]$/), mayGoOn: false });
  await tapAnywhere();
  expect(await nextFrame()).toMatchObject({ words: expect.stringMatching(/enough\.$/), mayGoOn: true });
  await setClock(open.page, 'goOn');
  await shoot('long');
  await tap('CinematicManager/dialogManager/skip');
  await expect.poll(ended).toEqual(['dialog_room0_mailbox']);
  await expect.poll(isOpen).toBe(false);

  // A narrow dialog beside a button, to which a pointer is shown.
  await open.page.evaluate(() => {
    const request = { isUnskippable: true, width: 1440, anchor: 0, withTarget: true };
    window.dialog.play('dialog_room0_entrance_part_3', request);
    window.dialog.point({ state: true, position: { x: 860, y: -380 } });
  });
  await expect.poll(screen).toMatchObject({ words: expect.stringMatching(/boxes!$/) });
  await shoot('narrow');
  expect(open.errors).toEqual([]);
});

test('effects play to their end', async () => {
  open = await openPage('/tests/browser/pages/dialog.html');
  await open.page.waitForFunction(() => window.dialog);
  await open.page.evaluate(() => {
    const { show } = window.dialog;
    show('furnitureSpawn', { pos: { x: -300, y: -200 } });
    const [pos, target] = [
      { x: 300, y: 300 },
      { x: 2100, y: 900 },
    ];
    show('trailParticle', { pos, target, subType: 'roomBeautyStar', isWorldPos: true });
    show('trailParticle', { pos: target, target: pos, subType: 'money', isWorldPos: true, scale: 1.5 });
  });
  await shoot('effects');
  await expect.poll(ended).toEqual(['furnitureSpawn', 'trailParticle', 'trailParticle']);
  expect(open.errors).toEqual([]);
});
