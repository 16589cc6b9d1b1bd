import { Atlas, make, node, Sprite, SpriteFrame, Texture } from '@quorvane/stage';
import { createStage, type TestStage } from '@quorvane/stage/testing';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { SpriteAtlasAnimation, SpriteAtlasAnimationComponent } from '.';
import { AT_ONCE, timesOf } from './timesOf.fixture';

let stage: TestStage;
beforeEach(() => {
  stage = createStage();
});
afterEach(() => stage.destroy());

const texture = new Texture(40, 10);
const pictures = ['a', 'b', 'c'].map((name) => {
  const frame = new SpriteFrame(texture);
  frame.name = name;
  return [name, frame] as const;
});
const strip = new Atlas(pictures);

/** Adds a player of ten frames a second to the stage. `shown` returns the name of its picture. */
const showPlayer = (fields: Parameters<typeof make<SpriteAtlasAnimationComponent>>[1] = {}) => {
  const player = make(SpriteAtlasAnimationComponent, { _atlas: strip, _fps: 10, ...fields });
  const box = node({ components: [player] });
  stage.canvas.addChild(box);
  const shown = (): string | undefined => box.getComponent(Sprite)?.spriteFrame?.name;
  return { player, box, shown };
};

test('each picture is shown for its time, then the player returns to the first one and releases the atlas', async () => {
  const { player, shown } = showPlayer();
  const seen: (string | undefined)[] = [];
  let isOver = false;
  player.run().then(() => {
    isOver = true;
  });
  for (let i = 0; i < 4; i++) {
    await stage.play(0.1);
    seen.push(shown());
  }
  expect(seen).toEqual(['a', 'b', 'c', 'a']);
  expect([isOver, player.isPlayingNow(), player._atlas]).toEqual([true, false, null]);
});

test.each([
  ['can stay on the last picture', { _stopOnLastFrame: true }, 'c', false],
  ['can loop without a break', { _loop: true }, 'b', true],
  ['can wait first', { _delay: 0.45 }, 'a', true],
  ['can run more slowly', { _timeScale: 0.5 }, 'b', true],
  ['can start with a later picture', { _startFrameIndex: 2, _stopOnLastFrame: true }, 'c', false],
])('a picture player %s', async (_name, fields, picture, isPlaying) => {
  const { player, shown } = showPlayer({ _playOnLoad: true, ...fields });
  await stage.play(0.52);
  expect([shown(), player.isPlayingNow()]).toEqual([picture, isPlaying]);
});

test('a run of pictures ends when a new one starts or the node is destroyed', async () => {
  const { player, box } = showPlayer({ _loop: true });
  const ends: string[] = [];
  player.run().then(() => ends.push('first'));
  player.run().then(() => ends.push('second'));
  await stage.play(1);
  expect(ends).toEqual(['first']);
  box.destroy();
  await stage.play(0);
  expect(ends).toEqual(['first', 'second']);
});

test('a picture animation replaces the one that plays, or leaves the player to it', async () => {
  const { player, box, shown } = showPlayer();
  const options = { atlas: strip, fps: 10 };
  const first = new SpriteAtlasAnimation(box, options);
  const polite = new SpriteAtlasAnimation(box, { ...options, overrideCurrent: false });
  const second = new SpriteAtlasAnimation(box, { ...options, startFrameIndex: 1, resolveImmediate: true });
  first.run();
  polite.run();
  expect([first.active, polite.active]).toEqual([true, false]);
  expect(await timesOf(stage, second)).toEqual([0, expect.closeTo(0.3, 1)]);
  // At its end, the second animation has returned to its own first picture.
  expect([first.active, second.active, shown()]).toEqual([false, true, 'b']);
  expect([await timesOf(stage, first, false), await timesOf(stage, polite, false)]).toEqual([
    AT_ONCE,
    AT_ONCE,
  ]);
  first.run();
  await stage.play(0.2);
  // `true` returns to the first picture.
  await first.stop(true);
  expect([shown(), player.isPlayingNow()]).toEqual(['a', false]);
});
