import { component, Layout, type Node, run, scaleTo } from '@quorvane/stage';
import type { ControlComponent, ControlOptions } from '../../controls';
import type { LayoutOptions } from '../WindowOptions';
import { WindowLayoutComponent } from './WindowLayoutComponent';

const PADDING_FIELDS = {
  top: 'paddingTop',
  right: 'paddingRight',
  bottom: 'paddingBottom',
  left: 'paddingLeft',
} as const;
type Side = keyof typeof PADDING_FIELDS;

export interface FooterOptions extends LayoutOptions {
  spacing?: number;
  padding?: Partial<Record<Side, number>>;
  controls?: Readonly<Record<string, ControlOptions>>;
}

/** A row of controls. */
@component('FooterWindowLayoutComponent', { menu: 'UI-Kit/WindowManager/FooterWindowLayoutComponent' })
export class FooterWindowLayoutComponent extends WindowLayoutComponent {
  static readonly PADDINGS: readonly Side[] = ['top', 'right', 'bottom', 'left'];

  _controlHolder: Node | null = null;
  readonly #controls = new Map<string, ControlComponent>();

  override initialize(options: FooterOptions = {}): void {
    super.initialize(options);
    const holder = this._controlHolder;
    if (!holder) return;
    const row = holder.getComponent(Layout);
    if (row) arrange(row, options);
    for (const [key, config] of Object.entries(options.controls ?? {})) {
      this.#controls.set(key, this._instantiateControl(holder, config));
    }
  }

  getControl(key: string): ControlComponent | null {
    return this.#controls.get(key) ?? null;
  }

  toggleControl(key: string, active: boolean): void {
    const control = this.#controls.get(key);
    if (control) control.node.active = active;
  }

  /** Unfolds the footer vertically. */
  show(seconds = 0): Promise<void> {
    return this.#fold(seconds, 1);
  }
  hide(seconds = 0): Promise<void> {
    return this.#fold(seconds, 0);
  }

  #fold(seconds: number, scaleY: number): Promise<void> {
    return run(this.node, scaleTo(seconds, 1, scaleY));
  }
}

function arrange(row: Layout, { spacing, padding }: FooterOptions): void {
  if (spacing !== undefined) {
    row.spacingX = spacing;
    row.spacingY = spacing;
  }
  for (const side of FooterWindowLayoutComponent.PADDINGS) {
    const field = PADDING_FIELDS[side];
    row[field] = padding?.[side] ?? row[field];
  }
}
