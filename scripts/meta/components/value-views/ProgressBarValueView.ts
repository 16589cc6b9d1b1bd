import { Component, component, type Node, type ProgressBar, type Tween, tween } from '@quorvane/stage';
import type { LocalisedLabel } from '#scripts/common/LocalisedLabel';

export interface ProgressOptions {
  animate?: boolean;
  /** Seconds. */
  animationTime?: number;
  /** A lower value runs straight down instead of through a full bar. */
  reversable?: boolean;
  /** Needed to count the packs, that is, how often the points fill the bar. */
  totalPoints?: number;
  /** Shows a count of 0 instead of hiding the label. */
  showZeroPacks?: boolean;
}

/** A bar that fills up, empties when it is full and goes on. */
@component('ProgressBarValueView', { menu: 'Ruzid/Common/Components/ValueViews/ProgressBarValueView' })
export class ProgressBarValueView extends Component {
  _progressBar: ProgressBar | null = null;
  /** How often the bar has been full. */
  _pointPackAmount: LocalisedLabel | null = null;
  _noPointPacksNode: Node | null = null;
  /** Seconds. */
  _defaultAnimationTime = 1;
  percentAmount: LocalisedLabel | null = null;
  #tween: Tween<ProgressBar> | null = null;
  #pointPackDivider = 0;

  /** Sets the points of a full bar, if full bars are counted. */
  initialize(pointPackDivider = 0): void {
    this.#pointPackDivider = pointPackDivider;
  }

  /** The value goes from 0 to 1. */
  setValue(value: number, options: ProgressOptions = {}): void {
    const bar = this._progressBar;
    if (!bar) return;
    this.#tween?.stop();
    this.#tween = options.animate ? this.#moveTo(bar, value, options) : null;
    if (!options.animate) bar.progress = value;
    this.#showPacks(options);
    // 100 * 0.29 is slightly less than 29.
    this.percentAmount?.setFormatData(Math.floor(100 * value + 1e-9));
  }

  /** Returns the value as it is shown, also during an animation. */
  getValue(): number {
    return this._progressBar?.progress ?? 0;
  }

  #moveTo(
    bar: ProgressBar,
    progress: number,
    { animationTime, reversable }: ProgressOptions,
  ): Tween<ProgressBar> {
    const seconds = animationTime || this._defaultAnimationTime;
    const motion = tween(bar);
    if (progress < bar.progress && !reversable) {
      motion
        .to(seconds / 2, { progress: 1 })
        .set({ progress: 0 })
        .to(seconds / 2, { progress });
    } else motion.to(seconds, { progress });
    return motion.start();
  }

  #showPacks({ totalPoints = -1, showZeroPacks }: ProgressOptions): void {
    if (totalPoints < 0 || !this.#pointPackDivider) return;
    const packs = Math.floor(totalPoints / this.#pointPackDivider);
    const label = this._pointPackAmount;
    if (packs > 0 || showZeroPacks) label?.setFormatData(packs);
    // With `showZeroPacks`, a count of 0 leaves the label as visible as it was.
    if (label && (packs > 0 || !showZeroPacks)) label.node.active = packs > 0;
    if (this._noPointPacksNode) this._noPointPacksNode.active = packs === 0;
  }
}
