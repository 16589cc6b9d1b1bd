import { Life, setEnabled } from './lifecycle';
import type { Node } from './Node';
import type { AbstractComponentClass } from './registry';
import { cancelAllTimers, cancelTimer, setTimer, type Timer } from './timers';

/**
 * Behaviour on a node. Public fields are its stored data: prefabs set them and copies include them. State
 * that only matters while it runs belongs in `#private` fields, which aren't copied.
 */
export abstract class Component {
  /** Null until the component is added to a node, which is before any of its lifecycle methods is called. */
  readonly node: Node = null as unknown as Node;
  /** Internal: bits of `Life`. */
  $life = 0;
  $enabled = true;
  $timers: Timer[] | null = null;
  /**
   * Internal: called as soon as it gets its node. Widgets that set their node's size or flags can't wait for `onLoad`,
   * because trees are measured and filled long before they are live.
   */
  $joined?(): void;

  // The lifecycle, in order. `onLoad` and `start` are called once; `start` waits for the next frame.
  onLoad?(): unknown;
  onEnable?(): unknown;
  start?(): unknown;
  update?(dt: number): void;
  onDisable?(): unknown;
  onDestroy?(): unknown;

  get enabled(): boolean {
    return this.$enabled;
  }
  set enabled(value: boolean) {
    setEnabled(this, value);
  }

  /** Enabled, and its node live. */
  get isRunning(): boolean {
    return this.$enabled && this.isValid && this.node?.isLive === true;
  }

  get isValid(): boolean {
    return (this.$life & Life.DESTROYED) === 0 && this.node?.isValid !== false;
  }

  /**
   * Calls back every `interval` seconds, `count` times in all; the first time after `delay` if given. If the
   * callback is already scheduled, only its interval changes.
   */
  schedule(callback: (dt: number) => void, interval = 0, count = Number.POSITIVE_INFINITY, delay = 0): void {
    setTimer(this, callback, interval, count, delay || interval);
  }

  /** Without a delay, calls back in the next frame. A callback that is already scheduled keeps its time. */
  scheduleOnce(callback: (dt: number) => void, delay = 0): void {
    setTimer(this, callback, 0, 1, delay);
  }

  unschedule(callback: (dt: number) => void): void {
    cancelTimer(this, callback);
  }

  unscheduleAll(): void {
    cancelAllTimers(this);
  }

  getComponent<T extends Component>(type: AbstractComponentClass<T> | string): T | null {
    return this.node.getComponent(type);
  }
  getComponents<T extends Component>(type: AbstractComponentClass<T> | string): T[] {
    return this.node.getComponents(type);
  }
  getComponentInChildren<T extends Component>(type: AbstractComponentClass<T> | string): T | null {
    return this.node.getComponentInChildren(type);
  }
  getComponentsInChildren<T extends Component>(type: AbstractComponentClass<T> | string): T[] {
    return this.node.getComponentsInChildren(type);
  }

  destroy(): void {
    this.node?.removeComponent(this);
  }
}
