import { Inject } from '@quorvane/corebits';
import {
  BlockInput,
  downloads,
  errorHook,
  gameSource,
  Label,
  LabelOutline,
  make,
  type Node,
  node,
  Prefab,
  ProgressBar,
  SpriteFrame,
  Texture,
  view,
  Widget,
} from '@quorvane/stage';
import { createStage, type TestStage } from '@quorvane/stage/testing';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { CrossSceneFader } from './CrossSceneFader';
import type { FaderConfigType, FaderContentType } from './FaderConfigType';

let stage: TestStage;
let curtain: CrossSceneFader;
let background: Node;
let info: Node;
let title: Label;
let dots: Label;
let text: string;
const resolve = vi.fn();
const setComponentInstance = vi.fn();

beforeEach(() => {
  stage = createStage();
  resolve.mockReset();
  const services: Record<string, object> = {
    FaderAssetResolver: { resolve },
    FaderManager: { setComponentInstance },
  };
  Inject.setRegistry({ getInject: (key) => services[key] });
  background = node({ name: 'background' });
  info = node({ name: 'info' });
  [title, dots] = [make(Label, { string: 'Loading' }), make(Label)];
  curtain = make(CrossSceneFader, {
    _backgroundTarget: background,
    _infoLayout: info,
    _loadingLabel: title,
    _loadingDotsLabel: dots,
    _loadingLabels: [title],
    _progressBar: make(ProgressBar),
    _progressBarContainer: node(),
    _progressBarLabel: {
      setString: (key, data) => {
        text = `${key} ${data}`;
      },
    },
  });
  const parts = [
    background,
    info,
    node({ components: [title, new LabelOutline()] }),
    node({ components: [dots] }),
  ];
  stage.canvas.addChild(node({ components: [new BlockInput(), curtain], children: parts }));
});
afterEach(() => {
  Inject.setRegistry(null);
  stage.destroy();
});

const look = (fields: Partial<FaderConfigType> = {}): FaderConfigType => ({
  conditions: [],
  content: {},
  ...fields,
});
const image = { image: 'sky', strategy: 'fader-assets' } satisfies FaderContentType;

/** Returns the seconds until `work` is done. */
async function timeOf(work: Promise<unknown>): Promise<number> {
  let isOver = false;
  work.then(() => {
    isOver = true;
  });
  let seconds = 0;
  for (; !isOver && seconds < 10; seconds += 0.05) await stage.play(0.05);
  return Math.round(seconds * 10) / 10;
}
const blocks = () => curtain.getComponent(BlockInput)!.enabled;

test('the curtain fades in, blocks touches while it covers the screen, and fades out', async () => {
  curtain.enableProgressBar(false);
  curtain.setLoadingTextVisible(true);
  await curtain.prepare(look());
  expect(setComponentInstance).toHaveBeenCalledWith(curtain);
  expect([background.opacity, blocks()]).toEqual([0, false]);
  // 0.2 seconds of fading and 0.5 of waiting. The fade-out also waits for 0.1 seconds before it begins.
  expect(await timeOf(curtain.doFadeIn())).toBe(0.7);
  expect([background.opacity, blocks(), curtain.node.scale]).toEqual([255, true, 1]);
  const seen = new Set<string>();
  for (let i = 0; i < 40; i++) {
    await stage.play(0.1);
    seen.add(dots.string);
  }
  expect([...seen].sort()).toEqual(['.', '..', '...']);
  expect(await timeOf(curtain.doFadeOut())).toBe(0.8);
  expect([background.opacity, blocks(), dots.string]).toEqual([0, false, '']);
});

test('without a fade-in the curtain appears at once, but stays closed for the minimum time', async () => {
  await curtain.prepare(look({ animation: { enableFadeIn: false } }));
  const closing = curtain.doFadeIn();
  await stage.play(0.05);
  expect(background.opacity).toBe(255);
  expect(await timeOf(closing)).toBeCloseTo(0.5);
});

test('the pictures are removed after the fade-out, and the next scene change has its own again', async () => {
  resolve.mockResolvedValue(new SpriteFrame(new Texture(64, 36)));
  const seen = () => [background.children.length, info.active, info.opacity];
  for (let change = 0; change < 2; change++) {
    await curtain.prepare(look({ content: { background: image } }));
    await timeOf(curtain.doFadeIn());
    expect(seen()).toEqual([1, true, 255]);
    await timeOf(curtain.doFadeOut());
    expect(seen()).toEqual([0, false, 0]);
  }
});

