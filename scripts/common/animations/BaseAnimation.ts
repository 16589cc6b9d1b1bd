import type { Node, Vec2 } from '@quorvane/stage';

/** Base of animations whose end can be awaited. Subclasses begin in `start` and break off in `stop`. */
export class BaseAnimation {
  protected _promise!: Promise<void>;
  protected _resolve!: () => void;

  constructor() {
    this.initPromise();
  }

  initPromise(): void {
    this._promise = new Promise((resolve) => {
      this._resolve = resolve;
    });
  }

  finish(): void {
    this._resolve();
  }

  start(): this {
    return this;
  }

  stop(): this {
    return this;
  }

  /** Ends the animation at once, so that those who wait for it go on. */
  skip(): this {
    this.stop();
    this.finish();
    return this;
  }

  wait(): Promise<void> {
    return this._promise;
  }

  /** Returns the node's position in the coordinates of `space`'s children. */
  getTargetPoint(space: Node, node: Node): Vec2 {
    return space.toLocal(node.toWorld({ x: 0, y: 0 }));
  }
}
