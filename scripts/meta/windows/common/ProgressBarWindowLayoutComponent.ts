import { WindowLayoutComponent } from '@quorvane/playrig';
import { component, type ProgressBar } from '@quorvane/stage';
import type { LocalisedLabel } from '#scripts/common/LocalisedLabel';

export interface ProgressBarContent {
  /** From 0 to 1. */
  progress: number;
  /** Values for the label, such as the current number and the goal. */
  progressNumbers?: readonly number[];
}

@component('ProgressBarWindowLayoutComponent')
export class ProgressBarWindowLayoutComponent extends WindowLayoutComponent {
  _progressBar: ProgressBar | null = null;
  _progressLabel: LocalisedLabel | null = null;

  override setContent({ progress, progressNumbers }: ProgressBarContent): void {
    if (this._progressBar) this._progressBar.progress = progress;
    this._progressLabel?.setFormatData(progressNumbers);
  }
}
