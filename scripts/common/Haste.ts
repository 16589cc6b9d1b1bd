import { director, type Node, NodeEvent } from '@quorvane/stage';

/** Quick enough that nobody waits, and slow enough to see what happens. */
const TIMES = 5;

/** A tap hurries a show that the player can only watch. */
export class Haste {
  private canvas: Node | null = null;
  private usual = 1;

  /** The show begins; whoever begins it also ends it, come what may. */
  begin({ scene }: Node): void {
    if (this.canvas || !scene) return;
    this.canvas = scene.canvas;
    this.usual = director.speed;
    // On its way down, before anything that keeps touches from the scene.
    this.canvas.on(NodeEvent.TOUCH_START, this.hurry, this, true);
  }

  end(): void {
    if (!this.canvas) return;
    this.canvas.off(NodeEvent.TOUCH_START, this.hurry, this, true);
    this.canvas = null;
    director.speed = this.usual;
  }

  private hurry(): void {
    director.speed = TIMES * this.usual;
  }
}
