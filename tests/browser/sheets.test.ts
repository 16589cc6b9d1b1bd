import sharp from 'sharp';
import { afterEach, expect, test } from 'vitest';
import { type OpenPage, openPage } from './page';

let open: OpenPage;
afterEach(() => open.close());

/** Returns how different the colours on the page are. An empty page has almost no contrast. */
async function contrast() {
  const { channels } = await sharp(await open.page.screenshot()).stats();
  return Math.round(channels.reduce((sum, { stdev }) => sum + stdev, 0));
}

/** Runs in the page. The pictures are sent to the card again, so `noteSizes` starts anew. */
async function loseCard(): Promise<void> {
  window.largest = 0;
  const canvas = document.querySelector('canvas')!;
  const card = canvas.getContext('webgl2')!.getExtension('WEBGL_lose_context')!;
  const restored = new Promise((resolve) => canvas.addEventListener('webglcontextrestored', resolve));
  card.loseContext();
  await new Promise((resolve) => setTimeout(resolve, 200));
  card.restoreContext();
  await restored;
}

test('pictures load when they are shown, and again after the graphics card has lost them', async () => {
  open = await openPage('/tests/browser/pages/room.html', { hurries: false });
  await expect.poll(contrast).toBeGreaterThan(90);
  const before = await contrast();
  await open.page.evaluate(loseCard);
  await expect.poll(contrast).toBeGreaterThan(before - 5);
  expect(open.errors).toEqual([]);
});

/** Notes the longest side of all pictures that are sent to the graphics card from now on. */
const noteSizes = () => {
  const { prototype } = WebGL2RenderingContext;
  const store = prototype.texStorage2D;
  window.largest = 0;
  prototype.texStorage2D = function (...values) {
    window.largest = Math.max(window.largest, values[3], values[4]);
    store.apply(this, values);
  };
};

/** Notes how often the graphics card is told to premultiply pictures sent as bytes, which already are. */
const noteDarkened = () => {
  const { prototype } = WebGL2RenderingContext;
  const send = prototype.texSubImage2D;
  window.darkened = 0;
  prototype.texSubImage2D = function (this: WebGL2RenderingContext, ...values: unknown[]) {
    const isBytes = values.at(-1) instanceof Uint8ClampedArray;
    if (isBytes && this.getParameter(this.UNPACK_PREMULTIPLY_ALPHA_WEBGL)) window.darkened++;
    Reflect.apply(send, this, values);
  };
};

test('half-transparent edges of pictures are not darkened', async () => {
  // A page without the game, as the script has to be there before the game starts.
  open = await openPage('/icon.svg', { hurries: false });
  await open.page.addInitScript(noteDarkened);
  await open.page.goto(new URL('/tests/browser/pages/room.html', open.page.url()).href);
  await expect.poll(contrast).toBeGreaterThan(90);
  expect(await open.page.evaluate(() => window.darkened)).toBe(0);
});

test('after the phone has run out of memory, the game uses pictures of half the size', async () => {
  const ROOM = '/tests/browser/pages/room.html';
  const sizes: number[] = [];
  const look = async (session: Record<string, string>) => {
    open = await openPage('/icon.svg', { session, hurries: false });
    await open.page.addInitScript(noteSizes);
    await open.page.goto(new URL(ROOM, open.page.url()).href);
    await expect.poll(contrast).toBeGreaterThan(90);
    sizes.push(await open.page.evaluate(() => window.largest));
  };
  // This flag is left over when the phone kills a visible page.
  await look({ playing: 'yes' });
  await open.close();
  await look({});
  // While the page is visible, a lost context also means that memory has run out.
  await open.page.evaluate(loseCard);
  await expect.poll(contrast).toBeGreaterThan(90);
  sizes.push(await open.page.evaluate(() => window.largest));
  const [afterKill, whole, afterLoss] = sizes;
  expect([afterKill, afterLoss]).toEqual([Math.ceil(whole! / 2), Math.ceil(whole! / 2)]);
});

/**
 * Covers the scene with a red sheet. `answers` says what each request for its file returns: "whole", "cut" or
 * "unknown". All further ones return the whole file.
 */
