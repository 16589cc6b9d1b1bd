import type { EventEmitter, EventKey } from '@quorvane/corebits';
import { findNode, type Node, reportError, tween, type Vec2 } from '@quorvane/stage';
import type { BackdropController, BackdropManager, HighlightOptions } from '../../ui/backdrop';
import { placeBeside } from './placeBeside';
import { ScreenScenarioBuilder, type ScreenScenarioBuilderOptions } from './ScreenScenarioBuilder';
import { waitForTap } from './waitForTap';

export interface TutorialScenarioBuilderOptions extends ScreenScenarioBuilderOptions {
  backdropManager?: BackdropManager | null;
  eventEmitter?: EventEmitter | null;
}

/** Dims the screen, highlights nodes and waits for taps. */
export class TutorialScenarioBuilder extends ScreenScenarioBuilder {
  protected readonly _backdropManager: BackdropManager | null;
  protected readonly _eventEmitter: EventEmitter | null;

  constructor({
    backdropManager = null,
    eventEmitter = null,
    ...options
  }: TutorialScenarioBuilderOptions = {}) {
    super(options);
    this._backdropManager = backdropManager;
    this._eventEmitter = eventEmitter;
  }

  showBackdrop(): this {
    return this.addAction(() => {
      const backdrop = this._backdropManager;
      if (!backdrop || backdrop.isShown()) return;
      this._addChange('backdrop', backdrop, () => (backdrop.isShown() ? backdrop.hide() : null));
      return backdrop.show();
    });
  }

  /** May end a window's backdrop, as `showBackdrop` adds none of its own while one is shown. */
  hideBackdrop(): this {
    return this.addAction(() => {
      this.changes.forget('backdrop', this._backdropManager);
      return this._backdropManager?.hide();
    });
  }

  addHighlight(targets: readonly unknown[], options?: HighlightOptions): this {
    return this.addAction(() => {
      for (const node of this._resolve(targets)) this._highlight(node, options);
    });
  }

  removeHighlight(targets: readonly unknown[]): this {
    return this.addAction(() => {
      for (const node of this._resolve(targets)) {
        this.changes.forget('highlight', node);
        this._backdropManager?.unhighlight(node);
      }
    });
  }

  /**
   * Lets touches reach the targets. If none of them exists, releases the input lock, which could otherwise
   * last forever.
   */
  attachInput(targets: readonly unknown[] = []): this {
    return this.addAction(() => {
      const nodes = this._resolve(targets);
      if (nodes.length === 0) this.openLock();
      for (const node of nodes) {
        this.changes.forget('detached input', node);
        this._addChange('attached input', node, (layer) => layer.detachInput(node));
        this._backdropManager?.attachInput(node);
      }
    });
  }

  detachInput(targets: readonly unknown[] = []): this {
    return this.addAction(() => {
      for (const node of this._resolve(targets)) {
        this.changes.forget('attached input', node);
        // After a failure, an open window must take touches again, or the player could never close it. Like
        // all open windows, it is highlighted.
        this._addChange('detached input', node, (layer) => {
          if (layer.getHighlightedNodes().has(node)) layer.attachInput(node);
        });
        this._backdropManager?.detachInput(node);
      }
    });
  }

  /** Blocks all touches that the backdrop doesn't let through, even while nothing is dimmed. */
  lockInput(): this {
    return this.addAction(() => {
      this._addChange('lock', this._backdropManager, () => this._backdropManager?.disable());
      this._backdropManager?.enable();
    });
  }

  unlockInput(): this {
    return this.addAction(() => {
      if (this.changes.forget('lock released early', this._backdropManager)) return;
      this.changes.forget('lock', this._backdropManager);
      this._backdropManager?.disable();
    });
  }

  /** Releases the lock early, and remembers that, so that the next `unlockInput` releases no other lock. */
  private openLock(): void {
    if (!this.changes.forget('lock', this._backdropManager)) return;
    this._backdropManager?.disable();
    this.changes.add('lock released early', this._backdropManager, () => {});
  }

  /**
   * Waits for a tap on a target, or anywhere if none are given. Doesn't wait if none of them exists, nor any longer
   * once everything is undone.
   */
  addWaitInput(targets: readonly unknown[] = []): this {
    return this.addAction(async () => {
      const canvas = findNode('Canvas');
      const nodes = targets.length === 0 && canvas ? [canvas] : this._resolve(targets);
      const undone = new Promise<void>((end) => this.changes.add('wait', nodes, end));
      await Promise.race([waitForTap(nodes), undone]);
      this.changes.forget('wait', nodes);
    });
  }

  /** Moves the node beside the targets, by default above them. */
  setTargetPosition(
    targets: readonly unknown[],
    node: Node,
    direction: Readonly<Vec2> = { x: 0, y: 1 },
  ): this {
    return this.addAction(() => placeBeside(this._resolve(targets), node, direction));
  }

  /** Seconds. */
  addDelay(length = 1): this {
    return this.addAction(() => tween({}).delay(length).start().finished);
  }

  /** Emits the event at once, not when the scenario plays. A listener's error doesn't affect the scenario. */
  emitEvent(name: EventKey, argument?: unknown): this {
    void (async () => this._eventEmitter?.emit(name, argument))().catch(reportError);
    return this;
  }

  protected _highlight(node: Node, options?: HighlightOptions): void {
    const backdrop = this._backdropManager;
    // An open window is already highlighted, and must stay so after a failure.
    if (!backdrop?.getController()?.getHighlightedNodes().has(node)) {
      this._addChange('highlight', node, (layer) => layer.unhighlight(node));
    }
    backdrop?.highlight(node, options);
  }

  /** Undoes the change only on the backdrop where it was made, since the next scene has another one. */
  private _addChange(kind: string, target: unknown, undo: (layer: BackdropController) => unknown): void {
    const layer = this._backdropManager?.getController();
    if (!layer) return;
    this.changes.add(kind, target, () => {
      if (layer.isValid && this._backdropManager?.getController() === layer) return undo(layer);
    });
  }
}
