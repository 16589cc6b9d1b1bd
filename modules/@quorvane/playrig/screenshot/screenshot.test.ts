import { Camera, node, type RenderTexture, setCameraDrawing } from '@quorvane/stage';
import { createStage } from '@quorvane/stage/testing';
import { afterEach, expect, test, vi } from 'vitest';
import { CanvasTexturePacker } from './CanvasTexturePacker';
import { ScreenshotRenderer } from './ScreenshotRenderer';

afterEach(() => vi.unstubAllGlobals());

test('a screenshot has the design size by default, and becomes a data URL that begins with the top row', async () => {
  const stage = createStage();
  const camera = new Camera();
  stage.canvas.addChild(node({ components: [camera] }));
  setCameraDrawing((_camera, texture: RenderTexture) => {
    texture.reader = () => new Uint8Array([1, 1, 1, 1, 2, 2, 2, 2]);
  });
  const texture = new ScreenshotRenderer().render(camera, { width: 1, height: 2 });
  const fullSize = new ScreenshotRenderer().render(camera);
  // Without a target, the camera draws on the screen again.
  expect([fullSize.width, fullSize.height, camera.target]).toEqual([1920, 1080, null]);

  const data = new Uint8ClampedArray(8);
  const toDataURL = vi.fn((type: string, quality: number) => `${type} ${quality} ${data}`);
  const getContext = () => ({ createImageData: () => ({ data }), putImageData: () => {} });
  vi.stubGlobal('document', { createElement: () => ({ getContext, toDataURL }) });
  // A quality of 0 counts as 1.
  expect(await new CanvasTexturePacker({ quality: 0 }).pack(texture)).toBe('image/png 1 2,2,2,2,1,1,1,1');
  setCameraDrawing(() => {});
  stage.destroy();
});
