import { Component, component, instantiate, type Node, NodeEvent, type Prefab } from '@quorvane/stage';
import type { DevConsole } from './DevConsole';
import { DevConsoleComponent } from './DevConsoleComponent';

/** Puts the console's button into a scene and opens the panel when it is tapped. */
@component('DevConsoleLauncherComponent', { menu: 'Playrig/DevConsole/Launcher' })
export class DevConsoleLauncherComponent extends Component {
  /** Its root has a `DevConsoleComponent`. */
  _contentPrefab: Prefab | null = null;
  _buttonPrefab: Prefab | null = null;
  _buttonHolder: Node | null = null;
  /** The node that the panel is added to. */
  _parent: Node | null = null;
  #console: DevConsole | null = null;
  #isOpening = false;

  setDevConsole(console: DevConsole | null): void {
    this.#console = console;
    const holder = this._buttonHolder;
    if (!holder) return;
    holder.active = console?.isAvailable === true;
    if (!holder.active || !this._contentPrefab || !this._buttonPrefab || holder.children.length > 0) return;
    const button = instantiate(this._buttonPrefab);
    button.on(NodeEvent.TOUCH_END, this.open, this);
    holder.addChild(button);
  }

  /** Completes when the panel has slid in. */
  async open(): Promise<void> {
    if (this.#isOpening || !this._contentPrefab || !this._parent) return;
    const node = instantiate(this._contentPrefab);
    const panel = node.getComponent(DevConsoleComponent);
    if (!panel) throw new Error('The content of the developer console has no DevConsoleComponent');
    this.#isOpening = true;
    try {
      this._parent.addChild(node);
      panel.addItems(this.#console?.items ?? {});
      await panel.show();
    } finally {
      this.#isOpening = false;
    }
  }
}
