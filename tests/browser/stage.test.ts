import sharp from 'sharp';
import { afterEach, describe, expect, test } from 'vitest';
import { type OpenPage, openPage, type PageOptions } from './page';

const EMPTY = '/tests/browser/pages/stage.html';
const GALLERY = `${EMPTY}?gallery`;
const WALL = '#fbeedb';

let open: OpenPage;

async function show(path: string, options: PageOptions = { width: 1920, height: 1080 }) {
  open = await openPage(path, { ...options, hurries: false });
  await open.page.waitForFunction(() => window.isReady);
  return open.page;
}

afterEach(() => open.close());

describe('the gallery', () => {
  /** Where to look at an exhibit, from its middle, and the colour that must be there. */
  const looks: [exhibit: string, x: number, y: number, color: string][] = [
    ['simple', -30, 30, '#e2574c'],
    ['simple', 30, -30, '#f2c14e'],
    ['turned', -60, 60, WALL],
    ['turned', -45, 5, '#e2574c'],
    ['leaning', 55, 55, '#4caf6e'],
    ['leaning', -60, 55, WALL],
    ['tinted', -30, 30, '#e2312b'],
    ['gray', -30, 30, '#7f7f7f'],
    ['sliced', -97, 0, '#6b4226'],
    ['sliced', -92, 0, '#f7e3bf'],
    ['tiled', -80, -55, '#b5654a'],
    ['packed', -50, 20, '#e2574c'],
    ['packed', 60, -20, '#f2c14e'],
    ['packed', -20, 45, WALL],
    ['packed, filled', -50, 20, '#e2574c'],
    ['packed, filled', 20, 20, '#4caf6e'],
    ['packed, filled', 40, 20, WALL],
    ['filled to 60 %', 5, 30, '#4caf6e'],
    ['filled to 60 %', 25, 30, WALL],
    ['round to 60 %', 30, 30, '#4caf6e'],
    ['round to 60 %', -30, 30, WALL],
    ['faded', -50, 50, '#f2b9a8'],
    ['progress', -40, 0, '#8aba53'],
    ['progress', 70, 0, '#f7e3bf'],
    ['scroll view', 0, -68, WALL],
    ['ellipse', 60, 60, WALL],
    ['ellipse', 30, 30, '#4caf6e'],
    ['inverted', 70, 70, '#4caf6e'],
    ['inverted', 30, 30, WALL],
    ['drawn', -20, -20, '#3f7fd1'],
    ['drawn', -40, 40, WALL],
    ['graphics', 0, -40, '#f2c14e'],
    ['groups', -27, -18, '#f2c14e'],
    ['groups', 3, 2, '#4caf6e'],
    ['groups', 33, 22, '#3f7fd1'],
  ];
  /** Texts are only searched for their colour, as the font decides where the letters lie. */
  const inks: [exhibit: string, color: string][] = [
    ['label', '#c0392b'],
    ['outlined', '#ffd54a'],
    ['outlined', '#5b3a29'],
    ['underlined', '#3467b0'],
    ['rich text', '#c0392b'],
    ['rich text', '#f2c14e'],
    ['edit box', '#a38b79'],
  ];

  test('shows pictures, texts, masks and render groups in the right colours', async () => {
    const page = await show(GALLERY);
    const seen = await page.evaluate(
      ({ looks, inks }) => {
        const { Camera, RenderTexture, findNode, director, colorToHex } = window.stage;
        const camera = findNode('Canvas/camera/camera')!.getComponent(Camera)!;
        // Fills the exhibit of this camera for the photo below. The test itself looks at `picture`.
        camera.render();
        director.advance(0);
        const picture = new RenderTexture(1920, 1080);
        camera.renderTo(picture);
        const pixels = picture.readPixels();
        const colorAt = (x: number, y: number): string => {
          const i = (Math.round(y) * 1920 + Math.round(x)) * 4;
          return colorToHex({ r: pixels[i], g: pixels[i + 1], b: pixels[i + 2] });
        };
        return {
          colors: looks.map(([name, x, y]) => {
            const at = findNode(`Canvas/${name}`)!.toWorld({ x, y });
            return colorAt(at.x, at.y);
          }),
          inks: inks.map(([name]) => {
            const middle = findNode(`Canvas/${name}`)!.toWorld({ x: 0, y: 0 });
            const found = new Set<string>();
            for (let y = middle.y - 65; y < middle.y + 65; y++) {
              for (let x = middle.x - 100; x < middle.x + 100; x++) found.add(colorAt(x, y));
            }
            return [...found];
          }),
        };
      },
      { looks, inks },
    );
    if (process.env.SHOTS) await page.screenshot({ path: `${process.env.SHOTS}/gallery.png` });
    const wrong = looks.filter(([, , , color], i) => !isNear(color, seen.colors[i]));
    expect(wrong.map((look) => [...look, `is ${seen.colors[looks.indexOf(look)]}`])).toEqual([]);
    const missing = inks.filter(([, color], i) => !seen.inks[i].some((ink) => isNear(color, ink)));
    expect(missing).toEqual([]);
    expect(open.errors).toEqual([]);
  });
});

