import {
  BlockInput,
  Component,
  component,
  type GlobalListener,
  globalEvents,
  Mask,
  type Node,
  NodeEvent,
} from '@quorvane/stage';
import { type DialogBackdrop, DialogEvents, type MaskArea } from '#scripts/common/DialogEvents';
import { dialogManager } from './dialogManager';

/** From this opacity on, the scene behind counts as covered. `fadeOfMask` gets no darker. */
const COVERED = 96;
/**
 * Opacities that the layers aim at: the background's, the cover's, and that of both when they go. They lie
 * beyond the real limits, as layers slow down when they come near.
 */
const DARK = 200;
const COVERING = 138;
const CLEAR = -10;
/** At 60 frames a second, a layer covers a sixth of the remaining way in each. */
const SPEED = 10;

const ease = (from: number, to: number, dt: number): number => from + (to - from) * Math.min(1, SPEED * dt);

/**
 * Can darken the scene behind a dialog, and cut a hole into the dark through which the player can still touch
 * a part of the scene. Players never see this at present: `dialogManager` sets the opacity of its node to 0,
 * and only waits for `isReady`.
 */
@component('MaskedBackground')
export class MaskedBackground extends Component implements DialogBackdrop {
  dialogManagerNode: Node | null = null;
  /** The hole; its first child holds what is seen through it. */
  mask: Node | null = null;
  maskBorder: Node | null = null;
  /** The cover that lies over the hole while it opens and closes. */
  fadeOfMask: Node | null = null;
  background: Node | null = null;
  backgroundOpacity = 180;

  #isShown = false;
  /** Whether `fadeOfMask` is closing over the hole. */
  #isCovering = true;
  /** The hole that opens once the current one is covered. */
  #next: { area: MaskArea; instantly: boolean } | null = null;

  override onLoad(): void {
    for (const part of [this.background, this.maskBorder, this.fadeOfMask]) if (part) part.opacity = 0;
    this.closeHole();
    for (const [event, handler] of this.listeners()) globalEvents.on(event, handler, this);
  }

  override onDestroy(): void {
    this.forgetTouches();
  }

  get isReady(): boolean {
    const opacity = this.background?.opacity ?? COVERED;
    return !this.#isShown || opacity >= Math.min(COVERED, this.backgroundOpacity);
  }

  override update(dt: number): void {
    this.fadeBackground(dt);
    this.fadeCover(dt);
  }

  appear(): void {
    this.#isShown = true;
    if (!this.background) return;
    this.background.active = true;
    this.background.opacity = this.backgroundOpacity;
  }

  disappear(): void {
    this.#isShown = false;
    if (!this.background) return;
    this.background.opacity = 0;
    this.background.active = false;
  }

  setMask(area?: MaskArea, instantly = false): void {
    if (!area) {
      console.error('No mask was given in updateMask emit');
      return;
    }
    if (this.isOpen) {
      this.#next = { area, instantly };
      this.#isCovering = true;
      return;
    }
    // With a width but no height, or the reverse, the hole is neither open nor closed, and stays as it is.
    if (!this.mask?.width && !this.mask?.height) this.openHole(area, instantly);
  }

  maskDisappear(): void {
    if (!this.isOpen) return;
    this.#isCovering = true;
    this.dialog?._enableClickOnAllScreen();
    this.forgetTouches();
  }

  private get isOpen(): boolean {
    return Boolean(this.mask?.width && this.mask.height);
  }

  private get dialog(): dialogManager | null {
    return this.dialogManagerNode?.getComponent(dialogManager) ?? null;
  }

  private openHole(area: MaskArea, instantly: boolean): void {
    const { mask, dialog } = this;
    if (!mask) return;
    dialog?._disableClickOnAllScreen();
    this.forgetTouches();
    // While nobody talks, a mouse can reach what the hole shows.
    if (dialog && !dialog.currentDialog) {
      mask.on(NodeEvent.MOUSE_ENTER, () => this.block(false), this);
      mask.on(NodeEvent.MOUSE_LEAVE, () => this.block(true), this);
    }
    this.block(true);
    mask.on(NodeEvent.TOUCH_END, (event) => dialog?.onClick(event), this);
    this.placeHole(area);
    const cut = mask.getComponent(Mask);
    if (cut) cut.type = area.type ?? 'rect';
    if (instantly && this.fadeOfMask) this.fadeOfMask.opacity = 0;
    this.#isCovering = false;
  }

  private closeHole(): void {
    this.placeHole({ x: 0, y: 0, width: 0, height: 0 });
  }

  private placeHole({ x, y, width, height, type }: MaskArea): void {
    const [content] = this.mask?.children ?? [];
    // What is seen through the hole stays where it is.
    if (content) content.position = { x: -x, y: -y };
    // The border and the cover are rectangles. A hole that names its shape, even "rect", does without them.
    const frames = type ? [this.mask] : [this.mask, this.maskBorder, this.fadeOfMask];
    for (const part of frames) {
      part?.setPosition(x, y);
      part?.setSize(width, height);
    }
  }

  private block(isBlocked: boolean): void {
    const blocker = this.dialogManagerNode?.getComponent(BlockInput);
    if (blocker) blocker.enabled = isBlocked;
  }

  private forgetTouches(): void {
    this.mask?.offOwner(this);
  }

  /**
   * The background only fades if something else changes its opacity: `appear` and `disappear` set it at once.
   * The border of the hole has the same opacity.
   */
  private fadeBackground(dt: number): void {
    const { background } = this;
    if (!background) return;
    if (this.#isShown) {
      background.opacity = Math.min(this.backgroundOpacity, ease(background.opacity, DARK, dt));
    } else if (background.opacity > 0) {
      background.opacity = Math.max(0, ease(background.opacity, CLEAR, dt));
      if (background.opacity === 0) {
        background.active = false;
        this.forgetTouches();
      }
    }
    if (this.maskBorder) this.maskBorder.opacity = background.opacity;
  }

  private fadeCover(dt: number): void {
    const cover = this.fadeOfMask;
    if (!cover) return;
    if (!this.#isCovering) {
      if (cover.opacity > 0) cover.opacity = Math.max(0, ease(cover.opacity, CLEAR, dt));
      cover.active = cover.opacity > 0;
      return;
    }
    cover.active = true;
    cover.opacity = Math.min(COVERED, ease(cover.opacity, COVERING, dt));
    if (cover.opacity === COVERED && this.isOpen) this.replaceHole();
  }

  private replaceHole(): void {
    this.closeHole();
    const next = this.#next;
    this.#next = null;
    if (next) this.openHole(next.area, next.instantly);
  }

  private listeners(): [event: string, handler: (...args: never[]) => unknown][] {
    return [
      [DialogEvents.SHOW_BACKDROP, this.appear],
      [DialogEvents.HIDE_BACKDROP, this.disappear],
      [DialogEvents.SET_MASK, this.setMask],
      [DialogEvents.CLOSE_MASK, this.maskDisappear],
    ] satisfies GlobalListener[];
  }
}
