import { expect, test } from 'vitest';
import { openPage } from './page';

const SCREEN = { width: 480, height: 270, hurries: false };

test('a skeleton with faulty data is reported, and the rest of the scene is still drawn', async () => {
  const { page, close } = await openPage('/tests/browser/pages/stage.html', SCREEN);
  await page.waitForFunction(() => window.isReady);
  const seen = await page.evaluate(() => {
    const { Camera, Graphics, RenderTexture, Scene, Skeleton, SkeletonData } = window.stage;
    const { director, errorHook, make, node } = window.stage;
    const faults: string[] = [];
    errorHook.on((error) => faults.push(String(error)));
    const scene = new Scene('Next');
    const skeletonData = new SkeletonData({ slots: [{ name: 'hat', bone: 'head' }], animations: {} });
    scene.canvas.addChild(node({ components: [make(Skeleton, { skeletonData })] }));
    const wall = new Graphics();
    wall.rect(-960, -540, 1920, 1080).fill();
    scene.canvas.addChild(node({ components: [wall] }));
    director.runScene(scene);
    director.advance(0);
    const picture = new RenderTexture(2, 2);
    const camera = make(Camera, { target: picture });
    scene.addChild(node({ components: [camera] }));
    camera.render();
    return { faults, pixel: [...picture.readPixels().subarray(0, 4)] };
  });
  await close();
  expect(seen).toEqual({
    faults: ['Error: The skeleton has no bone "head"'],
    pixel: [255, 255, 255, 255],
  });
});

test('texts take their new size when a font arrives late', async () => {
  const { page, close } = await openPage('/tests/browser/pages/stage.html', SCREEN);
  // As in Safari, which doesn't tell of new fonts by events.
  await page.addInitScript(() =>
    document.fonts.addEventListener('loadingdone', (event) => event.stopImmediatePropagation()),
  );
  await page.reload();
  await page.waitForFunction(() => window.isReady);
  const [early, late] = await page.evaluate(async () => {
    const { Label, RichText, director, make, node } = window.stage;
    const string = 'Дмитрий';
    const texts = [make(Label, { string }), make(RichText, { string })];
    for (const text of texts) director.scene!.canvas.addChild(node({ components: [text] }));
    const widths = () => texts.map((text) => Math.round(text.node.width));
    const fallback = widths();
    await document.fonts.load(`40px ${texts[0]!.fontFamily}`, string);
    await new Promise((resolve) => setTimeout(resolve));
    return [fallback, widths()];
  });
  await close();
  expect(late).toEqual([180, 180]);
  expect(early).not.toEqual(late);
});

test('a text that is gone leaves no letters in memory', async () => {
  const { page, close } = await openPage('/tests/browser/pages/stage.html', SCREEN);
  await page.waitForFunction(() => window.isReady);
  const widths = await page.evaluate(() => {
    const { Label, director, make, node } = window.stage;
    const canvas = document.createElement('canvas');
    document.createElement = () => canvas;
    const text = node({ components: [make(Label, { string: 'one' })] });
    director.scene!.canvas.addChild(text);
    director.advance(0);
    const { width } = canvas;
    text.destroy();
    director.advance(0);
    return [width, canvas.width];
  });
  await close();
  expect(widths).toEqual([32, 0]);
});

