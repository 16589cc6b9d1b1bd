import { onReset, reportError } from '../frame';
import type { Rect, Size } from '../geometry';
import { director } from '../scenes';

type ResizeListener = () => void;

/** Maps design units to the screen. The whole design size is always visible; one side may show more. */
class View {
  readonly designSize: Readonly<Size> = { width: 1920, height: 1080 };
  /** The size that the page gives the game, in the page's units. */
  frameSize: Readonly<Size> = this.designSize;
  /** Physical pixels per unit of the page. */
  pixelRatio = 1;
  /** The width that cameras and round corners take from the left and the right, in the page's units. */
  notch = 0;
  /** Physical pixels per design unit. */
  scaleX = 1;
  scaleY = 1;
  private readonly listeners = new Set<ResizeListener>();

  /** In physical pixels. */
  get viewport(): Rect {
    const { width, height } = this.frameSize;
    return { x: 0, y: 0, width: width * this.pixelRatio, height: height * this.pixelRatio };
  }

  /** In design units; "Canvas" has this size. */
  get visibleSize(): Size {
    const { width, height } = this.viewport;
    return { width: rounded(width / this.scaleX), height: rounded(height / this.scaleY) };
  }

  /** The notch in design units. */
  get edge(): number {
    return rounded((this.notch * this.pixelRatio) / this.scaleX);
  }

  setFrame(width: number, height: number, pixelRatio = 1, notch = 0): void {
    // A window being minimised has no size for a moment; nothing can be laid out for that.
    if (!(width > 0 && height > 0 && pixelRatio > 0)) return;
    this.frameSize = { width, height };
    this.pixelRatio = pixelRatio;
    this.notch = notch;
    const { designSize } = this;
    const scale = Math.min(width / designSize.width, height / designSize.height) * pixelRatio;
    this.scaleX = scale;
    this.scaleY = scale;
    const visible = this.visibleSize;
    director.resize(visible.width, visible.height);
    for (const listener of [...this.listeners]) {
      try {
        listener();
      } catch (error) {
        reportError(error);
      }
    }
  }

  /** Returns a function that removes the listener. */
  onResize(listener: ResizeListener): () => void {
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  }

  reset(): void {
    this.listeners.clear();
    this.setFrame(this.designSize.width, this.designSize.height);
  }
}

/** 1080 must not come out as 1079.9999999999998: sizes are compared. */
function rounded(length: number): number {
  return Math.round(length * 1000) / 1000;
}

export const view = new View();

onReset(() => view.reset());