test('a still scene is not drawn again, a changed one is', async () => {
  const page = await show(GALLERY);
  const frames = await page.evaluate(async () => {
    const { ParticleSystem, director, findNode } = window.stage;
    const drawn = (act: () => void): number => {
      const before = window.renderer.drawn;
      act();
      for (let i = 0; i < 10; i++) director.advance(1 / 60);
      return window.renderer.drawn - before;
    };
    const withParticles = drawn(() => {});
    findNode('Canvas/particles')!.getComponentInChildren(ParticleSystem)!.node.destroy();
    director.advance(1 / 60);
    const simple = findNode('Canvas/simple')!;
    return {
      withParticles,
      still: drawn(() => {}),
      seenAgain: drawn(() => document.dispatchEvent(new Event('visibilitychange'))),
      moved: drawn(() => simple.setPosition(0, 0)),
      hidden: drawn(() => {
        simple.active = false;
      }),
      movedWhileHidden: drawn(() => simple.setPosition(100, 0)),
      resizedWhileHidden: drawn(() => simple.setSize(50, 50)),
    };
  });
  expect(frames).toEqual({
    withParticles: 10,
    still: 0,
    seenAgain: 1,
    moved: 1,
    hidden: 1,
    movedWhileHidden: 0,
    resizedWhileHidden: 0,
  });
});

test('slow changes are drawn in every second frame, unless something moves fast or is touched', async () => {
  const page = await show(GALLERY);
  const frames = await page.evaluate(() => {
    const { director, findNode, input } = window.stage;
    findNode('Canvas/particles')!.destroy();
    const [simple, other] = ['simple', 'turned'].map((name) => findNode(`Canvas/${name}`)!);
    /** Returns how often something is drawn in nine frames with these steps, and in some without any. */
    const drawnWith = (field: 'x' | 'angle' | 'opacity', step: number, stepOfOther = 0): number => {
      director.advance(1 / 60);
      director.advance(1 / 60);
      const before = window.renderer.drawn;
      for (let i = 0; i < 15; i++) {
        if (i < 9) {
          simple[field] += step;
          other.x += stepOfOther;
        }
        director.advance(1 / 60);
      }
      return window.renderer.drawn - before;
    };
    const slow = [drawnWith('x', 1), drawnWith('angle', 0.5), drawnWith('opacity', -2)];
    const quick = [drawnWith('x', 5), drawnWith('angle', 5), drawnWith('opacity', -20)];
    const besideQuick = drawnWith('x', 1, 5);
    const { x, y } = findNode('Canvas/button/play')!.toWorld({ x: 0, y: 0 });
    input.touchStart(1, x, y);
    return { slow, quick, besideQuick, underFinger: drawnWith('x', 1) };
  });
  // What the ninth frame leaves out is drawn when everything stands still.
  expect(frames).toEqual({ slow: [5, 5, 5], quick: [9, 9, 9], besideQuick: 9, underFinger: 9 });
});

