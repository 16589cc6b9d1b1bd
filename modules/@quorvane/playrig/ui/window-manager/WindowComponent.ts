import type { PlainRecord } from '@quorvane/corebits';
import {
  type AbstractComponentClass,
  Component,
  call,
  component,
  delay,
  ease,
  instantiateFrom,
  Layout,
  type Node,
  reportError,
  run,
  scaleTo,
  sequence,
  type Vec2,
  vec2,
} from '@quorvane/stage';
import { FaultTolerantEmitter } from '../common';
import { WindowLayoutComponent } from './layouts/WindowLayoutComponent';
import { type WindowLayoutHolder, WindowLayoutHolderType } from './WindowLayoutHolder';
import { type AudioEffectsPlayer, type LayoutOptions, nameOf, type WindowOptions } from './WindowOptions';

/** The root component of a window, with named places for layouts and events for what the player does. */
@component('WindowComponent', { menu: 'UI-Kit/WindowManager/WindowComponent' })
export class WindowComponent extends Component {
  /** The window should be closed, mostly because the player asks for it. The code that opened it does so. */
  static readonly EVENT_CLOSE = 1;
  /** The window is about to appear. */
  static readonly EVENT_SHOW = 2;
  /** The window has appeared. */
  static readonly EVENT_SHOWN = 3;
  /** The window is about to disappear, perhaps only until the one that covers it is closed. */
  static readonly EVENT_HIDE = 4;
  /** The window has disappeared. */
  static readonly EVENT_HIDDEN = 5;
  /** A touch ended while the window is shown, and nothing in the window, such as a button, stopped it. */
  static readonly EVENT_TOUCH_END = 'touchEnd';
  /** The game closes all windows at once. `EVENT_CLOSE` doesn't come then, so waits for it end here. */
  static readonly EVENT_DISMISS = 'dismiss';
  /** The window is destroyed and will never appear again. */
  static readonly EVENT_DESTROY = 'destroy';

  _hasButtonClose = false;
  _buttonClose: Node | null = null;
  _layoutHolders: WindowLayoutHolder[] = [];
  /** The scale from which it grows and to which it shrinks. */
  _minScale: Vec2 = vec2();
  /** Seconds. */
  _scaleDuration = 0.25;

  readonly #events = new FaultTolerantEmitter();
  readonly #layouts = new Map<string, WindowLayoutComponent>();
  #key: string | null = null;
  #outerClose = false;
  #showed = false;
  #soundPlayer: AudioEffectsPlayer | null = null;
  #audio: PlainRecord = {};
  #fullScale: Vec2 = vec2();

  get key(): string | null {
    return this.#key;
  }
  get hasOuterClose(): boolean {
    return this.#outerClose;
  }
  /** True from the end of the show animation to the end of the hide animation. */
  get isShowed(): boolean {
    return this.#showed;
  }
  get events(): FaultTolerantEmitter {
    return this.#events;
  }

  override onLoad(): void {
    this.#fullScale = vec2(this.node.scaleX, this.node.scaleY);
  }

  override onDestroy(): void {
    this.#events.emit(WindowComponent.EVENT_DESTROY).catch(reportError);
  }

  /** Called by the code that creates the window, before it is shown. */
  initialize(key: string, config: WindowOptions = {}): void {
    const { node } = this;
    const { audio, audioEffectsPlayer, width, height, anchor, buttonClose, outerClose, layouts } = config;
    this.#key = key;
    this.#audio = audio ?? {};
    this.#soundPlayer = audioEffectsPlayer ?? null;
    if (width) node.width = width;
    if (height) node.height = height;
    if (anchor) node.setAnchor(anchor.x, anchor.y);
    if (buttonClose !== undefined) this.setButtonCloseActive(Boolean(buttonClose));
    if (outerClose !== undefined) this.setOuterClose(outerClose);
    for (const [name, options] of Object.entries(layouts ?? {})) this.#addLayout(name, options);
  }

