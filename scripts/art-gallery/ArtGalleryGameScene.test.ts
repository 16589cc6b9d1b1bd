import { BinaryProgressAdapter } from '@quorvane/brushwork';
import { DI, EventEmitter, Inject } from '@quorvane/corebits';
import { CursorComponent } from '@quorvane/playrig';
import { errorHook, Mask, make, node, system } from '@quorvane/stage';
import { createStage, type TestStage } from '@quorvane/stage/testing';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { CountdownTimerComponent } from '#scripts/meta/components/CountdownTimerComponent';
import { HoldersSetComponent } from '#scripts/meta/components/HoldersSetComponent';
import { ProgressBarValueView } from '#scripts/meta/components/value-views/ProgressBarValueView';
import { ProgressRewardsStateComponent } from '#scripts/meta/components/value-views/ProgressRewardsStateComponent';
import type {
  ArtGalleryEventGame,
  ComputedValues,
} from '#scripts/meta/modules/events/event-games/ArtGalleryEventGame';
import { ArtGalleryDIConfig } from './ArtGalleryDIConfig';
import { ArtGalleryGameScene } from './ArtGalleryGameScene';
import type { EventGameContext } from './EventGameContext';

const POINTS = 35;
/** The pixels that one tap scratches free. */
const BRUSH = 52;

/** Two pictures of 20 × 10 pixels, 196 points each: a point a pixel, as the last 2% are free. */
class Gallery extends EventEmitter {
  previousScene = 'main';
  readonly timeLeftForEnd = false;
  index = 0;
  progress: string | null = null;
  computed: ComputedValues = { progress: 0, isComplete: false };
  rewards = [false, false];

  hasRewardsList = true;
  getConfig = () => ({
    pointsResourceType: POINTS,
    pointPackDivider: 10,
    outOfResourceWindowAction: ACTIONS.SHOW_NO_ART_GALLERY_POINT_WINDOW,
    showInfoWindowAction: ACTIONS.SHOW_ART_GALLERY_INFO_WINDOW,
    showResourceInShopWindowAction: ACTIONS.SHOW_SHOP_WINDOW,
    showTimerInfoWindowAction: this.hasRewardsList ? ACTIONS.SHOW_REWARDS_LIST_WINDOW : undefined,
  });
  getSize = () => ({ width: 20, height: 10 });
  getProgress = () => this.progress;
  setProgress = (text: string) => {
    this.progress = text;
  };
  setComputedValues = (values: ComputedValues) => {
    this.computed = values;
  };
  getRewardsState = () => this.rewards;
  getPaintingIndex = () => this.index;
  getCurrentPaintingConfig = () => ({ pointsRequiredForWin: 196, rewards: [] });
  isLastPainting = () => this.index === 1;
  isCurrentPaintingComplete = () => this.rewards.every(Boolean);
  getRewardIndexToConsume(progress: number) {
    const next = this.rewards.indexOf(false);
    return next >= 0 && progress >= [0.5, 1][next] ? next : null;
  }
  consume(stage: number) {
    this.rewards[stage] = true;
    return this.emit('EVENT_REWARD_CONSUMED');
  }
  advanceToNextPainting() {
    this.index++;
    this.progress = null;
    this.computed = { progress: 0, isComplete: false };
    this.rewards = [false, false];
    void this.emit('EVENT_PAINTING_ADVANCED');
  }
}

let stage: TestStage;
let gallery: Gallery;
let purse: Record<number, number>;
let ran: string[];

beforeEach(() => {
  stage = createStage({ width: 1000, height: 1000 });
  gallery = new Gallery();
  purse = { [POINTS]: 100 };
  ran = [];
});
afterEach(() => {
  stage.destroy();
  Inject.setRegistry(null);
});

async function enter() {
  const di = new DI(ArtGalleryDIConfig);
  di.create<EventGameContext<ArtGalleryEventGame>>('ArtGalleryEventGameContext').setGame(
    gallery as object as ArtGalleryEventGame,
  );
  const services: Record<string, unknown> = {
    ActionManager: { run: async (key: string) => void ran.push(key) },
    userStorage: {
      getResource: (id: number) => purse[id],
      setResource: (id: number, amount: number) => {
        purse[id] = amount;
      },
    },
  };
  Inject.setRegistry({ getInject: (key) => services[key] ?? di.create(key) });
  // 10 units per pixel; the picture's upper left corner is at (400, 550).
  const picture = node({ name: 'picture', width: 200, height: 100 });
  const mask = make(Mask, { type: 'drawn' });
  const cursor = make(CursorComponent);
  const scene = make(ArtGalleryGameScene, {
    _interactionNode: picture,
    _overlay: picture,
    _mask: mask,
    _percentView: make(ProgressBarValueView),
    _resourceView: make(ProgressBarValueView),
    _progressRewardsView: make(ProgressRewardsStateComponent),
    _eventTimer: make(CountdownTimerComponent),
    _rewardsButton: node({ name: 'rewards' }),
    _tutorialCursor: cursor,
    _tutorialCursorPath: make(HoldersSetComponent),
    _molbertNode: node({ name: 'easel' }),
    _progressBarNode: node({ name: 'bar' }),
  });
  const root = node({
    components: [scene],
    children: [
      picture,
      node({ components: [mask], width: 200, height: 100 }),
      node({ name: 'hand', components: [cursor] }),
      scene._molbertNode!,
      scene._progressBarNode!,
    ],
  });
  stage.canvas.addChild(root);
  await stage.play(0.1);
  return { root, mask, scene, hand: cursor.node };
}

