import { afterEach, expect, test } from 'vitest';
import type { Hand } from '#tools/play/Hand';
import { opens } from './opens';
import { openHand } from './page';

let hand: Hand;
afterEach(() => hand.page.context().close());

const shoot = async (name: string) => {
  if (process.env.SHOTS) await hand.photograph(`${process.env.SHOTS}/language-${name}.png`);
};

test('a new player gets the language of his phone, even after a restart', async () => {
  hand = await openHand('/', { locale: 'es-MX' });
  expect(await hand.look()).toContain('¡Tarán!');
  await hand.open('/');
  expect(await hand.look()).toContain('¡Tarán!');
  expect(hand.faults).toEqual([]);
});

test('a chosen language is shown at once and after a restart, and is only loaded when it is chosen', async () => {
  // With `calm`, no event interrupts.
  const room = '/?screen=room&room=officeStudio&calm';
  const playButton = 'あそぶ';
  hand = await openHand(room);
  /** Whether the Japanese texts and a font for them have been loaded. */
  const japanese = () =>
    hand.page.evaluate(() => {
      const files = performance.getEntriesByType('resource').map(({ name }) => name);
      return [/\/assets\/ja-[\w-]+\.js$/, /\/art\/fonts\/\w+\.woff2$/].map((kind) =>
        files.some((file) => kind.test(file)),
      );
    });
  expect(await japanese()).toEqual([false, false]);

  await opens(hand, 'Canvas/InterfaceComponent/settings', 'settings');
  await opens(hand, 'Language', 'selectLanguage');
  await shoot('window');
  await hand.tap('日本語');
  await hand.waitFor(`game.window() === null && game.texts().includes("${playButton}")`);
  await hand.waitFor('!game.isCurtainClosed() && game.placeOf("InterfaceComponent/settings")');
  expect(await japanese()).toEqual([true, true]);
  await opens(hand, 'Canvas/InterfaceComponent/settings', 'settings');
  expect(await hand.look()).toContain('設定');
  await shoot('chosen');
  await hand.open(room);
  await hand.waitFor(`game.texts().includes("${playButton}")`);
  expect(hand.faults).toEqual([]);
});
