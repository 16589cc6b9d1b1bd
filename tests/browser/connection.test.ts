import sharp from 'sharp';
import { afterEach, expect, test } from 'vitest';
import { readyPlayer } from '#platform/page/readyPlayer';
import { rooms } from '#scripts/configs/meta/rooms';
import type { Hand } from '#tools/play/Hand';
import { settle } from '#tools/play/walk';
import { opens } from './opens';
import { openHand } from './page';

let hand: Hand;
afterEach(() => hand.page.context().close());

const QUERY = '?screen=room&room=officeStudio';

/** Nothing is left to do in the studio but to leave it. */
function leaver() {
  const player = readyPlayer(rooms.officeStudio, { money: 0, done: 17, staysAtLevel: true });
  Object.assign(player.rooms!['ready']!, {
    tasksHalfAwardReceived: true,
    tasksAwardReceived: true,
    tasksComplete: true,
    completed: true,
    openNewRoomTaskCompleted: true,
  });
  return JSON.stringify(player);
}

/** The curtain lies there, too, so it isn't enough that the window is open. */
async function seesGreenButton() {
  await hand.waitFor('game.window() === "connectionError"');
  await hand.run(2);
  const { x, y } = (await hand.find('controls/button'))!;
  const { SHOTS } = process.env;
  const picture = sharp(await hand.photograph(SHOTS && `${SHOTS}/connection.png`)).removeAlpha();
  const [red, green, blue] = await picture
    .extract({ left: x, top: y + 14, width: 1, height: 1 })
    .raw()
    .toBuffer();
  expect(green).toBeGreaterThan(1.2 * Math.max(red!, blue!));
}

test('a room that is out of reach says so, and is entered when the connection is back', async () => {
  hand = await openHand(QUERY, { session: { [QUERY]: leaver() }, isSeen: true });
  await settle(hand);
  await opens(hand, 'journal/button', 'journal');
  await hand.page.context().setOffline(true);
  await hand.tap('Open it!');
  await seesGreenButton();
  await hand.page.context().setOffline(false);
  await hand.tap('Try Again');
  await hand.waitFor(`game.room() === ${rooms.richladyGarden} && game.scene() === 'main'`);
  await settle(hand);
  await opens(hand, 'Canvas/InterfaceComponent/openTasks', 'tasksList');
});

test('a language that was out of reach comes by itself when the connection is back', async () => {
  hand = await openHand(QUERY, { isSeen: true });
  await settle(hand);
  await opens(hand, 'InterfaceComponent/settings', 'settings');
  await opens(hand, 'Language', 'selectLanguage');
  await hand.page.context().setOffline(true);
  await hand.tap('Deutsch');
  await hand.run(3);
  await hand.page.context().setOffline(false);
  await hand.waitFor('game.texts().includes("Spielen")');
});
