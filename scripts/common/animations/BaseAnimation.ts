import type { Node, Vec2 } from '@quorvane/stage';

/** An effect whose end can be waited for. */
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

  /** Lets those who wait go on. */
  skip(): this {
    this.stop();
    this.finish();
    return this;
  }

  wait(): Promise<void> {
    return this._promise;
  }

  /** Where the node stands, as children of `space` see it. */
  getTargetPoint(space: Node, node: Node): Vec2 {
    return space.toLocal(node.toWorld({ x: 0, y: 0 }));
  }
}