const showSheet = async (answers: string) => {
  const { NotFoundError, Sheet, Sprite, SpriteFrame, director, make, node } = window.stage;
  const paper = new OffscreenCanvas(512, 512);
  const context = paper.getContext('2d')!;
  context.fillStyle = 'red';
  context.fillRect(0, 0, 512, 512);
  const whole = await paper.convertToBlob();
  const files = answers.split(' ');
  window.asked = 0;
  const sheet = new Sheet(512, 512, 'red', whole.size, async () => {
    window.asked++;
    const answer = files.shift();
    if (answer === 'unknown') throw new NotFoundError('red');
    return answer === 'cut' ? whole.slice(0, 60) : whole;
  });
  const spriteFrame = new SpriteFrame(sheet);
  const picture = node({ width: 1920, height: 1080, components: [make(Sprite, { spriteFrame })] });
  director.scene!.canvas.addChild(picture);
};

const isRed = async () => {
  const { channels } = await sharp(await open.page.screenshot()).stats();
  return channels[0]!.mean > 200 && channels[1]!.mean < 50;
};

/** Loses the graphics context while a picture is being sent to the card, strip by strip. */
const loseCardOnTheWay = () => {
  const { prototype } = WebGL2RenderingContext;
  const send = prototype.texSubImage2D;
  let strips = 0;
  prototype.texSubImage2D = function (this: WebGL2RenderingContext, ...values: unknown[]) {
    Reflect.apply(send, this, values);
    if (++strips !== 2) return;
    const card = this.getExtension('WEBGL_lose_context')!;
    card.loseContext();
    setTimeout(() => card.restoreContext(), 200);
  };
};

test.each([
  ['arrived incomplete', 'cut whole', async () => {}],
  [
    'could not be decoded',
    'whole',
    () => open.page.route('**/decodeWorker*', (route) => route.abort(), { times: 1 }),
  ],
  ['was lost on its way to the card', 'whole', () => open.page.evaluate(loseCardOnTheWay)],
])('a picture that %s is loaded again, even if nothing in the scene moves', async (_, answers, harm) => {
  open = await openPage('/tests/browser/pages/stage.html', { hurries: false });
  await open.page.waitForFunction(() => window.isReady);
  await harm();
  await open.page.evaluate(showSheet, answers);
  await expect.poll(isRed).toBe(true);
});

/** Keeps all workers in `window.workers`. */
const noteWorkers = () => {
  window.workers = [];
  window.Worker = class extends Worker {
    constructor(...values: ConstructorParameters<typeof Worker>) {
      super(...values);
      window.workers.push(this);
    }
  };
};

test('pictures still load after the phone has silently ended the workers of the hidden page', async () => {
  open = await openPage('/icon.svg', { hurries: false });
  const { page } = open;
  await page.addInitScript(noteWorkers);
  await page.goto(new URL('/tests/browser/pages/stage.html', page.url()).href);
  await page.waitForFunction(() => window.isReady);
  await page.evaluate(showSheet, 'whole');
  await expect.poll(isRed).toBe(true);
  await page.evaluate(() => {
    window.stage.director.scene!.canvas.children.at(-1)!.destroy();
    for (const worker of window.workers) worker.terminate();
    document.dispatchEvent(new Event('visibilitychange'));
  });
  await expect.poll(isRed).toBe(false);
  await page.evaluate(showSheet, 'whole');
  await expect.poll(isRed).toBe(true);
});

/** Runs in the worker that unpacks pictures. Against tracking, some browsers do the same. */
const hideCanvas = () => {
  const { prototype } = OffscreenCanvasRenderingContext2D;
  const read = prototype.getImageData;
  prototype.getImageData = function (...place) {
    const hidden = read.apply(this, place);
    hidden.data.fill(128);
    return hidden;
  };
};

test('pictures can be seen in a browser that hides from pages what is on a canvas', async () => {
  open = await openPage('/tests/browser/pages/stage.html', { hurries: false });
  const { page } = open;
  await page.waitForFunction(() => window.isReady);
  await page.route('**/decodeWorker*', async (route) => {
    const response = await route.fetch();
    await route.fulfill({ response, body: `(${hideCanvas})();${await response.text()}` });
  });
  await page.evaluate(showSheet, 'whole');
  await expect.poll(isRed).toBe(true);
});

