import { type Camera, RenderTexture, type Size, view } from '@quorvane/stage';

export class ScreenshotRenderer {
  /** What the camera sees now, in the design's size unless told otherwise. */
  render(camera: Camera, size: Size = view.designSize): RenderTexture {
    const texture = new RenderTexture(size.width, size.height);
    camera.renderTo(texture);
    return texture;
  }
}
