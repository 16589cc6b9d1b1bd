import type { RenderTexture } from '../assets';
import { Component, component, RENDER_GROUPS, type RenderGroup } from '../nodes';

export type CameraDrawing = (camera: Camera, texture: RenderTexture) => void;

let draw: CameraDrawing = () => {};

/** Called by the renderer. Without a screen nothing is drawn. */
export function setCameraDrawing(drawing: CameraDrawing): void {
  draw = drawing;
}

/** Takes pictures of the whole visible area. The screen itself needs no camera. */
@component('Camera')
export class Camera extends Component {
  /** The groups that its pictures show. */
  groups: readonly RenderGroup[] = RENDER_GROUPS;
  target: RenderTexture | null = null;

  /** Draws into the target, once and immediately. A camera that isn't live sees nothing. */
  render(): void {
    if (this.target && this.isRunning) draw(this, this.target);
  }

  renderTo(texture: RenderTexture): void {
    const before = this.target;
    this.target = texture;
    this.render();
    this.target = before;
  }
}
