import type { EventKey } from '@quorvane/corebits';
import { Component, component, findNode, type Node, NodeEvent, reportError } from '@quorvane/stage';
import { runInOrder } from '../common';
import { WindowComponent } from './WindowComponent';

/** The place in a scene where windows are shown. Its node needs a size to notice touches beside them. */
@component('WindowController')
export class WindowController extends Component {
  /** Gives this node the size of the target. */
  _fitTarget = false;
  /** If null, "Canvas". */
  _target: Node | null = null;
  /** Awaited after a new window has been added to the scene, while it is still invisible. */
  prepare: (window: WindowComponent) => unknown = () => {};

  override onLoad(): void {
    const target = this._fitTarget ? (this._target ?? findNode('Canvas')) : null;
    if (!target) return;
    const fit = (): void => {
      this.node.size = target.size;
    };
    target.on(NodeEvent.SIZE_CHANGED, fit, this);
    fit();
  }

  async show(window: WindowComponent): Promise<void> {
    if (!window.isValid || !this.isValid) return;
    const isNew = !window.node.parent;
    if (isNew) {
      // The window stays invisible until its own animation begins, which may have to wait for listeners.
      window.node.opacity = 0;
      this.node.addChild(window.node);
    }
    // If its scene ends meanwhile, nobody has seen the window, and what listens would act in the next scene.
    const tell = (event: EventKey) => window.isValid && window.events.emit(event);
    await runInOrder(
      () => isNew && this.prepare(window),
      () => tell(WindowComponent.EVENT_SHOW),
      () => window.show(),
      () => tell(WindowComponent.EVENT_SHOWN),
      () => window.isShowed && this.forwardTouches(window),
    );
  }

  /** The same as `show`. Not called yet. */
  open(window: WindowComponent): Promise<void> {
    return this.show(window);
  }

  async hide(window: WindowComponent): Promise<void> {
    if (!window.isValid) return;
    await runInOrder(
      () => window.events.emit(WindowComponent.EVENT_HIDE),
      () => window.hide(),
      () => window.events.emit(WindowComponent.EVENT_HIDDEN),
    );
  }

  async close(window: WindowComponent): Promise<void> {
    if (!window.isValid) return;
    await runInOrder(
      () => this.hide(window),
      () => window.node.destroy(),
    );
  }

  private forwardTouches(window: WindowComponent): void {
    const { node } = this;
    const forward = (): void => {
      window.events.emit(WindowComponent.EVENT_TOUCH_END).catch(reportError);
    };
    node.on(NodeEvent.TOUCH_END, forward, window);
    window.events.once(WindowComponent.EVENT_HIDE, () => node.off(NodeEvent.TOUCH_END, forward, window));
  }
}
