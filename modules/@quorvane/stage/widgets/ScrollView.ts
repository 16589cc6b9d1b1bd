import { NodeEvent } from '../events';
import { type Vec2, vec2 } from '../geometry';
import { input, type MouseEvent, type TouchEvent } from '../input';
import { Component, component, type Node } from '../nodes';
import { watched } from './fields';
import { ScrollDrag } from './ScrollDrag';
import { coast, glide, type ScrollMotion } from './scrollMotion';

/** Emitted on the list's node, with the list. */
export const ScrollEvent = {
  /** A finger begins to drag the content. */
  BEGAN: 'scroll-began',
  /** The list has moved its content. */
  SCROLLING: 'scrolling',
  /** The content has come to rest after a finger or a timed scroll, whatever stopped it. */
  ENDED: 'scroll-ended',
} as const;

/** The share of the finger's movement that the content follows beyond its ends. */
const OVERSCROLL_SHARE = 0.4;
const BOUNCE_SECONDS = 0.25;
/** Units per second. Nobody can aim at what moves faster, so a touch only stops it. */
const TOO_FAST = 300;

/**
 * Scrolls its content, by finger and by method calls. Offsets that are passed in count from the content's top
 * left corner, both positive. The `offset` that is read is the content's own shift, so x ≤ 0 and y ≥ 0.
 */
@component('ScrollView')
export class ScrollView extends Component {
  @watched content: Node | null = null;
  horizontal = false;
  vertical = true;
  #drag: ScrollDrag | null = null;
  #motion: ScrollMotion | null = null;
  /** The speed at which the content moved by itself in the last frame. */
  #speed = 0;
  /** Whether `ScrollEvent.ENDED` still has to be emitted. */
  #isRestless = false;
  /** The offset that was scrolled to, which is kept when sizes change. */
  #kept = vec2();
  /** The content whose events it listens to. */
  #heard: Node | null = null;
  /** Whether the content is being moved by the list itself. */
  #moving = false;

  /** The node through which the content is seen. */
  get view(): Node {
    return this.content?.parent ?? this.node;
  }

  get offset(): Vec2 {
    const { x, y } = this.scrolled;
    // `-x` would turn 0 into -0.
    return { x: 0 - x, y };
  }

  /** The current offset, in the form that `scrollToOffset` takes. */
  get scrolled(): Vec2 {
    if (!this.content) return vec2();
    const content = this.content.boundingBox();
    const view = this.view.ownBox();
    return { x: view.x - content.x, y: content.y + content.height - view.y - view.height };
  }

  /** How far the content can be scrolled; 0 where it fits. */
  get maxOffset(): Vec2 {
    if (!this.content) return vec2();
    const content = this.content.boundingBox();
    const view = this.view.ownBox();
    return { x: Math.max(0, content.width - view.width), y: Math.max(0, content.height - view.height) };
  }

  get isScrolling(): boolean {
    return this.#drag?.isScrolling === true || this.#motion !== null;
  }