test.each(['sharp', 'blurred'])(
  'redrawing only the changed parts gives the same picture as redrawing everything (%s)',
  async (looks) => {
    const { page, close } = await openPage('/tests/browser/pages/stage.html?gallery', SCREEN);
    await page.waitForFunction(() => window.isReady);
    const seen = await page.evaluate((looks) => {
      const { BlurBehind, Label, Node, Sprite, director, errorHook, make, node } = window.stage;
      const gl = document.querySelector('canvas')!.getContext('webgl2')!;
      const { canvas } = director.scene!;
      // 254 is the highest opacity that `fade` sets. With it, the blur must have its full strength.
      const blur = node({ name: 'blur', components: [make(BlurBehind, { fullFrom: 254 })] });
      if (looks === 'blurred') {
        canvas.addChild(blur);
        blur.siblingIndex = canvas.children.length >> 1;
      }
      const exhibits = canvas.children.filter(({ name }) => name !== 'wall');
      let seed = 7;
      const random = (below: number) => {
        seed = (seed * 48271) % 2147483647;
        return seed % below;
      };
      let nodes = exhibits.flatMap((exhibit) => [exhibit, ...exhibit.children]);
      const drop = (lost: string) => {
        const place = exhibits.findIndex(({ name }) => name === lost);
        exhibits.splice(place, 1)[0].destroy();
        nodes = nodes.filter((node) => node.isValid);
      };
      const any = <Thing>(things: readonly Thing[]) => things[random(things.length)];
      const changes: Record<string, () => void> = {
        move: () => any(nodes).setPosition(random(900) - 450, random(500) - 250),
        drift: () => {
          any(exhibits).x++;
        },
        jump: () => {
          any(exhibits).y += 3000 * (random(3) - 1);
        },
        turn: () => {
          any(nodes).angle = random(360);
        },
        grow: () => any(nodes).setScale(random(20) / 10, random(20) / 10),
        fade: () => {
          any(nodes).opacity = random(3) * 127;
        },
        tint: () => {
          any(nodes).color = { r: random(256), g: random(256), b: random(256) };
        },
        resize: () => any(nodes).setSize(random(200), random(200)),
        write: () => {
          any(canvas.getComponentsInChildren(Label)).string = any(['a', 'other', 'two\nlines', '']);
        },
        swap: () => {
          const [one, other] = [
            any(canvas.getComponentsInChildren(Sprite)),
            any(canvas.getComponentsInChildren(Sprite)),
          ];
          one.spriteFrame = other.spriteFrame;
        },
        hide: () => {
          const node = any(nodes);
          node.active = !node.active;
        },
        reorder: () => {
          any(exhibits).siblingIndex = 1 + random(exhibits.length);
        },
      };
      const look = () => {
        const { drawingBufferWidth: width, drawingBufferHeight: height } = gl;
        const pixels = new Uint32Array(width * height);
        gl.readPixels(0, 0, width, height, gl.RGBA, gl.UNSIGNED_BYTE, new Uint8Array(pixels.buffer));
        return pixels;
      };
      /** Only moves exhibits, for so many frames that the renderer moves each as a whole (`RigidBranch`). */
      const travel = (step: number) => {
        for (let frame = 0; frame < 6; frame++) {
          for (const exhibit of exhibits) exhibit.x += step;
          director.advance(1 / 60);
        }
      };
      let partly = 0;
      let changed = 0;
      let last = look();
      const limit = gl.scissor.bind(gl);
      // The renderer sets a limit only when it draws a part of the picture.
      gl.scissor = (...place) => {
        partly++;
        limit(...place);
      };
      const faults: string[] = [];
      errorHook.on((error) => faults.push(String(error)));
      for (let round = 0; round < 100; round++) {
        if (round % 5 === 0) travel(round % 2 ? 7 : -7);
        // This exhibit has a soft mask. As long as there is one, every frame is drawn as a whole.
        if (round === 20) drop('drawn');
        const names = Array.from({ length: 1 + random(3) }, () => any(Object.keys(changes)));
        for (const name of names) changes[name]();
        director.advance(1 / 60);
        // Behind a blur, some changes are only drawn in the next frame.
        director.advance(0);
        const pixels = look();
        // A new node makes the stage draw everything again.
        const newcomer = new Node();
        canvas.addChild(newcomer);
        director.advance(0);
        const whole = look();
        if (whole.some((pixel, i) => pixel !== last[i])) changed++;
        last = whole;
        newcomer.destroy();
        director.advance(0);
        const wrong = pixels.reduce((count, pixel, i) => count + Number(pixel !== whole[i]), 0);
        if (wrong > 0) faults.push(`${round} ${names}: ${wrong}`);
      }
      return { faults, partly, changed };
    }, looks);
    await close();
    expect(seen.faults).toEqual([]);
    expect(seen.partly).toBeGreaterThan(30);
    expect(seen.changed).toBeGreaterThan(30);
  },
);

test('a picture that moves below a soft mask is drawn in its new place', async () => {
  const { page, close } = await openPage('/tests/browser/pages/stage.html', SCREEN);
  await page.waitForFunction(() => window.isReady);
  const lit = await page.evaluate(() => {
    const { Mask, Sprite, SpriteFrame, Texture, director, make, node } = window.stage;
    const white = document.createElement('canvas');
    white.width = white.height = 8;
    white.getContext('2d')!.fillStyle = 'white';
    white.getContext('2d')!.fillRect(0, 0, 8, 8);
    const lamp = make(Sprite, { spriteFrame: new SpriteFrame(Texture.fromImage(white)) });
    const arm = node({ children: [node({ width: 80, height: 80, components: [lamp] })] });
    const mask = make(Mask, { type: 'drawn' });
    director.scene!.canvas.addChild(node({ width: 1600, height: 800, components: [mask], children: [arm] }));
    mask.graphics.rect(-800, -400, 1600, 800).fill();
    const gl = document.querySelector('canvas')!.getContext('webgl2')!;
    const pixel = new Uint8Array(4);
    return [-600, -400, -200, 0, 200, 400, 600].map((x) => {
      arm.x = x;
      director.advance(1 / 60);
      // The page has a quarter of the design size, and the arm moves around its middle.
      gl.readPixels(240 + x / 4, 135, 1, 1, gl.RGBA, gl.UNSIGNED_BYTE, pixel);
      return pixel[0];
    });
  });
  await close();
  expect(lit).toEqual(Array(7).fill(255));
});

test('a cover stays open where its inverted soft mask is drawn, even while it is turned', async () => {
  const { page, close } = await openPage('/tests/browser/pages/stage.html', SCREEN);
  await page.waitForFunction(() => window.isReady);
  const isLit = await page.evaluate(() => {
    const { Graphics, Mask, director, make, node } = window.stage;
    const cloth = new Graphics();
    cloth.rect(-400, -300, 800, 600).fill();
    const mask = make(Mask, { type: 'drawn', inverted: true });
    const children = [node({ components: [cloth] })];
    director.scene!.canvas.addChild(
      node({ width: 800, height: 600, angle: 10, components: [mask], children }),
    );
    mask.graphics.rect(-400, -300, 400, 600).fill();
    director.advance(0);
    const gl = document.querySelector('canvas')!.getContext('webgl2')!;
    const pixel = new Uint8Array(4);
    return [-200, 200].map((x) => {
      // The page has a quarter of the design size.
      gl.readPixels(240 + x / 4, 135, 1, 1, gl.RGBA, gl.UNSIGNED_BYTE, pixel);
      return pixel[0] === 255;
    });
  });
  await close();
  expect(isLit).toEqual([false, true]);
});
