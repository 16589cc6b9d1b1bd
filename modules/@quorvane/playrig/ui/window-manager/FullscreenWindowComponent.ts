import { component, ease, fadeIn, fadeOut, type Layout, run, view, type Widget } from '@quorvane/stage';
import { WindowComponent } from './WindowComponent';
import type { WindowOptions } from './WindowOptions';

const FADE_SECONDS = 0.1;

const ALIGNMENTS = {
  top: { anchorY: 1, side: 'top' },
  center: { anchorY: 0.5, side: 'verticalCenter' },
  bottom: { anchorY: 0, side: 'bottom' },
} as const;

/** A window as large as the screen. It fades in and out instead of growing and shrinking. */
@component('FullscreenWindowComponent', { menu: 'UI-Kit/WindowManager/FullscreenWindowComponent' })
export class FullscreenWindowComponent extends WindowComponent {
  /** Places the window's content; the option `align` changes it. */
  _bodyWidget: Widget | null = null;
  _bodyLayouts: Layout[] = [];
  #stopFollowing: (() => void) | null = null;

  /** Doesn't call the base class: that only stores the scale to which other windows grow. */
  override onLoad(): void {
    this._resizeWindow();
    this.#stopFollowing = view.onResize(() => this._resizeWindow());
  }

  override onDestroy(): void {
    this.#stopFollowing?.();
    super.onDestroy();
  }

  protected _resizeWindow(): void {
    this.node.size = view.visibleSize;
  }

  override initialize(key: string, config: WindowOptions = {}): void {
    super.initialize(key, config);
    const widget = this._bodyWidget;
    const alignment = config.align && ALIGNMENTS[config.align];
    if (!widget || !alignment) return;
    widget.node.anchorY = alignment.anchorY;
    for (const { side } of Object.values(ALIGNMENTS)) {
      widget[side] = side === alignment.side ? (widget[side] ?? 0) : null;
    }
  }

  protected override async _show(): Promise<void> {
    this.node.active = true;
    this.node.opacity = 0;
    this.playSound('open');
    await run(this.node, ease(fadeIn(FADE_SECONDS), 'cubicOut'));
  }

  protected override async _hide(): Promise<void> {
    this.playSound('close');
    await run(this.node, ease(fadeOut(FADE_SECONDS), 'cubicIn'));
    this.node.active = false;
  }

  override updateTemplate(): void {
    super.updateTemplate();
    for (const layout of this._bodyLayouts) layout.refresh();
    this._bodyWidget?.refresh();
  }
}