test('taps and drags reach the widgets under a real finger', async () => {
  const page = await show(GALLERY, { width: 844, height: 390, touch: true });
  const finger = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', x = 0, y = 0) =>
    finger.send('Input.dispatchTouchEvent', { type, touchPoints: type === 'touchEnd' ? [] : [{ x, y }] });
  const placeOf = (path: string) =>
    page.evaluate((path) => {
      const { findNode, view } = window.stage;
      const { x, y } = findNode(path)!.toWorld({ x: 0, y: 0 });
      return { x: x * view.scaleX, y: view.frameSize.height - y * view.scaleY };
    }, path);
  await page.evaluate(() => {
    const { globals, findNode } = window.stage;
    globals.clicks = 0;
    findNode('Canvas/button/play')!.on('click', () => (globals.clicks = Number(globals.clicks) + 1));
  });

  const button = await placeOf('Canvas/button/play');
  await page.touchscreen.tap(button.x, button.y);
  // A finger that leaves the button doesn't press it.
  await touch('touchStart', button.x, button.y);
  await touch('touchMove', button.x, button.y + 60);
  await touch('touchEnd');
  expect(await page.evaluate(() => window.stage.globals.clicks)).toBe(1);
  // Neither does a hand that rests at the edge keep a finger from pressing it, nor a touch that never ends.
  const hand = { x: 5, y: 200, id: 1 };
  await finger.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [hand] });
  const touchPoints = [hand, { ...button, id: 2 }];
  await finger.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints });
  await touch('touchEnd');
  await page.evaluate(() => {
    window.addEventListener('pointerup', (event) => event.stopPropagation(), { capture: true, once: true });
  });
  await page.touchscreen.tap(button.x, button.y + 60);
  await page.touchscreen.tap(button.x, button.y);
  expect(await page.evaluate(() => window.stage.globals.clicks)).toBe(3);

  const field = await placeOf('Canvas/edit box');
  await page.touchscreen.tap(field.x, field.y);
  await page.keyboard.type('Ada');
  // Confirms a conversion while the player writes Japanese, and doesn't end the editing.
  await page.locator('input').dispatchEvent('keydown', { key: 'Enter', isComposing: true });
  await page.keyboard.type(' B');
  const pushPage = () =>
    page.evaluate(() => {
      document.body.style.height = '200%';
      window.scrollTo(0, 50);
      window.visualViewport!.dispatchEvent(new Event('resize'));
      return window.scrollY;
    });
  // The keyboard may push the page, but not for good.
  expect(await pushPage()).toBe(50);
  await page.keyboard.press('Enter');
  expect(await pushPage()).toBe(0);
  await page.evaluate(() => window.scrollTo(0, 50));
  await page.touchscreen.tap(5, 5);
  expect(await page.evaluate(() => window.scrollY)).toBe(0);
  const typed = await page.evaluate(() => {
    const { EditBox, findNode } = window.stage;
    return findNode('Canvas/edit box')!.getComponentInChildren(EditBox)!.string;
  });
  expect(typed).toBe('Ada B');

  const list = await placeOf('Canvas/scroll view');
  await page.evaluate(() => {
    window.addEventListener('touchmove', (event) => (window.stage.globals.isKept = event.defaultPrevented));
  });
  await touch('touchStart', list.x, list.y + 15);
  for (const dy of [5, 0, -5, -10, -15]) await touch('touchMove', list.x, list.y + dy);
  // Otherwise the drag would also move what an app shows the page in.
  expect(await page.evaluate(() => window.stage.globals.isKept)).toBe(true);
  const scrolled = await page.evaluate(() => {
    const { ScrollView, findNode } = window.stage;
    return findNode('Canvas/scroll view')!.getComponentInChildren(ScrollView)!.offset.y;
  });
  await touch('touchEnd');
  expect(scrolled).toBeGreaterThan(30);
});