/** Makes sure that frames are really drawn, by moving something small. */
const drawFrames = async () => {
  const { Graphics, director, make, node } = window.stage;
  const dot = node({ width: 9, height: 9, components: [make(Graphics)] });
  director.scene!.canvas.addChild(dot);
  for (let x = 0; x < 5; x++) {
    dot.x = x;
    await new Promise(requestAnimationFrame);
  }
  dot.destroy();
};

test('a picture that was missing on the server is requested again after a minute', async () => {
  open = await openPage('/tests/browser/pages/stage.html', { hurries: false });
  const { page } = open;
  await page.waitForFunction(() => window.isReady);
  await page.evaluate(showSheet, 'unknown whole');
  await page.waitForFunction(() => window.asked === 1);
  await page.evaluate(drawFrames);
  expect(await page.evaluate(() => window.asked)).toBe(1);
  await page.evaluate(() => {
    const now = performance.now.bind(performance);
    performance.now = () => now() + 60_000;
  });
  await page.evaluate(drawFrames);
  await expect.poll(isRed).toBe(true);
});

test('no picture is requested while the page is hidden, and running requests still arrive', async () => {
  open = await openPage('/tests/browser/pages/stage.html', { hurries: false });
  const { page } = open;
  await page.waitForFunction(() => window.isReady);
  const look = (isThere: boolean) =>
    page.evaluate((isThere) => {
      window.viewer!.isWatching = isThere;
    }, isThere);
  await look(false);
  await page.evaluate(showSheet, 'whole');
  await page.evaluate(drawFrames);
  expect(await page.evaluate(() => window.asked)).toBe(0);
  await look(true);
  await page.waitForFunction(() => window.asked === 1);
  await look(false);
  // Windows and curtains wait for this.
  await page.evaluate(() => window.stage.picturesShown());
  await look(true);
  await expect.poll(isRed).toBe(true);
  expect(open.errors).toEqual([]);
});

/** Returns whether the very next frame is red, before anything can be loaded. */
const nextRed = () =>
  open.page.evaluate(() => {
    window.stage.director.advance(0);
    const gl = document.querySelector('canvas')!.getContext('webgl2')!;
    const pixel = new Uint8Array(4);
    gl.readPixels(100, 100, 1, 1, gl.RGBA, gl.UNSIGNED_BYTE, pixel);
    return pixel[0]! > 200 && pixel[1]! < 50;
  });

test('a picture shows at once after a long time below a blur, and if it was reloaded unseen', async () => {
  open = await openPage('/tests/browser/pages/stage.html', { hurries: false });
  const { page } = open;
  await page.waitForFunction(() => window.isReady);
  await page.evaluate(showSheet, 'whole');
  await expect.poll(nextRed).toBe(true);
  await page.evaluate(() => {
    const { BlurBehind, Graphics, director, make, node } = window.stage;
    const dot = node({ width: 9, height: 9, components: [make(Graphics)] });
    const blur = node({ components: [make(BlurBehind)], children: [dot] });
    director.scene!.canvas.addChild(blur);
    director.advance(0);
    const now = performance.now.bind(performance);
    // Ten minutes later: twice as long as the card keeps pictures that nobody sees.
    performance.now = () => now() + 600_000;
    dot.x++;
    director.advance(0);
    blur.destroy();
  });
  expect(await nextRed()).toBe(true);

  await page.evaluate(() => {
    // The red picture was added last.
    window.stage.director.scene!.canvas.children.at(-1)!.active = false;
    window.stage.director.advance(0);
  });
  await page.evaluate(loseCard);
  await page.evaluate(async () => {
    const { Sprite, prepareQuietly, director, Sheet } = window.stage;
    const picture = director.scene!.canvas.children.at(-1)!;
    const { texture } = picture.getComponent(Sprite)!.spriteFrame!;
    if (texture instanceof Sheet) await prepareQuietly([texture]);
    picture.active = true;
  });
  expect(await nextRed()).toBe(true);
  expect(open.errors).toEqual([]);
});

declare global {
  interface Window {
    /** How often the sheet's file was requested. */
    asked: number;
    /** Set by `noteSizes`. */
    largest: number;
    workers: Worker[];
    /** Set by `noteDarkened`. */
    darkened: number;
  }
}
