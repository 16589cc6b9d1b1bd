import { CursorComponent } from '../../ui/cursor';
import { ScreenScenarioBuilder } from './ScreenScenarioBuilder';

/** Controls the hand that shows the player what to do. */
export class CursorScenarioBuilder extends ScreenScenarioBuilder {
  private _cursor: CursorComponent | null = null;

  /** Finds the hand at once, not when the scenario plays, since all later calls are for it. */
  setCursor(target: unknown): this {
    for (const node of this._targetResolver.resolveTarget(target)) {
      this._cursor = node.getComponent(CursorComponent);
      if (this._cursor) return this;
    }
    throw new Error(`Not found Cursor by target: ${target}`);
  }

  /** In seconds: `duration` until the hand hides by itself, `waitDuration` until it appears. */
  showCursor(animate?: boolean, duration?: number, waitDuration?: number): this {
    return this.addCall((cursor) => {
      // Even if the hand is shown twice, it has to be hidden only once.
      this.changes.forget('cursor', cursor);
      this.changes.add('cursor', cursor, () => cursor.hide(false));
      return cursor.show(animate, duration, waitDuration);
    });
  }

  hideCursor(animate?: boolean): this {
    return this.addCall((cursor) => {
      this.changes.forget('cursor', cursor);
      return cursor.hide(animate);
    });
  }

  /** Each point of the path is a list of targets; the hand moves to their middle. */
  setMovePath(path: readonly (readonly unknown[])[]): this {
    return this.addCall((cursor) => {
      const groups = path.map((point) => this._resolve(point));
      if (groups.every((group) => group.length === 0)) {
        console.warn(`Not resolved targets by '${JSON.stringify(path, null, 2)}'`);
      }
      cursor.setMovePath(groups);
    });
  }

  /**
   * The hand is hidden while the player drags on one of the targets. With `setHideOnTouchStart`, a touch is
   * enough, and the hand stays hidden until it is shown again.
   */
  setInputTargets(targets: readonly unknown[]): this {
    return this.addCall((cursor) => cursor.setInputTargets(this._resolve(targets)));
  }

  setRepeatForever(flag: boolean): this {
    return this.addCall((cursor) => cursor.setRepeatForever(flag));
  }

  setHideOnTouchStart(flag: boolean): this {
    return this.addCall((cursor) => cursor.setHideOnTouchStart(flag));
  }

  /** For a `SpineCursorComponent`, whose states are animations. Other hands ignore it. */
  setState(state: string): this {
    return this.addCall((cursor) => cursor.setState(state));
  }

  setDefaultState(): this {
    return this.addCall((cursor) => cursor.setDefaultState());
  }

  /** Without `scale`, the hand gets its original one back. */
  setScale(scale?: number): this {
    return this.addCall((cursor) => cursor.setScale(scale));
  }

  private addCall(call: (cursor: CursorComponent) => unknown): this {
    const cursor = this._cursor;
    return this.addAction(() => {
      if (!cursor) throw new Error('Cursor is not set');
      return call(cursor);
    });
  }
}
