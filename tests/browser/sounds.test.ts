import { afterEach, beforeEach, expect, test } from 'vitest';
import { sceneSounds } from '#scripts/game-loader/states/soundLists';
import type { Hand } from '#tools/play/Hand';
import { openHand } from './page';

/** Seconds of silence at the start of a sound that nobody notices. */
const AT_ONCE = 0.02;

declare global {
  interface Window {
    /** What was played: where in its clip a sound began, and how long it is silent from there. */
    played: { isMusic: boolean; from: number; silence: number }[];
    /** The audio context that was used last. */
    loudspeaker: AudioContext;
  }
}

let hand: Hand;
beforeEach(async () => {
  // With `calm` the player stays at the first level, where no events begin.
  hand = await openHand('?screen=room&room=officeStudio&calm');
  await hand.page.evaluate(() => {
    window.played = [];
    const { prototype } = AudioBufferSourceNode;
    const { start } = prototype;
    prototype.start = function (when, from = 0) {
      const { sampleRate } = this.buffer!;
      const samples = this.buffer!.getChannelData(0).subarray(from * sampleRate);
      const loudest = samples.reduce((most, value) => Math.max(most, Math.abs(value)), 0);
      const silence = samples.findIndex((value) => Math.abs(value) > loudest / 10) / sampleRate;
      window.loudspeaker = this.context as AudioContext;
      window.played.push({ isMusic: this.loop, from, silence });
      start.call(this, when, from);
    };
  });
});
afterEach(() => hand.page.context().close());

/**
 * Returns the sounds that a touch and the following seconds cause. All of them must be loaded ahead: the
 * first touch would be silent if its sound came late.
 */
async function heardAt(touch: () => Promise<unknown>, seconds = 1) {
  // Forgets earlier sounds.
  await hand.listen();
  await touch();
  await hand.run(seconds);
  const heard = await hand.listen();
  expect([...sceneSounds['main']!, ...sceneSounds['merge']!]).toEqual(expect.arrayContaining(heard));
  return heard;
}

/** Returns where in its clip the next music begins, in seconds. */
async function nextMusic(): Promise<number> {
  for (;;) {
    await hand.run(1);
    const music = await hand.page.evaluate(() => window.played.splice(0).find(({ isMusic }) => isMusic));
    if (music) return music.from;
  }
}

test('taps and drags make their sounds at once, and the way to the board is silent', async () => {
  expect(await heardAt(() => hand.tap('journal/button'))).toEqual(['buttonClick', 'windowAppear']);
  const lockedChapter = { x: 632, y: 92 };
  expect(await heardAt(() => hand.tap(lockedChapter))).toEqual(['refuse']);
  expect(await heardAt(() => hand.tap('close'))).toEqual(['buttonClick', 'windowClose']);
  expect(await heardAt(() => hand.tap('InterfaceComponent/shop'))).toEqual([
    'buttonClick',
    'jump',
    'windowAppear',
  ]);
  expect(await heardAt(() => hand.tap('close'))).toEqual(['buttonClick', 'windowClose']);
  expect(await heardAt(() => hand.tap('playMerge'), 12)).toEqual([]);
  // On this board, the cell [1, 0] has an item, [5, 5] is empty, and [0, 1] and [0, 2] have equal items.
  expect(await heardAt(() => hand.tap([1, 0]))).toEqual(['select']);
  // A beginner is told to tap the generator again.
  expect(await heardAt(() => hand.tap([0, 0]))).toEqual(['select']);
  expect(await heardAt(() => hand.drag([1, 0], [5, 5]))).toEqual(['select', 'drop']);
  expect(await heardAt(() => hand.drag([0, 1], [0, 2]))).toEqual(['select', 'merge1']);
  const effects = await hand.page.evaluate(() => window.played.filter(({ isMusic }) => !isMusic));
  expect(effects.length).toBeGreaterThan(5);
  for (const { silence } of effects) expect(silence).toBeLessThan(AT_ONCE);
  // The next tap resumes the sound after a phone call, also where `pointerup` doesn't count as a gesture.
  await hand.page.evaluate(() => {
    window.addEventListener('pointerup', (event) => event.stopImmediatePropagation(), true);
    return window.loudspeaker.suspend();
  });
  await hand.tap([1, 0]);
  await expect.poll(() => hand.page.evaluate(() => window.loudspeaker.state)).toBe('running');
});

test('the music of a room continues where it stopped', async () => {
  // Browsers allow music only after a touch.
  await hand.tap('characters');
  const start = await nextMusic();
  await hand.tap('playMerge');
  // The board's own music plays for the first time, too, and so begins at the same point of its clip.
  expect(await nextMusic()).toBe(start);
  await hand.waitFor('!game.isCurtainClosed()');
  await hand.tap('topBlock/back');
  expect(await nextMusic()).toBeGreaterThan(start);
});
