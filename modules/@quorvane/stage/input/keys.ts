import { EventTarget } from '../events';

export const KEY_DOWN = 'keydown';

export class KeyEvent {
  isStopped = false;

  /** In lower case: "escape", "backspace", "back" (a phone's back key), "tab", .. */
  constructor(readonly code: string) {}

  /** Keeps the key from the listeners that follow. */
  stop(): void {
    this.isStopped = true;
  }
}

class KeyTarget extends EventTarget {
  protected override isStopped(args: readonly unknown[]): boolean {
    return args[0] instanceof KeyEvent && args[0].isStopped;
  }
}

export const keys: EventTarget = new KeyTarget();
