import { EventEmitter, type EventKey } from '@quorvane/corebits';
import { Component, component, type Material, RenderComponent, reportError } from '@quorvane/stage';
import type { ControlOptions } from './ControlOptions';

/** A control in a window. It accepts a click only when the previous one has been handled. */
@component('ControlComponent', { menu: 'UI-Kit/Controls/ControlComponent' })
export class ControlComponent extends Component {
  _grayscaleOnDisabled = false;
  _grayscaleMaterial: Material | null = null;
  readonly #events = new EventEmitter();
  #interactable = true;
  #disabled = false;
  /** The original materials of the parts that are now gray. */
  readonly #materials = new Map<RenderComponent, Material>();

  get events(): EventEmitter {
    return this.#events;
  }

  get interactable(): boolean {
    return this.#interactable;
  }

  /** The same as `interactable`, but subclasses can also set it. */
  protected get _interactable(): boolean {
    return this.#interactable;
  }
  protected set _interactable(value: boolean) {
    this.#interactable = value;
  }
  /** Whether `setDisabled` has disabled the control. */
  protected get _disableButton(): boolean {
    return this.#disabled;
  }

  /** Calls the listeners asynchronously; until all of them are done, further clicks are ignored. */
  protected async _emitEvent(name: EventKey, ...args: unknown[]): Promise<void> {
    if (name === '' || !this.#interactable || this.#disabled) return;
    this.#interactable = false;
    await Promise.resolve();
    try {
      await this.#events.emit(name, ...args);
    } catch (error) {
      reportError(error);
    } finally {
      this.#interactable = true;
    }
  }

  setActive(active: boolean): void {
    this.node.active = active;
  }

  /** Reset to true once a click has been handled. For a lasting block, use `setDisabled`. */
  setInteractable(interactable: boolean): void {
    this.#interactable = interactable;
  }

  setGrayscale(gray: boolean): void {
    if (!gray) {
      for (const [part, material] of this.#materials) part.material = material;
      this.#materials.clear();
      return;
    }
    if (!this._grayscaleMaterial) return;
    for (const part of this.getComponentsInChildren(RenderComponent)) {
      if (this.#materials.has(part)) continue;
      this.#materials.set(part, part.material);
      part.material = this._grayscaleMaterial;
    }
  }

  setDisabled(disabled: boolean): void {
    this.#disabled = disabled;
    if (this._grayscaleOnDisabled) this.setGrayscale(disabled);
  }

  initialize({ width, height, active }: ControlOptions = {}): void {
    if (width) this.node.width = width;
    if (height) this.node.height = height;
    if (typeof active === 'boolean') this.setActive(active);
  }
}
