import { afterEach, beforeEach, expect, test } from 'vitest';
import { type OpenPage, openPage } from './page';

let open: OpenPage;

beforeEach(async () => {
  open = await openPage('/tests/browser/pages/stage.html', { width: 480, height: 270, hurries: false });
  await open.page.waitForFunction(() => window.isReady);
});
afterEach(() => open.close());

/**
 * Shows a white wall to the right of the middle and a small stone, a blur in front of them, and a ball in
 * front of everything.
 */
const showWall = () =>
  open.page.evaluate(() => {
    const { BlurBehind, Graphics, Label, Scene, director, make, node } = window.stage;
    const scene = new Scene('Wall');
    const wall = new Graphics();
    wall.rect(0, -540, 4000, 1080).fill();
    const ball = new Graphics();
    ball.circle(-500, 0, 100).fill();
    scene.canvas.addChild(node({ name: 'wall', components: [wall] }));
    const stone = make(Label, { string: '*' });
    scene.canvas.addChild(node({ name: 'stone', x: -800, y: 300, components: [stone] }));
    scene.canvas.addChild(node({ name: 'blur', components: [make(BlurBehind)] }));
    scene.canvas.addChild(node({ name: 'ball', components: [ball] }));
    director.runScene(scene);
  });

/** Returns how many pixels the change from the dark to the white wall takes. */
const edge = () =>
  open.page.evaluate(() => {
    window.stage.director.advance(0);
    const gl = document.querySelector('canvas')!.getContext('webgl2')!;
    const width = gl.drawingBufferWidth;
    const row = new Uint8Array(4 * width);
    gl.readPixels(0, gl.drawingBufferHeight >> 1, width, 1, gl.RGBA, gl.UNSIGNED_BYTE, row);
    // Without the left third, where the ball is.
    const reds = Array.from({ length: width }, (_, x) => row[4 * x]!).slice(width / 3);
    return reds.filter((red) => red > Math.min(...reds) && red < 255).length;
  });

const fadeTo = (opacity: number) =>
  open.page.evaluate((opacity) => {
    window.stage.findNode('Canvas/blur')!.opacity = opacity;
  }, opacity);

test('the scene behind a blur is soft while the blur is visible, also on a turned screen', async () => {
  await showWall();
  expect(await edge()).toBeGreaterThan(3);
  await fadeTo(0);
  expect(await edge()).toBeLessThan(2);
  await fadeTo(255);
  await open.page.setViewportSize({ width: 600, height: 800 });
  await expect.poll(() => open.page.evaluate(() => document.querySelector('canvas')!.width)).toBe(600);
  expect(await edge()).toBeGreaterThan(3);
  await open.page.evaluate(() => window.stage.director.runScene(new window.stage.Scene('Next')));
  expect(await edge()).toBe(0);
  expect(open.errors).toEqual([]);
});

test('no line shows behind a blur where two pictures meet, whose edges are slightly transparent there', async () => {
  await showWall();
  await open.page.evaluate(() => {
    const { Graphics, findNode, node } = window.stage;
    const paint = (left: number, right: number, opacity: number) => {
      const part = new Graphics();
      part.rect(left, -540, right - left, 1080).fill();
      findNode('Canvas')!.addChild(node({ zIndex: -1, opacity, components: [part] }));
    };
    paint(-4000, -10, 255);
    paint(-10, 0, 220);
  });
  expect(await edge()).toBe(0);
});

test('a blur works again after the graphics memory was taken away', async () => {
  await showWall();
  await edge();
  await open.page.evaluate(async () => {
    const canvas = document.querySelector('canvas')!;
    const context = canvas.getContext('webgl2')!.getExtension('WEBGL_lose_context')!;
    const happened = (event: string) =>
      new Promise((done) => canvas.addEventListener(event, done, { once: true }));
    const lost = happened('webglcontextlost');
    context.loseContext();
    await lost;
    // The context can only be restored once the browser is done with the event.
    await new Promise((done) => setTimeout(done, 50));
    const restored = happened('webglcontextrestored');
    context.restoreContext();
    await restored;
  });
  expect(await edge()).toBeGreaterThan(3);
  expect(open.errors).toEqual([]);
});

test('a device that can’t draw into textures shows the scene behind a blur sharp', async () => {
  await open.page.evaluate(() => {
    WebGL2RenderingContext.prototype.checkFramebufferStatus = () => 0;
  });
  await showWall();
  expect(await edge()).toBeLessThan(2);
});

test('only changes behind a blur are drawn into its picture, those of small nodes a frame later', async () => {
  await showWall();
  await edge();
  /** Returns how often pictures are drawn into, in each of the next frames. */
  const drawings = (moved: string) =>
    open.page.evaluate((moved) => {
      const gl = document.querySelector('canvas')!.getContext('webgl2')!;
      let count = 0;
      const bind = gl.bindFramebuffer.bind(gl);
      gl.bindFramebuffer = (target, buffer) => {
        if (buffer) count++;
        bind(target, buffer);
      };
      window.stage.findNode(`Canvas/${moved}`)!.x += 10;
      const counts = [1, 2, 3].map(() => {
        count = 0;
        window.stage.director.advance(0);
        return count;
      });
      gl.bindFramebuffer = bind;
      return counts;
    }, moved);
  expect(await drawings('ball')).toEqual([0, 0, 0]);
  // Once for drawing it, once for blurring it.
  expect(await drawings('wall')).toEqual([2, 0, 0]);
  expect(await drawings('stone')).toEqual([0, 2, 0]);
});
