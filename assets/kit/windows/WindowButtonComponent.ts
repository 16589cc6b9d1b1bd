import { component, type Label, type Layout } from '@quorvane/stage';
import {
  ExtendedButtonControlComponent,
  type ExtendedButtonOptions,
} from '#scripts/meta/components/ExtendedButtonControlComponent';

/** A button that can show the picture of what it costs or brings beside its words. */
@component('WindowButtonComponent')
export class WindowButtonComponent extends ExtendedButtonControlComponent {
  override initialize(options: ExtendedButtonOptions = {}): void {
    if (options.reward) {
      if (this._resourceIcon) this._resourceIcon.node.active = true;
      if (this._button) this._button.careful = true;
    }
    super.initialize(options);
  }

  /**
   * Returns the width in the button's row that isn't left for the words. Unlike in the base class, hidden
   * parts don't count.
   */
  protected override _calculateLabelOffset(label: Label, layout: Layout | null): number {
    if (!layout) return 0;
    const { paddingLeft, paddingRight, spacingX } = layout;
    const others = layout.node.children.filter((child) => child.active && child !== label.node);
    return others.reduce((sum, { width }) => sum + width + spacingX, paddingLeft + paddingRight);
  }
}
