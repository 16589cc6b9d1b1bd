import { type Camera, RenderTexture, type Size, view } from '@quorvane/stage';

export class ScreenshotRenderer {
  /** Renders what the camera sees now, in the design size by default. */
  render(camera: Camera, size: Size = view.designSize): RenderTexture {
    const texture = new RenderTexture(size.width, size.height);
    camera.renderTo(texture);
    return texture;
  }
}
