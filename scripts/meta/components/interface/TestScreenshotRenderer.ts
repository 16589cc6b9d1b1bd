import { ScreenshotRenderer } from '@quorvane/playrig';
import { type Camera, type RenderTexture, type Size, Texture } from '@quorvane/stage';

const BYTES_PER_PIXEL = 4;

/** Despite its name, takes the players' photos. They can be sent as they are: their `dataURL` is a JPEG. */
export class TestScreenshotRenderer {
  private readonly renderer = new ScreenshotRenderer();

  /** Uses the design's size unless `size` is given. */
  render(camera: Camera, size?: Size): Texture {
    const canvas = paint(this.renderer.render(camera, size));
    return Object.assign(Texture.fromImage(canvas), { dataURL: canvas.toDataURL('image/jpeg', 1) });
  }
}

function paint(shot: RenderTexture): HTMLCanvasElement {
  const { width, height } = shot;
  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  const context = canvas.getContext('2d');
  if (!context) throw new Error('Cannot take a screenshot: the page has no 2D canvas');
  const pixels = shot.readPixels();
  const rowBytes = width * BYTES_PER_PIXEL;
  const image = context.createImageData(width, height);
  // The bottom row of a texture comes first.
  for (let y = 0; y < height; y++) {
    const start = (height - 1 - y) * rowBytes;
    image.data.set(pixels.subarray(start, start + rowBytes), y * rowBytes);
  }
  context.putImageData(image, 0, 0);
  return canvas;
}
