import { afterAll, expect, test } from 'vitest';
import { closeBrowser, openPage } from './page';

afterAll(closeBrowser);

const SCREEN = { width: 480, height: 270, hurries: false };

test('a picture with faulty data leaves the rest of the scene to be seen', async () => {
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

test('texts take their new size when letters arrive late', async () => {
  const { page, close } = await openPage('/tests/browser/pages/stage.html', SCREEN);
  await page.waitForFunction(() => window.isReady);
  const widths = await page.evaluate(() => {
    const { Label, RichText, director, make, node, setTextMeasurer } = window.stage;
    const texts = [make(Label, { string: 'one' }), make(RichText, { string: 'two' })];
    for (const text of texts) director.scene!.canvas.addChild(node({ components: [text] }));
    setTextMeasurer({ measure: () => ({ width: 321 }) });
    document.fonts.dispatchEvent(new Event('loadingdone'));
    return texts.map((text) => text.node.width);
  });
  await close();
  expect(widths).toEqual([321, 321]);
});