  #addLayout(key: string, options: LayoutOptions): void {
    if (options.prefab) {
      const node = instantiateFrom(options.prefab);
      const layout = node.getComponent(WindowLayoutComponent);
      if (layout) {
        // The layout's controls send their events to the window that is set when they are created.
        layout.window = this;
        layout.initialize(options);
        this.setLayout(key, layout);
      } else {
        console.warn(`Not found WindowLayoutComponent in prefab: ${nameOf(options.prefab)}`);
        node.destroy();
      }
    }
    const holder = options.active === false ? this.#holder(key) : null;
    if (holder?.node) holder.node.active = false;
  }

  #holder(key: string): WindowLayoutHolder | null {
    return this._layoutHolders.find((holder) => holder.key === key) ?? null;
  }

  getLayout(key: string): WindowLayoutComponent | null;
  /** Returns null if there is no such layout or it is of another type. */
  getLayout<T extends WindowLayoutComponent>(key: string, type: AbstractComponentClass<T>): T | null;
  getLayout(key: string, type: AbstractComponentClass = WindowLayoutComponent): WindowLayoutComponent | null {
    const layout = this.#layouts.get(key) ?? null;
    return layout instanceof type ? layout : null;
  }

  /** Passing null frees the key. */
  setLayout(key: string, layout: WindowLayoutComponent | null): void {
    if (!layout) {
      this.#layouts.delete(key);
      return;
    }
    this.#layouts.set(key, layout);
    layout.window = this;
    const holder = this.#holder(key);
    if (!holder) {
      console.warn(`Not found layout holder by key: ${key}`);
    } else if (holder.type === WindowLayoutHolderType.Node) {
      holder.node?.addChild(layout.node);
    } else {
      const outerLayout = this.#layouts.get(holder.parent);
      if (outerLayout?.hasSubLayout && outerLayout.subLayout) outerLayout.subLayout.addChild(layout.node);
      else console.warn(`Not found subLayout by key: ${key}`);
    }
  }

  async show(): Promise<void> {
    if (this.#showed) return;
    await this._show();
    this.#showed = true;
  }

  async hide(): Promise<void> {
    if (!this.#showed) return;
    try {
      await this._hide();
    } finally {
      this.#showed = false;
      // Even if the animation fails, this window must be gone before the next one opens.
      if (this.isValid) this.node.active = false;
    }
  }

  protected async _show(): Promise<void> {
    this.playSound('open');
    const { node } = this;
    // Activated first: a root that was stored inactive only reads its full scale in `onLoad`.
    node.active = true;
    node.setScale(this._minScale.x, this._minScale.y);
    node.opacity = 0;
    const appear = call(() => {
      for (const layout of node.getComponentsInChildren(Layout)) layout.refresh();
      node.opacity = 255;
    });
    const grow = ease(scaleTo(this._scaleDuration, this.#fullScale.x, this.#fullScale.y), 'backOut');
    // Invisible for one frame, in which its components start and may still change the layout.
    await run(node, sequence(delay(0), appear, grow));
  }

  protected async _hide(): Promise<void> {
    this.playSound('close');
    await run(this.node, ease(scaleTo(this._scaleDuration, this._minScale.x, this._minScale.y), 'backIn'));
    this.node.active = false;
  }

  playSound(name: string): void {
    const sound = this.#audio[name];
    if (sound) this.#soundPlayer?.play(sound);
  }

  /** Resolves when the listeners that close the window are done. */
  async emitEventClose(): Promise<void> {
    await this.#events.emit(WindowComponent.EVENT_CLOSE);
  }

  /**
   * Called for a tap beside the window. Ignored until the window is shown, as the tap was meant for what was
   * there before.
   */
  async emitOuterClose(): Promise<void> {
    if (this.#outerClose && this.#showed) await this.emitEventClose();
  }

  setOuterClose(on: boolean): void {
    this.#outerClose = on;
  }

  setButtonCloseActive(active: boolean): void {
    if (this._hasButtonClose && this._buttonClose) this._buttonClose.active = active;
  }

  /** Lays out the content again, in windows that can do so. Not called yet. */
  updateTemplate(): void {}
}
