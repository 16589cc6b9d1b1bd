import {
  Component,
  component,
  KEY_DOWN,
  type KeyEvent,
  keys,
  type MouseEvent,
  type Node,
  NodeEvent,
} from '@quorvane/stage';

/** How much each event of the mouse wheel changes the opacity, which goes up to 255. */
const STEP = 10;

/**
 * A tool for building rooms: lays their pictures over them. The wheel fades them, Tab shows the next.
 * Not used yet.
 */
@component('roomPerfectPixelMetaComponent', { menu: 'Ruzid/Main/Rooms/roomPerfectPixelMetaComponent' })
export class roomPerfectPixelMetaComponent extends Component {
  /** The pictures of finished rooms. One at a time is shown. */
  wallpaper: Node[] = [];
  #opacity = 100;
  #index = 0;

  override start(): void {
    this.node.scene?.canvas?.on(NodeEvent.MOUSE_WHEEL, this.onWheel, this);
    keys.on(KEY_DOWN, this.onKey, this);
  }

  override onDestroy(): void {
    keys.off(KEY_DOWN, this.onKey, this);
  }

  private onWheel({ scrollY }: MouseEvent): void {
    this.#opacity = Math.min(255, Math.max(0, this.#opacity + (scrollY > 0 ? STEP : -STEP)));
    for (const image of this.wallpaper) if (image.active) image.opacity = this.#opacity;
  }

  private onKey({ code }: KeyEvent): void {
    if (code !== 'tab' || this.wallpaper.length === 0) return;
    this.#index = (this.#index + 1) % this.wallpaper.length;
    for (const [place, image] of this.wallpaper.entries()) {
      image.active = place === this.#index;
      image.opacity = this.#opacity;
    }
  }
}