test('the curtain covers the whole screen again when the window is resized during a fade', async () => {
  curtain.node.attach(make(Widget, { left: 0, right: 0, top: 0, bottom: 0 }));
  await curtain.prepare(look());
  for (const [move, height] of [
    ['doFadeIn', 390],
    ['doFadeOut', 633],
  ] as const) {
    const moving = curtain[move]();
    await stage.play(0.1);
    view.setFrame(844, height);
    await timeOf(moving);
    expect(curtain.node.size).toEqual(stage.canvas.size);
  }
});

test('`closed` completes once the curtain hides the scene, before the end of the fade-in', async () => {
  await curtain.prepare(look());
  const closing = curtain.doFadeIn();
  await timeOf(curtain.closed);
  expect(background.opacity).toBe(255);
  expect(await timeOf(closing)).toBe(0.5);
});

test('the progress bar shows its percentage, and fills up before the curtain fades out', async () => {
  curtain.enablePercentView(true);
  await curtain.prepare(look());
  await timeOf(curtain.doFadeIn());
  curtain.updateProgressBarByValue({ current: 4257, target: 10_000 });
  await stage.play(5);
  expect(text).toBe('percentAmount 42.57');
  const reported: number[] = [];
  curtain.setCallbackProgress((progress) => reported.push(progress));
  const opening = curtain.doFadeOut();
  await stage.play(1.5);
  expect(reported.at(-1)).toBeGreaterThan(0.95);
  expect(await timeOf(opening)).toBeLessThan(1);
});

test('the curtain tells the player when it is waiting for the connection', async () => {
  vi.useFakeTimers({ toFake: ['Date'] });
  const { retryInterval } = downloads;
  downloads.retryInterval = 1;
  let isOnline = false;
  const fetch = async () => {
    if (!isOnline) throw new TypeError('Failed to fetch');
    return new Response('{}');
  };
  await curtain.prepare(look());
  await timeOf(curtain.doFadeIn());
  const lines: string[] = [];
  curtain._loadingText = { setString: (key) => lines.push(key) };
  const loading = gameSource({ fetch }).index('room');
  await stage.play(0.1);
  // A connection that has been failing for some seconds counts as lost.
  vi.setSystemTime(Date.now() + 5000);
  await stage.play(0.1);
  expect(lines).toEqual(['waitingForConnection']);
  isOnline = true;
  await loading;
  await stage.play(0.1);
  expect(lines.at(-1)).toBe('loading');
  downloads.retryInterval = retryInterval;
  vi.useRealTimers();
});

test('an interrupted fade completes at once, and the later one wins', async () => {
  await curtain.prepare(look());
  const closing = curtain.doFadeIn();
  await stage.play(0.1);
  curtain.enableProgressBar(false);
  const opening = curtain.doFadeOut();
  expect(await timeOf(closing)).toBeLessThan(0.2);
  await timeOf(opening);
  expect([background.opacity, blocks()]).toEqual([0, false]);
});

test('a closed curtain does not fade in again, and `doFadeIn` completes at once', async () => {
  await curtain.prepare(look());
  await timeOf(curtain.doFadeIn());
  expect(await timeOf(curtain.doFadeIn())).toBeLessThan(0.2);
  expect(background.opacity).toBe(255);
});

test('fake progress can be stopped and started again, and then fills its share of the bar', async () => {
  const reported: number[] = [];
  curtain.startFakeProgress(60, 10_000);
  await stage.play(5);
  curtain.stopFakeProgress();
  curtain.startFakeProgress(60, 10_000);
  curtain.setCallbackProgress((progress) => reported.push(progress));
  await stage.play(12);
  expect(reported.at(-1)).toBeCloseTo(0.6, 1);
});

test('each look replaces the pictures, colours, prefabs and text styles of the last one', async () => {
  const red = { r: 255, g: 0, b: 0 };
  resolve.mockResolvedValueOnce(new SpriteFrame(new Texture(20, 10)));
  const style = { labelLoading: { outlineColor: red } };
  await curtain.prepare(look({ content: { background: { ...image, color: red, opacity: 100 } }, style }));
  expect(background.children.map(({ width, color, opacity }) => [width, color, opacity])).toEqual([
    [20, red, 100],
  ]);
  expect(title.getComponent(LabelOutline)).toMatchObject({ width: 2, color: red });
  resolve.mockResolvedValueOnce(new Prefab(() => node({ name: 'garden' })));
  await curtain.prepare(look({ content: { background: image } }));
  expect(background.children.map(({ name }) => name)).toEqual(['garden']);
  expect(title.getComponent(LabelOutline)!.width).toBe(0);
});

test('a picture that cannot be loaded leaves its layer empty, and the scene change goes on', async () => {
  const faults: unknown[] = [];
  const unhook = errorHook.on((error) => faults.push(error));
  resolve.mockRejectedValueOnce('offline');
  await curtain.prepare(look({ content: { background: image } }));
  unhook();
  expect([faults, background.children]).toEqual([['offline'], []]);
});
