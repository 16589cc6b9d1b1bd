import type { SpriteFrame } from '../assets';
import { globalEvents, NodeEvent } from '../events';
import { rectContains, type Vec2 } from '../geometry';
import { input, type TouchEvent } from '../input';
import { Component, component, type Node } from '../nodes';
import { type ClickHandler, callAll } from './ClickHandler';
import { watched } from './fields';
import { Sprite } from './Sprite';

export type ButtonTransition = 'none' | 'sprite' | 'scale';
type ButtonState = 'normal' | 'hover' | 'pressed' | 'disabled';

export const CLICK = 'click';
/** Emitted on `globalEvents` with the button when a tap ends that counts, before any handler is called. */
export const BUTTON_PRESSED = 'button:pressed';

/** Reacts to taps. While it is enabled, its node takes touches even if `interactable` is false. */
@component('Button')
export class Button extends Component {
  /** Whether taps count. */
  @watched interactable = true;
  @watched transition: ButtonTransition = 'none';
  /** The node whose appearance reacts to touches; by default the button's own. */
  @watched target: Node | null = null;
  @watched normalSprite: SpriteFrame | null = null;
  @watched hoverSprite: SpriteFrame | null = null;
  @watched pressedSprite: SpriteFrame | null = null;
  @watched disabledSprite: SpriteFrame | null = null;
  /** The target's scale while pressed, relative to its own scale. */
  zoomScale = 0.95;
  /** Seconds that the zoom takes. */
  duration = 0.1;
  /**
   * Emits no `BUTTON_PRESSED`, for which the game plays a click. Such a button has a sound of its own, or
   * none.
   */
  silent = false;
  /**
   * For a button that spends or takes away something: it ignores swipes, and taps that quickly follow one in
   * the same place that was meant for something else.
   */
  careful = false;
  /** Called in this order; each gets the touch event and its stored data. */
  clickEvents: ClickHandler[] = [];
  #pressed = false;
  #hovered = false;
  #zoom = 1;
  /** The target's own scale. */
  #rest: Vec2 | null = null;

  override onEnable(): void {
    for (const [event, handler] of this.listeners()) this.node.on(event, handler, this);
    // In the capture phase, which comes before all other listeners.
    this.node.on(NodeEvent.TOUCH_END, this.onTouchEnd, this, true);
    this.queueClick();
    this.fieldChanged();
  }

  override onDisable(): void {
    for (const [event, handler] of this.listeners()) this.node.off(event, handler, this);
    this.node.off(NodeEvent.TOUCH_END, this.onTouchEnd, this, true);
    this.node.off(NodeEvent.TOUCH_END, this.click, this);
    this.#hovered = false;
    this.release();
    this.zoomTo(1);
  }

  override update(dt: number): void {
    if (this.transition !== 'scale') return;
    const goal = this.#pressed ? this.zoomScale : 1;
    if (this.#zoom === goal) return;
    const step =
      this.duration > 0 ? (Math.abs(this.zoomScale - 1) * dt) / this.duration : Number.POSITIVE_INFINITY;
    this.zoomTo(
      Math.abs(goal - this.#zoom) <= step ? goal : this.#zoom + Math.sign(goal - this.#zoom) * step,
    );
  }

  fieldChanged(): void {
    if (!this.isRunning || this.transition !== 'sprite') return;
    const sprite = (this.target ?? this.node).getComponent(Sprite);
    const frame = this[`${this.state}Sprite`] ?? this.normalSprite;
    if (sprite && frame) sprite.spriteFrame = frame;
  }

  private listeners(): [event: string, handler: (event: TouchEvent) => void][] {
    return [
      [NodeEvent.TOUCH_START, this.press],
      [NodeEvent.TOUCH_MOVE, this.slide],
      [NodeEvent.TOUCH_CANCEL, this.release],
      [NodeEvent.MOUSE_ENTER, this.enter],
      [NodeEvent.MOUSE_LEAVE, this.leave],
    ];
  }

  private get state(): ButtonState {
    if (!this.interactable) return 'disabled';
    if (this.#pressed) return 'pressed';
    return this.#hovered ? 'hover' : 'normal';
  }

  /** Whether the last tap here was only a moment ago and meant for something else. */
  private get isAccidentalTap(): boolean {
    const box = this.node.ownBox();
    return input.isAccidental(this.node, (place) => rectContains(box, this.node.toLocal(place)));
  }

  private onTouchEnd(touch?: TouchEvent): void {
    // A press without a finger is always deliberate.
    if (touch && this.careful && (this.isAccidentalTap || touch.isSwipe)) {
      // After a swipe on this button, the next tap counts.
      touch.isAccidental = this.isAccidentalTap;
      touch.stopPropagation();
      this.release();
      return;
    }
    // A plain area that only keeps touches from what lies behind it is not pressed.
    const answers = this.transition !== 'none' || this.clickEvents.length > 0;
    if (answers && this.interactable && !this.silent) globalEvents.emit(BUTTON_PRESSED, this);
    this.queueClick();
  }

  /** The click comes after the node's other listeners, whenever they were added. */
  private queueClick(): void {
    this.node.off(NodeEvent.TOUCH_END, this.click, this);
    this.node.on(NodeEvent.TOUCH_END, this.click, this);
  }

  private click(event: TouchEvent): void {
    this.release();
    if (!this.interactable) return;
    callAll(this.clickEvents, event);
    if (this.node.isValid) this.node.emit(CLICK, this);
  }

  private press(): void {
    this.setPressed(this.interactable);
  }

  /** Shows beforehand whether letting go here would count. */
  private slide(event: TouchEvent): void {
    const inside = rectContains(this.node.ownBox(), this.node.toLocal(event.location));
    this.setPressed(inside && this.interactable);
  }

  private release(): void {
    this.setPressed(false);
  }

  private setPressed(pressed: boolean): void {
    if (pressed === this.#pressed) return;
    this.#pressed = pressed;
    this.fieldChanged();
  }

  private enter(): void {
    this.#hovered = true;
    this.fieldChanged();
  }
  private leave(): void {
    this.#hovered = false;
    this.fieldChanged();
  }

  /** Something else may animate the scale meanwhile; then the zoom only multiplies what is there. */
  private zoomTo(zoom: number): void {
    if (zoom === this.#zoom) return;
    const target = this.target ?? this.node;
    const { scaleX, scaleY } = target;
    const rest = this.#rest;
    const untouched = rest && scaleX === rest.x * this.#zoom && scaleY === rest.y * this.#zoom;
    this.#rest = untouched ? rest : { x: scaleX / this.#zoom, y: scaleY / this.#zoom };
    this.#zoom = zoom;
    target.setScale(this.#rest.x * zoom, this.#rest.y * zoom);
  }
}

declare module '../events/globals' {
  interface GlobalEventMap {
    [BUTTON_PRESSED]: [button: Button];
  }
}
