import { component, type ProgressBar } from '@quorvane/stage';
import { type Entity, UnlockByFuelComponent } from '@quorvane/tesselix/engine';
import { FadingViewComponent } from '../marks/FadingViewComponent';
import type { ForeverActionComponent } from '../toolkit/ForeverActionComponent';

/** How much of its fuel a closed item has. */
@component('UnlockByFuelBarViewComponent', { menu: 'MergeGame/UnlockByFuelBarViewComponent' })
export class UnlockByFuelBarViewComponent extends FadingViewComponent {
  _progressBar: ProgressBar | null = null;
  _blinkIcon: ForeverActionComponent | null = null;
  /** Seconds. */
  _blinkDuration = 1.36;

  updateState(entity: Entity): void {
    const fuel = entity.getEnabledComponent(UnlockByFuelComponent.KEY);
    if (!fuel || fuel.isReadyToUnlock) {
      this.hide();
      return;
    }
    if (this._progressBar) this._progressBar.progress = fuel.currentFuelCount / fuel.needFuelToUnlock;
    this.show(true);
  }

  override show(fade = false): Promise<void> {
    this._blinkIcon?.runLoopAnim(this._blinkDuration);
    return super.show(fade);
  }

  override hide(fade = false): Promise<void> {
    this._blinkIcon?.stopLoopAnim();
    return super.hide(fade);
  }
}
