import { Action, type ActionOptions } from '@quorvane/playrig';
import { type Camera, findNode, type Size, type Texture } from '@quorvane/stage';
import { opensDuring } from '#scripts/common/opensDuring';
import type { metaSceneComponent } from '#scripts/legacy/components/room-scene/metaSceneComponent';

export interface ScreenshotActionOptions extends ActionOptions {
  renderer: { render(camera: Camera, size: Size): Texture };
  width: number;
  height: number;
}

/** Takes a photo of the room. */
export class ScreenshotAction extends Action<ScreenshotActionOptions> {
  static readonly CALLER_ON_SUCCESS = 'onSuccess';

  override async run(): Promise<void> {
    const screenshot = this.takePhoto();
    // The photo may be taken at the very moment when the room rewards the player.
    await this.caller?.run(ScreenshotAction.CALLER_ON_SUCCESS, { screenshot, ...opensDuring.roomReward });
  }

  private takePhoto(): Texture {
    const { renderer, width, height } = this.options;
    const scene = findNode('Canvas')?.getComponent<metaSceneComponent>('metaSceneComponent');
    const camera = scene?.screenshotCamera;
    if (!camera) throw new Error('Camera not found');
    camera.node.active = true;
    try {
      return renderer.render(camera, { width, height });
    } finally {
      camera.node.active = false;
    }
  }
}
