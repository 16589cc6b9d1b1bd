import { reportRejection, type TouchEvent, type Vec2 } from '@quorvane/stage';
import { DragEvent } from './DragEvent';
import { GestureHandler } from './GestureHandler';

/** The first finger draws; others are ignored until it lifts. */
export class SingleTouchDragHandler extends GestureHandler {
  private readonly triggerMargin: number;
  private drag: DragEvent | null = null;
  private touchId: number | null = null;

  constructor({ triggerMargin }: { triggerMargin: number }) {
    super();
    this.triggerMargin = triggerMargin;
  }

  override reset(): void {
    this.drag = null;
    this.touchId = null;
  }

  override onTouchStart(event: TouchEvent, location: Vec2): void {
    if (this.drag) return;
    this.touchId = event.id;
    this.drag = new DragEvent({ event, location });
    reportRejection(this.emitEvent(DragEvent.START, this.drag));
  }

  /** Once the finger has moved further than `triggerMargin`, it draws, and `START` is emitted again. */
  override onTouchMove(event: TouchEvent, location: Vec2): void {
    const { drag } = this;
    if (!drag || event.id !== this.touchId) return;
    drag.update({ event, location });
    const { x, y } = drag.locationDelta;
    const isTriggered = drag.behavior === null && Math.hypot(x, y) > this.triggerMargin;
    if (isTriggered) drag.behavior = DragEvent.BEHAVIOR_DRAW;
    reportRejection(this.emitEvent(isTriggered ? DragEvent.START : DragEvent.DRAG, drag));
  }

  override onTouchEnd(event: TouchEvent, location: Vec2): void {
    if (event.id !== this.touchId) return;
    this.drag?.update({ event, location });
    this.finish();
  }

  /** Ends where the finger was last seen. */
  override onTouchCancel(): void {
    this.finish();
  }

  private finish(): void {
    if (this.drag) reportRejection(this.emitEvent(DragEvent.END, this.drag));
    this.reset();
  }
}
