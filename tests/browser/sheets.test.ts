import sharp from 'sharp';
import { afterEach, expect, test } from 'vitest';
import { type OpenPage, openPage } from './page';

let open: OpenPage;
afterEach(() => open.close());

/** How different the colours of the page are: an empty one has next to none. */
async function contrast() {
  const { channels } = await sharp(await open.page.screenshot()).stats();
  return Math.round(channels.reduce((sum, { stdev }) => sum + stdev, 0));
}

async function loseCard(): Promise<void> {
  window.largest = 0;
  const card = document.querySelector('canvas')!.getContext('webgl2')!.getExtension('WEBGL_lose_context')!;
  card.loseContext();
  await new Promise((resolve) => setTimeout(resolve, 200));
  card.restoreContext();
}

test('pictures come when they are shown, and again when the graphics card has lost them', async () => {
  open = await openPage('/tests/browser/pages/room.html?bare', { hurries: false });
  await expect.poll(contrast).toBeGreaterThan(90);
  const before = await contrast();
  await open.page.evaluate(loseCard);
  await expect.poll(contrast).toBeGreaterThan(before - 5);
  expect(open.errors).toEqual([]);
});

/** The longest side of all pictures that went to the graphics card since. */
const noteSizes = () => {
  const { prototype } = WebGL2RenderingContext;
  const store = prototype.texStorage2D;
  window.largest = 0;
  prototype.texStorage2D = function (...values) {
    window.largest = Math.max(window.largest, values[3], values[4]);
    store.apply(this, values);
  };
};

/** How often the card was told to darken pictures that are premultiplied already. */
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

test('the edges of pictures keep their colours', async () => {
  open = await openPage('/icon.svg', { hurries: false });
  await open.page.addInitScript(noteDarkened);
  await open.page.goto(new URL('/tests/browser/pages/room.html?bare', open.page.url()).href);
  await expect.poll(contrast).toBeGreaterThan(90);
  expect(await open.page.evaluate(() => window.darkened)).toBe(0);
});

test('a game for which the phone had too little memory goes on with smaller pictures', async () => {
  const ROOM = '/tests/browser/pages/room.html?bare';
  const sizes: number[] = [];
  const look = async (session: Record<string, string>) => {
    open = await openPage('/icon.svg', { session, hurries: false });
    await open.page.addInitScript(noteSizes);
    await open.page.goto(new URL(ROOM, open.page.url()).href);
    await expect.poll(contrast).toBeGreaterThan(90);
    sizes.push(await open.page.evaluate(() => window.largest));
  };
  // What a page leaves behind that was ended while somebody looked at it.
  await look({ playing: 'yes' });
  await open.close();
  await look({});
  await open.page.evaluate(loseCard);
  await expect.poll(contrast).toBeGreaterThan(90);
  sizes.push(await open.page.evaluate(() => window.largest));
  const [killed, whole, bereft] = sizes;
  expect([killed, bereft]).toEqual([Math.ceil(whole! / 2), Math.ceil(whole! / 2)]);
});

/** Covers the scene with a red sheet whose file comes as `answers` tell, and nothing else happens. */
const showSheet = async (answers: string) => {
  const { Sheet, Sprite, SpriteFrame, director, make, node } = window.stage;
  const paper = new OffscreenCanvas(512, 512);
  const context = paper.getContext('2d')!;
  context.fillStyle = 'red';
  context.fillRect(0, 0, 512, 512);
  const whole = await paper.convertToBlob();
  const files = answers.split(' ').map((answer) => (answer === 'whole' ? whole : whole.slice(0, 60)));
  const sheet = new Sheet(512, 512, 'red', whole.size, async () => files.shift() ?? whole);
  const spriteFrame = new SpriteFrame(sheet);
  const picture = node({ width: 1920, height: 1080, components: [make(Sprite, { spriteFrame })] });
  director.scene!.canvas.addChild(picture);
};

const isRed = async () => {
  const { channels } = await sharp(await open.page.screenshot()).stats();
  return channels[0]!.mean > 200 && channels[1]!.mean < 50;
};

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
  ['came broken', 'cut whole', async () => {}],
  [
    'could not be unpacked',
    'whole',
    () => open.page.route('**/unpackWorker*', (route) => route.abort(), { times: 1 }),
  ],
  ['was lost on its way to the card', 'whole', () => open.page.evaluate(loseCardOnTheWay)],
])('a picture that %s comes again, also where nothing else moves', async (_, answers, harm) => {
  open = await openPage('/tests/browser/pages/stage.html', { hurries: false });
  await open.page.waitForFunction(() => window.isReady);
  await harm();
  await open.page.evaluate(showSheet, answers);
  await expect.poll(isRed).toBe(true);
});

declare global {
  interface Window {
    largest: number;
    darkened: number;
  }
}