  /** Without `seconds`, jumps there. `slowing` slows down towards the end; otherwise the speed is even. */
  scrollToOffset(offset: Vec2, seconds = 0, slowing = true): void {
    if (seconds > 0 && this.isRunning) {
      // The next move of a finger that drags the content would take it back in one step.
      if (this.#drag?.isScrolling) return;
      this.startMotion(glide(this.scrolled, () => this.clamp(offset), seconds, slowing));
      return;
    }
    this.moveTo(this.clamp(offset));
    this.rest();
  }

  scrollToTop(seconds?: number, slowing?: boolean): void {
    this.scrollToOffset({ x: this.scrolled.x, y: 0 }, seconds, slowing);
  }
  scrollToBottom(seconds?: number, slowing?: boolean): void {
    this.scrollToOffset({ x: this.scrolled.x, y: this.maxOffset.y }, seconds, slowing);
  }
  scrollToLeft(seconds?: number, slowing?: boolean): void {
    this.scrollToOffset({ x: 0, y: this.scrolled.y }, seconds, slowing);
  }

  /** The content stays where it is. */
  stopScroll(): void {
    this.rest();
  }

  override $joined(): void {
    this.fieldChanged();
  }

  override onEnable(): void {
    // In the capture phase, the list hears of a touch before the nodes in it do.
    for (const [event, handler] of this.touchListeners()) this.node.on(event, handler, this, true);
    this.node.on(NodeEvent.MOUSE_WHEEL, this.scrollByWheel, this);
    this.view.on(NodeEvent.SIZE_CHANGED, this.keepPlace, this);
    this.keepPlace();
  }

  override onDisable(): void {
    for (const [event, handler] of this.touchListeners()) this.node.off(event, handler, this, true);
    this.node.off(NodeEvent.MOUSE_WHEEL, this.scrollByWheel, this);
    this.view.off(NodeEvent.SIZE_CHANGED, this.keepPlace, this);
    this.#drag = null;
    this.rest();
  }

  override update(dt: number): void {
    // A parent may have stopped the end of the touch, or the pressed node may have left the list.
    if (this.#drag && !input.pressed?.isChildOf(this.node)) this.release();
    this.#drag?.measure(dt);
    if (!this.#motion) return;
    const { x, y } = this.scrolled;
    const next = this.#motion(dt);
    if (next) this.moveTo(next);
    else this.rest();
    this.#speed = next ? Math.hypot(next.x - x, next.y - y) / dt : 0;
  }

  fieldChanged(): void {
    this.#heard?.off(NodeEvent.SIZE_CHANGED, this.keepPlace, this);
    this.#heard?.off(NodeEvent.POSITION_CHANGED, this.rememberPlace, this);
    this.#heard = this.node ? this.content : null;
    this.#heard?.on(NodeEvent.SIZE_CHANGED, this.keepPlace, this);
    this.#heard?.on(NodeEvent.POSITION_CHANGED, this.rememberPlace, this);
  }

  canScroll(axis: 'x' | 'y'): boolean {
    return (axis === 'x' ? this.horizontal : this.vertical) && this.maxOffset[axis] > 0;
  }

  dragBegins(): void {
    this.#motion = null;
    this.#isRestless = true;
    this.node.emit(ScrollEvent.BEGAN, this);
  }

  /** Beyond its ends, the content only follows partly. */
  dragTo(offset: Vec2): void {
    const clamped = this.clamp(offset);
    this.moveTo({
      x: this.canScroll('x') ? clamped.x + (offset.x - clamped.x) * OVERSCROLL_SHARE : clamped.x,
      y: this.canScroll('y') ? clamped.y + (offset.y - clamped.y) * OVERSCROLL_SHARE : clamped.y,
    });
  }

  private touchListeners(): [event: string, handler: (event: TouchEvent) => void][] {
    return [
      [NodeEvent.TOUCH_START, this.press],
      [NodeEvent.TOUCH_MOVE, this.pull],
      [NodeEvent.TOUCH_END, this.release],
      [NodeEvent.TOUCH_CANCEL, this.release],
    ];
  }

  private press(event: TouchEvent): void {
    const isTooFast = this.#motion !== null && this.#speed > TOO_FAST;
    this.#motion = null;
    this.#drag = new ScrollDrag(this, event);
    if (!isTooFast) return;
    event.stopPropagation();
    input.passTouchTo(this.node);
  }

  private pull(event: TouchEvent): void {
    this.#drag?.move(event);
  }

  private release(): void {
    const drag = this.#drag;
    this.#drag = null;
    const now = this.scrolled;
    const allowed = this.clamp(now);
    if (now.x !== allowed.x || now.y !== allowed.y) {
      this.startMotion(glide(now, () => this.clamp(now), BOUNCE_SECONDS, true));
    } else if (drag?.isScrolling) {
      let motion: ScrollMotion | null = null;
      this.startMotion((dt) => {
        motion ??= coast(now, drag.finalSpeed(dt), (offset) => this.clamp(offset));
        return motion(dt);
      });
    } else this.rest();
  }

  private scrollByWheel(event: MouseEvent): void {
    const { x, y } = this.scrolled;
    // An ordinary wheel also moves a list that only scrolls sideways.
    const sideways = event.scrollX || (this.canScroll('y') ? 0 : event.scrollY);
    this.scrollToOffset({ x: x + sideways, y: y + event.scrollY });
  }

  private startMotion(motion: ScrollMotion): void {
    this.#motion = motion;
    this.#isRestless = true;
  }

  /** Doesn't report the end while a finger is down, because the finger may still drag the content on. */
  private rest(): void {
    this.#motion = null;
    if (!this.#isRestless || this.#drag) return;
    this.#isRestless = false;
    this.node.emit(ScrollEvent.ENDED, this);
  }

  /** Limits an offset to the content's ends. An axis that doesn't scroll keeps its value. */
  private clamp(offset: Vec2): Vec2 {
    const now = this.scrolled;
    const most = this.maxOffset;
    return {
      x: this.horizontal ? Math.max(0, Math.min(most.x, offset.x)) : now.x,
      y: this.vertical ? Math.max(0, Math.min(most.y, offset.y)) : now.y,
    };
  }

  private moveTo({ x, y }: Vec2): void {
    const { content } = this;
    if (!content) return;
    const now = this.scrolled;
    // On an axis that doesn't scroll, the content stays where its parent puts it, even if sizes change while
    // it moves.
    const offset = { x: this.horizontal ? x : now.x, y: this.vertical ? y : now.y };
    this.#kept = offset;
    if (now.x === offset.x && now.y === offset.y) return;
    this.#moving = true;
    content.setPosition(content.x + now.x - offset.x, content.y + offset.y - now.y);
    this.#moving = false;
    this.node.emit(ScrollEvent.SCROLLING, this);
  }

  /** Remembers the place when something else has moved the content. */
  private rememberPlace(): void {
    if (!this.#moving) this.#kept = this.scrolled;
  }

  private keepPlace(): void {
    if (!this.#drag?.isScrolling) this.moveTo(this.clamp(this.#kept));
  }
}
