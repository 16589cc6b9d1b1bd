import { Component, component } from '../nodes';
import { watched } from './fields';
import type { Sprite } from './Sprite';

export type ProgressBarMode = 'horizontal' | 'vertical' | 'filled';

/** Gives its bar the length of the progress, starting at the bar's anchor. */
@component('ProgressBar')
export class ProgressBar extends Component {
  /** Shown between 0 and 1, whatever is set. */
  @watched progress = 0;
  @watched bar: Sprite | null = null;
  /** `filled` shows a part of the picture instead: straight or round, depending on the bar's sprite. */
  @watched mode: ProgressBarMode = 'horizontal';
  /** The length at full progress, or a filled bar's share of the picture. 0 stands for the whole bar. */
  @watched totalLength = 0;

  override $joined(): void {
    this.fieldChanged();
  }

  override onEnable(): void {
    // The bar may have got its node later than this component.
    this.fieldChanged();
  }

  fieldChanged(): void {
    const { bar } = this;
    if (!this.node || !bar?.node) return;
    if (this.totalLength === 0) this.totalLength = this.currentLength(bar);
    const length = this.totalLength * Math.max(0, Math.min(1, this.progress || 0));
    if (this.mode === 'filled') bar.fillRange = length;
    else if (this.mode === 'vertical') bar.node.height = length;
    else bar.node.width = length;
  }

  private currentLength(bar: Sprite): number {
    if (this.mode === 'filled') return 1;
    return this.mode === 'vertical' ? bar.node.height : bar.node.width;
  }
}
