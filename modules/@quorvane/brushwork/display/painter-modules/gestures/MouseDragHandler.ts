import { type MouseEvent, reportRejection, type Vec2 } from '@quorvane/stage';
import { type DragBehavior, DragEvent } from './DragEvent';
import { GestureHandler } from './GestureHandler';

/** Turns mouse strokes into drag events: one button draws, the others have the behaviour "move". */
export class MouseDragHandler extends GestureHandler {
  private readonly drawButton: number;
  private drag: DragEvent | null = null;

  constructor({ drawButton }: { drawButton: number }) {
    super();
    this.drawButton = drawButton;
  }

  override reset(): void {
    this.drag = null;
  }

  /** Locks the controller, since the left button also acts as a finger, which would start a second stroke. */
  override onMouseDown(event: MouseEvent, location: Vec2): void {
    this.lockController();
    const behavior = this.behaviorOf(event);
    // A stroke is still there if a second button is pressed, or if the release went unnoticed.
    if (this.drag) this.drag.behavior = behavior;
    else this.drag = new DragEvent({ event, location, behavior });
    reportRejection(this.emitEvent(DragEvent.START, this.drag));
  }

  override onMouseMove(event: MouseEvent, location: Vec2): void {
    if (!this.drag) {
      reportRejection(this.emitEvent(DragEvent.MOVE, event));
    } else if (event.isButtonDown) {
      this.drag.update({ event, location });
      reportRejection(this.emitEvent(DragEvent.DRAG, this.drag));
    } else {
      // The button was released elsewhere, so `onMouseUp` was never called. This calls `reset`, which
      // abandons the stroke without an `END`.
      this.unlockController();
    }
  }

  override onMouseUp(event: MouseEvent, location: Vec2): void {
    const behavior = this.behaviorOf(event);
    if (this.drag?.behavior === behavior) this.drag.update({ event, location });
    this.finish(behavior);
  }

  /** The left button also acts as a finger, whose touch ends here even if the mouse has left the picture. */
  override onTouchEnd(): void {
    this.finish(DragEvent.BEHAVIOR_DRAW);
  }
  override onTouchCancel(): void {
    this.finish(DragEvent.BEHAVIOR_DRAW);
  }

  /** Ends the stroke under way if it has this behaviour. */
  private finish(behavior: DragBehavior): void {
    if (this.drag?.behavior !== behavior) return;
    reportRejection(this.emitEvent(DragEvent.END, this.drag));
    // This also calls `reset` on every handler.
    this.unlockController();
  }

  private behaviorOf({ button }: MouseEvent): DragBehavior {
    return button === this.drawButton ? DragEvent.BEHAVIOR_DRAW : DragEvent.BEHAVIOR_MOVE;
  }
}
