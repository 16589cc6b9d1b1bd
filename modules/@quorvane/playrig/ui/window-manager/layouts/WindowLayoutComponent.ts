import { deepMerge, type EventKey, isPlainRecord, type PlainRecord } from '@quorvane/corebits';
import { Component, component, instantiateFrom, Layout, type Node, reportError } from '@quorvane/stage';
import { ControlComponent, type ControlOptions } from '../../controls';
import type { KeyNode } from '../../key-node';
import type { WindowComponent } from '../WindowComponent';
import { type LayoutOptions, nameOf } from '../WindowOptions';

/** A part of a window's content. It fills itself and reports what the player does as events of the window. */
@component('WindowLayoutComponent', { menu: 'UI-Kit/WindowManager/WindowLayoutComponent' })
export class WindowLayoutComponent extends Component {
  _hasSubLayout = false;
  /** Where other layouts may go. */
  _subLayout: Node | null = null;
  /** Nodes that the option `nodes` shows or hides. */
  _nodes: KeyNode[] = [];
  protected _options: PlainRecord = {};
  #window: WindowComponent | null = null;

  get hasSubLayout(): boolean {
    return this._hasSubLayout;
  }
  get subLayout(): Node | null {
    return this._subLayout;
  }
  get window(): WindowComponent | null {
    return this.#window;
  }
  set window(window: WindowComponent | null) {
    this.#window = window;
  }

  /** Merges the options into the existing ones. */
  initialize(options: LayoutOptions = {}): void {
    if (!isPlainRecord(options)) throw new Error(`\`${options}\` is not an Option Object`);
    this._options = deepMerge(this._options, options);
    const nodes = (this._options as LayoutOptions).nodes ?? {};
    for (const { key, node } of this._nodes) {
      if (node && nodes[key] !== undefined) node.active = Boolean(nodes[key]);
    }
  }

  getOptions(): PlainRecord {
    return this._options;
  }

  setContent(_content: unknown): void {
    throw new Error('Method not implemented');
  }

  /** Does nothing without an event key. */
  async emitWindowEvent(data: unknown, eventKey?: EventKey | null): Promise<void> {
    if (eventKey !== undefined && eventKey !== null) await this.#window?.events.emit(eventKey, data);
  }

  /** Emits an event of the window. Doesn't wait for the listeners, and their errors are only reported. */
  tellWindow(event: EventKey, ...data: unknown[]): void {
    void (async () => this.#window?.events.emit(event, ...data))().catch(reportError);
  }

  protected _instantiateLayout<T extends WindowLayoutComponent = WindowLayoutComponent>(
    parent: Node,
    config: LayoutOptions,
    content?: unknown,
    index?: number,
  ): T {
    const node = instantiateFrom(config.prefab ?? '');
    const layout = node.getComponent(WindowLayoutComponent);
    if (!layout) {
      node.destroy();
      throw new Error(`Not found WindowLayoutComponent in prefab: ${nameOf(config.prefab)}`);
    }
    if (index === undefined) parent.addChild(node);
    else parent.insertChild(node, index);
    layout.window = this.#window;
    layout.initialize(config);
    if (content !== undefined && content !== null) layout.setContent(content);
    parent.getComponent(Layout)?.refresh();
    return layout as T;
  }

  /** Puts the new layout in the old node's place. The parent's `Layout` runs only after that. */
  protected _replaceLayout<T extends WindowLayoutComponent = WindowLayoutComponent>(
    parent: Node,
    config: LayoutOptions,
    content: unknown,
    old: Node,
  ): T {
    const index = old.siblingIndex;
    const row = parent.getComponent(Layout);
    if (row) row.enabled = false;
    try {
      old.destroy();
      return this._instantiateLayout<T>(parent, config, content, index);
    } finally {
      if (row) row.enabled = true;
    }
  }

  protected _clearRoot(root: Node): void {
    root.destroyAllChildren();
    root.getComponent(Layout)?.refresh();
  }

  /**
   * The parent grows to the control's size if it is smaller. The control's events go to the window that is
   * set now, even if it changes later.
   */
  protected _instantiateControl(parent: Node, config: ControlOptions): ControlComponent {
    const node = instantiateFrom(config.prefab ?? '');
    const control = node.getComponent(ControlComponent);
    if (!control) {
      node.destroy();
      throw new Error(`Not found ControlComponent in prefab: ${nameOf(config.prefab)}`);
    }
    control.initialize(config);
    const window = this.#window;
    for (const [event, windowEvent] of Object.entries(config.events ?? {})) {
      control.events.on(event, (...args) => window?.events.emit(windowEvent, ...args));
    }
    parent.setSize(Math.max(parent.width, node.width), Math.max(parent.height, node.height));
    parent.addChild(node);
    return control;
  }
}
