import type { EventKey } from '@quorvane/corebits';
import { type Component, type Node, reportError } from '@quorvane/stage';
import { FaultTolerantEmitter } from '../common';
import { WindowComponent, type WindowTable } from '../window-manager';
import type { BackdropController, BackdropLook, HighlightOptions } from './BackdropController';

/**
 * Lets several users share one backdrop: the first one switches it on, the last one off. Each call that shows
 * it needs one that hides it. Between two scenes there is no layer, and nothing is shown. Of the events, the
 * game only listens to `EVENT_SHOW`.
 */
export class BackdropManager extends FaultTolerantEmitter {
  /** The backdrop is about to appear. */
  static readonly EVENT_SHOW = Symbol('show');
  /** The backdrop has appeared. Emitted even if it has been hidden again meanwhile. */
  static readonly EVENT_SHOWN = Symbol('shown');
  /** The backdrop is about to disappear. */
  static readonly EVENT_HIDE = Symbol('hide');
  /** The backdrop has disappeared. Emitted even if it has been shown again meanwhile. */
  static readonly EVENT_HIDDEN = Symbol('hidden');

  private controller: BackdropController | null = null;
  private enableCount = 0;
  private fadeInCount = 0;

  constructor(private readonly windowConfig: WindowTable = {}) {
    super();
  }

  setController(controller: BackdropController): void {
    this.controller = controller;
    this.enableCount = 0;
    this.fadeInCount = 0;
  }
  getController(): BackdropController | null {
    return this.controller;
  }

  enable(): void {
    if (this.enableCount === 0) this.layer?.enable();
    this.enableCount++;
  }
  disable(): void {
    this.enableCount = Math.max(0, this.enableCount - 1);
    if (this.enableCount === 0) this.layer?.disable();
  }

  isEnabled(): boolean {
    return this.enableCount > 0;
  }
  isShown(): boolean {
    return this.fadeInCount > 0;
  }

  /** The layer must be enabled first. */
  async fadeIn(seconds?: number): Promise<void> {
    if (this.fadeInCount++ > 0) return;
    await this.tell(BackdropManager.EVENT_SHOW);
    // The backdrop may have been hidden again while the listeners ran.
    if (this.isShown()) await this.layer?.fadeIn(seconds);
    await this.tell(BackdropManager.EVENT_SHOWN);
  }

  async fadeOut(seconds?: number): Promise<void> {
    this.fadeInCount = Math.max(0, this.fadeInCount - 1);
    if (this.isShown()) return;
    await this.tell(BackdropManager.EVENT_HIDE);
    if (!this.isShown()) await this.layer?.fadeOut(seconds);
    await this.tell(BackdropManager.EVENT_HIDDEN);
  }

  /** Shows the backdrop, with the opacity from the window's configuration if there is one. */
  async show(seconds?: number, window?: WindowComponent | null): Promise<void> {
    this.layer?.setRenderConfig(this.lookOf(window), false);
    this.enable();
    await this.fadeIn(seconds);
  }

  async hide(seconds?: number): Promise<void> {
    await this.fadeOut(seconds);
    this.disable();
    this.layer?.resetColor(false);
  }

  /** For a window, also sets the opacity that its configuration wants. */
  highlight(target: Node | Component, options?: HighlightOptions): void {
    this.layer?.setRenderConfig(this.lookOf(target));
    this.layer?.highlight(target, options);
  }
  unhighlight(target: Node | Component): void {
    this.layer?.resetColor();
    this.layer?.unhighlight(target);
  }
  /** Also true while nothing is dimmed. */
  hasHighlight(target: Node | Component): boolean {
    return this.layer?.hasHighlight(target) ?? true;
  }

  attachInput(target: Node | Component): void {
    this.layer?.attachInput(target);
  }
  detachInput(target: Node | Component): void {
    this.layer?.detachInput(target);
  }
  /** Also true while nothing is blocked. */
  hasInput(target: Node | Component): boolean {
    return this.layer?.hasInput(target) ?? true;
  }

  stashHighlight(): void {
    this.layer?.stashHighlight();
  }
  restoreHighlight(): void {
    this.layer?.restoreHighlight();
  }

  private get layer(): BackdropController | null {
    return this.controller?.isValid ? this.controller : null;
  }

  private lookOf(target: unknown): BackdropLook {
    const key = target instanceof WindowComponent ? target.key : null;
    const config = key !== null && Object.hasOwn(this.windowConfig, key) ? this.windowConfig[key] : null;
    return (config?.backdrop as BackdropLook | undefined) ?? {};
  }

  /** A listener's error must not leave the screen dark. */
  private async tell(event: EventKey): Promise<void> {
    await this.emit(event).catch(reportError);
  }
}
