import { director, type Node, NodeEvent } from '@quorvane/stage';

/** Quick enough that nobody waits, and slow enough to see what happens. */
const SPEED_FACTOR = 5;

/** Instances between `begin` and `end`. The last one to end restores the speed from before the first. */
const active = new Set<SpeedUp>();
let usualSpeed = 1;

/** Lets a tap speed up animations that the player can only watch. */
export class SpeedUp {
  private canvas: Node | null = null;

  /** `isWaiting` can rule out taps by which the player already does something else. */
  constructor(private readonly isWaiting = (): boolean => true) {}

  /** From now on, a tap speeds up the game. The caller must call `end` in every case. */
  begin({ scene }: Node): void {
    if (this.canvas || !scene) return;
    if (active.size === 0) usualSpeed = director.speed;
    active.add(this);
    this.canvas = scene.canvas;
    // In the capture phase, before anything that keeps touches from the scene.
    this.canvas.on(NodeEvent.TOUCH_START, this.hurry, this, true);
  }

  end(): void {
    if (!this.canvas) return;
    this.canvas.off(NodeEvent.TOUCH_START, this.hurry, this, true);
    this.canvas = null;
    active.delete(this);
    if (active.size === 0) director.speed = usualSpeed;
  }

  private hurry(): void {
    if (this.isWaiting()) director.speed = SPEED_FACTOR * usualSpeed;
  }
}
