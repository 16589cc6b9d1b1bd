import { afterEach, expect, test } from 'vitest';
import type { Hand } from '#tools/play/Hand';
import { walk } from '#tools/play/walk';
import { openHand } from './page';

let hand: Hand;
afterEach(() => hand.page.context().close());

const WINDOW = 'Canvas/windows/window';
const NAME_WINDOW = 'playerNameMetaWindow';

/** With `calm` the player stays at the first level, where no events begin. */
const enter = async (room: string, query: string) => {
  hand = await openHand(`?screen=room&room=${room}&calm&${query}`);
};
const currentWindow = () => hand.page.evaluate(() => window.game.window());

async function shoot(name: string) {
  if (process.env.SHOTS) await hand.photograph(`${process.env.SHOTS}/stories-${name}.png`);
}

/** Notes at each line whether a character is in the room. */
function watch(character: string) {
  const sights: boolean[] = [];
  const look = async () => {
    // A character who comes or goes with the line needs a moment.
    await hand.run(1);
    sights.push(Boolean(await hand.find(`room/furniture/items/${character}`)));
  };
  return { sights, look };
}

test('the new doorplate shows the name that the player types', async () => {
  await enter('officeFrontYard', 'done=5');
  await walk(hand, async () => (await currentWindow()) === NAME_WINDOW);
  await hand.run(2);
  await hand.tap(`${WINDOW}/content/content/field`);
  await hand.page.keyboard.press('Control+A');
  await hand.page.keyboard.type('Nest & Nail');
  await hand.tap(`${WINDOW}/footer/footer/controls/button`);
  await hand.run(3);
  expect(await hand.page.evaluate(() => window.game.texts('Canvas/room'))).toContain('Nest & Nail');
  await shoot('doorplate');
  expect(hand.faults).toEqual([]);
});

test('Ravadu comes in with the third line of his visit and is gone with the tenth', async () => {
  await enter('officeStudio', 'done=8');
  const { sights, look } = watch('Character_Ravadu');
  // Two lines about the half-finished room come before the eleven of the visit.
  await walk(hand, async () => sights.length >= 13, look);
  expect(sights.slice(2, 13).flatMap((isHere, i) => (isHere ? [i + 1] : []))).toEqual([3, 4, 5, 6, 7, 8, 9]);
  expect(hand.faults).toEqual([]);
});

test('a player completes two rooms, which Amber and Rudur only enter for their dialogs', async () => {
  await enter('richladyGarden', 'step=0');
  const [amber, rudur] = [watch('Character_Amber'), watch('Character_Rudur')];
  const room = () => hand.page.evaluate(() => window.game.room());
  for (const name of ['garden', 'chillout']) {
    const here = await room();
    await walk(
      hand,
      async () => (await room()) !== here,
      async () => {
        await amber.look();
        await rudur.look();
      },
    );
    await shoot(`after-${name}`);
  }
  for (const { sights } of [amber, rudur])
    expect([sights.includes(true), sights.at(-1)]).toEqual([true, false]);
  expect(hand.faults).toEqual([]);
});