test('mouse and keys reach the stage, and mouse events come before the touches they cause', async () => {
  const page = await show(GALLERY, { width: 844, height: 390, touch: false });
  const [button, field] = await page.evaluate(() => {
    const { findNode, globals, keys, view } = window.stage;
    const node = findNode('Canvas/button/play')!;
    const heard: string[] = [];
    globals.heard = heard;
    for (const event of ['mouse-enter', 'mouse-down', 'touch-start', 'mouse-up', 'touch-end', 'click']) {
      node.on(event, () => heard.push(event));
    }
    node.on('mouse-wheel', ({ scrollY }) => heard.push(`wheel ${scrollY}`));
    keys.on('keydown', ({ code }: { code: string }) => heard.push(code));
    return [node, findNode('Canvas/edit box')!].map((each) => {
      const { x, y } = each.toWorld({ x: 0, y: 0 });
      return { x: x * view.scaleX, y: view.frameSize.height - y * view.scaleY };
    });
  });
  await page.mouse.click(button!.x, button!.y);
  await page.mouse.wheel(0, 30);
  // Only ends the typing.
  await page.mouse.click(field!.x, field!.y);
  await page.keyboard.press('Escape');
  await page.keyboard.press('Escape');
  const heard = () => page.evaluate(() => window.stage.globals.heard);
  const click = ['mouse-enter', 'mouse-down', 'touch-start', 'mouse-up', 'touch-end', 'click'];
  // Like the back gesture of phones, Escape asks to close something. Nothing does, so the next one isn't heard,
  // although the gesture begins as a touch.
  const finger = await page.context().newCDPSession(page);
  await finger.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [{ x: 2, y: 200 }] });
  await finger.send('Input.dispatchTouchEvent', { type: 'touchCancel', touchPoints: [] });
  await page.keyboard.press('Escape');
  await expect.poll(heard).toEqual([...click, 'wheel 30', 'escape', 'back', 'escape']);
});

test('what is typed stays dark where the browser or an extension darkens pages', async () => {
  const page = await show(GALLERY);
  await page.emulateMedia({ colorScheme: 'dark' });
  const browser = await page.context().newCDPSession(page);
  await browser.send('Emulation.setAutoDarkModeOverride', { enabled: true });
  await page.addStyleTag({ content: 'input { color: #ddb195 !important }' });
  await page.evaluate(() =>
    window.stage.findNode('Canvas/edit box')!.getComponentInChildren(window.stage.EditBox)!.focus(),
  );
  await page.keyboard.type('Ada');
  const { channels } = await sharp(await page.locator('input').screenshot()).stats();
  expect(channels[0]!.min).toBeLessThan(128);
});

test('a mouse is understood whatever the browser leaves out', async () => {
  const page = await show(GALLERY, { width: 844, height: 390, touch: true });
  const button = await page.evaluate(() => {
    const { findNode, globals, view } = window.stage;
    const node = findNode('Canvas/button/play')!;
    const slips: number[] = [];
    globals.slips = slips;
    node.on('touch-end', ({ location, startLocation }) => slips.push(location.x - startLocation.x));
    const { x, y } = node.toWorld({ x: 0, y: 0 });
    return { x: x * view.scaleX, y: view.frameSize.height - y * view.scaleY };
  });
  /** How far the mouse slipped in each click, in units. */
  const slips = () => page.evaluate(() => (window.stage.globals.slips as number[]).map(Math.round));
  const mouse = await page.context().newCDPSession(page);
  const send = (type: 'mousePressed' | 'mouseMoved' | 'mouseReleased', slip: number, buttons: number) => {
    const place = { x: button.x + slip, y: button.y };
    const which = type === 'mouseMoved' ? 'none' : 'left';
    return mouse.send('Input.dispatchMouseEvent', { type, ...place, button: which, buttons, clickCount: 1 });
  };

  // Macs may say that no button is down before they report its release.
  await send('mousePressed', 0, 1);
  await send('mouseMoved', 13, 1);
  await send('mouseMoved', 13, 0);
  await send('mouseReleased', 13, 0);
  // Hardly anybody holds the mouse still during a click.
  await send('mousePressed', 0, 1);
  await send('mouseMoved', 4, 1);
  await send('mouseReleased', 4, 0);
  expect(await slips()).toEqual([36, 0]);

  // A finger that was never reported as lifted doesn't block the mouse.
  await page.evaluate(() => {
    window.addEventListener('pointerup', (event) => event.stopPropagation(), { capture: true, once: true });
  });
  await page.touchscreen.tap(button.x, button.y + 60);
  await page.mouse.click(button.x, button.y);
  expect(await slips()).toEqual([36, 0, 0]);

  // Some iPads then no longer send pointer events for the mouse.
  await page.evaluate(() => {
    for (const type of ['pointerdown', 'pointermove', 'pointerup'])
      window.addEventListener(type, (event) => event.isTrusted && event.stopPropagation(), true);
  });
  await expect
    .poll(async () => {
      await page.mouse.click(button.x, button.y);
      return slips();
    })
    .toEqual([36, 0, 0, 0]);
});

