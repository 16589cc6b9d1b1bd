import { type Node, NodeEvent } from '@quorvane/stage';

interface TouchHandlers {
  start(): void;
  move(): void;
  end(): void;
}

/** Observes touches on some nodes before the nodes themselves receive them. */
export class TouchWatcher {
  private nodes: readonly Node[] = [];

  constructor(private readonly handlers: TouchHandlers) {}

  start(nodes: readonly Node[]): void {
    this.stop();
    this.nodes = nodes;
    for (const node of nodes) for (const [kind, handler] of this.kinds()) node.on(kind, handler, this, true);
  }

  stop(): void {
    for (const node of this.nodes) {
      for (const [kind, handler] of this.kinds()) node.off(kind, handler, this, true);
    }
    this.nodes = [];
  }

  private kinds(): [string, () => void][] {
    const { start, move, end } = this.handlers;
    return [
      [NodeEvent.TOUCH_START, start],
      [NodeEvent.TOUCH_MOVE, move],
      [NodeEvent.TOUCH_END, end],
      [NodeEvent.TOUCH_CANCEL, end],
    ];
  }
}
