import { component, type Skeleton } from '@quorvane/stage';
import { CursorComponent } from './CursorComponent';

/** An animated hand. Its states are the animations of the skeleton. */
@component('SpineCursorComponent', { menu: 'UI-Kit/Cursor/SpineCursorComponent' })
export class SpineCursorComponent extends CursorComponent {
  _spine: Skeleton | null = null;
  _defaultState = '';
  /** The animation that plays from the next time the hand is shown. */
  private _state = '';

  override setState(name: string): void {
    this._state = name;
  }

  override setDefaultState(): void {
    if (this._defaultState) this.setState(this._defaultState);
  }

  protected override _beforeShow(): void {
    super._beforeShow();
    this._spine?.setAnimation(0, this._state, this._repeatForever);
  }

  protected override _afterHide(): void {
    super._afterHide();
    this._spine?.clearTracks();
    this._spine?.setToSetupPose();
  }
}