test('the canvas fills every window and shows the whole design size, sharp on dense screens', async () => {
  const page = await show(EMPTY, { width: 1024, height: 768, scale: 2 });
  const measure = () =>
    page.evaluate(() => {
      const { director } = window.stage;
      const { width, height } = document.querySelector('canvas')!;
      const { size } = director.scene!.canvas;
      return { pixels: [width, height], units: [Math.round(size.width), Math.round(size.height)] };
    });
  await expect.poll(measure).toEqual({ pixels: [2048, 1536], units: [1920, 1440] });
  await page.setViewportSize({ width: 1280, height: 720 });
  await expect.poll(measure).toEqual({ pixels: [2560, 1440], units: [1920, 1080] });
  await page.setViewportSize({ width: 844, height: 390 });
  await expect.poll(measure).toEqual({ pixels: [1688, 780], units: [2337, 1080] });
  // A new size must not leave the canvas empty until the next frame.
  const colors = await page.evaluate(() => {
    window.stage.view.setFrame(400, 300, 2);
    const photo = new OffscreenCanvas(1, 1).getContext('2d')!;
    photo.drawImage(document.querySelector('canvas')!, 0, 0);
    return [...photo.getImageData(0, 0, 1, 1).data];
  });
  expect(colors).toEqual([0x2f, 0x2a, 0x78, 255]);
  // Phones don't report every change of the size. Its fractions count, too.
  await page.evaluate(() => {
    Object.assign(document.body.style, { contain: 'layout', width: '640.5px', height: '360px' });
  });
  await expect.poll(measure).toEqual({ pixels: [1281, 720], units: [1922, 1080] });
  const phone = await page.context().newCDPSession(page);
  // Another screen may have other pixels.
  const screen = { width: 844, height: 390, deviceScaleFactor: 1.5, mobile: false };
  await phone.send('Emulation.setDeviceMetricsOverride', screen);
  await expect.poll(measure).toEqual({ pixels: [961, 540], units: [1922, 1080] });
  await phone.send('Emulation.setSafeAreaInsetsOverride', { insets: { left: 47 } });
  await expect.poll(() => page.evaluate(() => window.stage.view.notch)).toBe(47);
});

test('everything is back after the browser has taken the graphics memory away', async () => {
  const page = await show(GALLERY);
  await page.evaluate(() => window.stage.findNode('Canvas/particles')!.destroy());
  const before = await page.screenshot();
  const written = await page.evaluate(async () => {
    const canvas = document.querySelector('canvas')!;
    const context = canvas.getContext('webgl2')!.getExtension('WEBGL_lose_context')!;
    const happened = (event: string) =>
      new Promise((done) => canvas.addEventListener(event, done, { once: true }));
    const lost = happened('webglcontextlost');
    context.loseContext();
    await lost;
    // Meanwhile something moves away and back. Later it must be seen in its old place.
    window.stage.findNode('Canvas/simple')!.x += 10;
    window.stage.director.advance(1 / 60);
    window.stage.findNode('Canvas/simple')!.x -= 10;
    // Browsers restore the context only after the event.
    await new Promise((done) => setTimeout(done, 50));
    // What texts were drawn on may be lost, too.
    let count = 0;
    const { prototype } = CanvasRenderingContext2D;
    const write = prototype.fillText;
    prototype.fillText = function (...values) {
      count++;
      write.apply(this, values);
    };
    const restored = happened('webglcontextrestored');
    context.restoreContext();
    await restored;
    window.stage.director.advance(1 / 60);
    return count;
  });
  expect(written).toBeGreaterThan(0);
  expect(open.errors).toEqual([]);
  expect((await page.screenshot()).equals(before)).toBe(true);
});

function isNear(a: string, b: string): boolean {
  const parts = (hex: string): number[] => [1, 3, 5].map((at) => Number.parseInt(hex.slice(at, at + 2), 16));
  const other = parts(b);
  return parts(a).every((part, i) => Math.abs(part - other[i]) <= 2);
}

test('the game starts without errors', async () => {
  open = await openPage('/', { hurries: false });
  await open.page.waitForSelector('canvas');
  // Long enough for an error in the first frames to show.
  await open.page.waitForTimeout(1000);
  expect(open.errors).toEqual([]);
});