const pixel = (x: number, y: number) => ({ x: 400 + x * 10 + 5, y: 550 - y * 10 - 5 });
const circles = (mask: Mask) => mask.graphics.drawings.flatMap(({ shapes }) => shapes).length;

test('the scratched part of a picture is restored on return, and is paid for only once', async () => {
  const first = await enter();
  stage.tap(pixel(4, 5));
  first.root.destroy();
  expect(purse[POINTS]).toBeCloseTo(100 - BRUSH);
  expect(gallery.computed).toEqual({ progress: BRUSH / 200, isComplete: false });
  const second = await enter();
  expect(circles(second.mask)).toBe(BRUSH);
  stage.tap(pixel(4, 5));
  second.root.destroy();
  expect(purse[POINTS]).toBeCloseTo(100 - BRUSH);
});

test('the picture is saved when the app goes into the background', async () => {
  await enter();
  stage.tap(pixel(4, 5));
  system.events.emit('hide');
  expect([gallery.computed.progress, Math.round(purse[POINTS])]).toEqual([BRUSH / 200, 100 - BRUSH]);
});

test('points bought meanwhile are added, and the points never fall below 0', async () => {
  await enter();
  stage.tap(pixel(4, 5));
  purse[POINTS] += 100;
  // The scene looks for such changes every second.
  await stage.play(1.1);
  expect(purse[POINTS]).toBeCloseTo(200 - BRUSH);
  stage.tap(pixel(10, 5));
  purse[POINTS] = 3;
  await stage.play(1.1);
  expect(purse[POINTS]).toBe(0);
});

test('the exact price of a picture finishes it, and then the next one follows', async () => {
  purse[POINTS] = 196;
  const { mask, scene } = await enter();
  for (let y = 0; y < 10; y += 2) for (let x = 0; x < 20; x += 2) stage.tap(pixel(x, y));
  await stage.play(0.1);
  expect(gallery.computed).toEqual({ progress: 1, isComplete: true });
  expect(purse[POINTS]).toBeCloseTo(0);
  expect(circles(mask)).toBe(200);
  expect(ran).toContain('updateSceneManager');
  expect(ran).not.toContain(ACTIONS.SHOW_NO_ART_GALLERY_POINT_WINDOW);

  await gallery.consume(0);
  purse[POINTS] = 60;
  await gallery.consume(1);
  // Even if the last reward is reported twice, no picture is skipped.
  await gallery.consume(1);
  await stage.play(1);
  expect([gallery.index, gallery.computed.progress, circles(mask)]).toEqual([1, 0, 0]);
  // The old picture has faded out. The new one would be shown with its image, which it lacks here.
  expect(scene._interactionNode.opacity).toBe(0);
  stage.tap(pixel(4, 5));
  await stage.play(0.1);
  expect(circles(mask)).toBe(BRUSH);
});

test('entering with a finished picture brings the next one, and a hand that shows what to do', async () => {
  gallery.rewards = [true, true];
  const { hand } = await enter();
  expect(gallery.index).toBe(0);
  await stage.play(2);
  expect([gallery.index, hand.active]).toEqual([1, true]);
  stage.tap(pixel(4, 5));
  await stage.play(0.5);
  expect(hand.active).toBe(false);
});

test('a narrow strip that was left between two strokes can be seen', async () => {
  const pixels = Array.from({ length: 200 }, (_, i) => (i % 20 === 7 ? 0 : 1));
  gallery.progress = new BinaryProgressAdapter().compressSync(pixels);
  const { mask } = await enter();
  const isUncovered = (i: number) =>
    mask.graphics.covers({ x: (i % 20) * 10 - 95, y: 45 - Math.floor(i / 20) * 10 });
  expect(pixels.map((_, i) => Number(isUncovered(i)))).toEqual(pixels);
});

test('a saved picture may be unpacked in the background', async () => {
  const unpack = vi.spyOn(BinaryProgressAdapter.prototype, 'decompress');
  unpack.mockResolvedValueOnce(new Uint8Array(200).fill(1, 0, 70));
  gallery.progress = 'packed in another way';
  const { mask } = await enter();
  expect(circles(mask)).toBe(70);
});

test('a damaged picture starts anew instead of shutting the player out', async () => {
  const faults: unknown[] = [];
  const forget = errorHook.on((fault) => faults.push(fault));
  gallery.progress = '%';
  const { mask } = await enter();
  stage.tap(pixel(4, 5));
  await stage.play(0.1);
  forget();
  expect([faults.length, circles(mask)]).toEqual([1, BRUSH]);
});

test('without points the shop is offered, and the way back leads to the previous scene', async () => {
  purse[POINTS] = 0;
  const { scene } = await enter();
  stage.tap(pixel(4, 5));
  scene.handleReturnButtonClick();
  gallery.previousScene = 'merge';
  scene.handleReturnButtonClick();
  expect(ran).toEqual([
    ACTIONS.SHOW_NO_ART_GALLERY_POINT_WINDOW,
    'backToLastRoom',
    'sceneManagerChangeScene',
  ]);
});

test('a player who gets points during a stroke is offered more when those run out', async () => {
  purse[POINTS] = 0;
  await enter();
  const finger = stage.touch(pixel(4, 5)).move(pixel(5, 5));
  purse[POINTS] = BRUSH + 1;
  await stage.play(1.1);
  finger.release();
  ran = [];
  stage.tap(pixel(12, 5));
  expect(ran).toEqual([ACTIONS.SHOW_NO_ART_GALLERY_POINT_WINDOW]);
});

test.each([true, false])('a button leads to the list of rewards, if there is one: %s', async (hasList) => {
  gallery.hasRewardsList = hasList;
  const { scene } = await enter();
  expect(scene._rewardsButton?.active).toBe(hasList);
});
