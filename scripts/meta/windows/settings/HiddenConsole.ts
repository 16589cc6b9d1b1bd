import { globals, type Node, NodeEvent, reportError } from '@quorvane/stage';

declare module '@quorvane/stage' {
  interface Globals {
    isConsoleStarted?: boolean;
  }
}

/** Only pages for testers have a console. */
interface PageWithConsole {
  startDebugConsole?(): unknown;
}

const TAPS = 10;
/** The longest time between two taps, in milliseconds. */
const LONGEST_PAUSE = 200;

/** Many quick taps on a node start the page's own console, once in a run. */
export class HiddenConsole {
  private node: Node | null = null;
  private taps = 0;
  private lastTap = 0;

  listen(node: Node): void {
    this.node = node;
    node.on(NodeEvent.TOUCH_END, this.countTap, this);
  }

  stop(): void {
    this.node?.off(NodeEvent.TOUCH_END, this.countTap, this);
  }

  private countTap(): void {
    if (globals.isConsoleStarted) return;
    const now = Date.now();
    this.taps = now - this.lastTap <= LONGEST_PAUSE ? this.taps + 1 : 1;
    this.lastTap = now;
    if (this.taps < TAPS) return;
    try {
      (globalThis as PageWithConsole).startDebugConsole?.();
      globals.isConsoleStarted = true;
    } catch (error) {
      reportError(error);
    }
  }
}
