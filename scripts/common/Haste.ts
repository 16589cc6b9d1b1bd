import { director, type Node, NodeEvent } from '@quorvane/stage';

/** Quick enough that nobody waits, and slow enough to see what happens. */
const TIMES = 5;

/** Of several shows at the same time the last one gives back the speed that was there before the first. */
const shows = new Set<Haste>();
let usual = 1;

/** A tap hurries a show that the player can only watch. */
export class Haste {
  private canvas: Node | null = null;

  /** The show begins; whoever begins it also ends it, come what may. */
  begin({ scene }: Node): void {
    if (this.canvas || !scene) return;
    if (shows.size === 0) usual = director.speed;
    shows.add(this);
    this.canvas = scene.canvas;
    // On its way down, before anything that keeps touches from the scene.
    this.canvas.on(NodeEvent.TOUCH_START, this.hurry, this, true);
  }

  end(): void {
    if (!this.canvas) return;
    this.canvas.off(NodeEvent.TOUCH_START, this.hurry, this, true);
    this.canvas = null;
    shows.delete(this);
    if (shows.size === 0) director.speed = usual;
  }

  private hurry(): void {
    director.speed = TIMES * usual;
  }
}
