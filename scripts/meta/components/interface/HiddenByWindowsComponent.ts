import { Component, component, Skeleton } from '@quorvane/stage';
import { service } from '#scripts/common/services';

/** A hand that points at the scene is not seen while a window covers it, whichever of the two came first. */
@component('HiddenByWindowsComponent')
export class HiddenByWindowsComponent extends Component {
  override update(): void {
    // Not done by opacity, which `CursorComponent` changes.
    const skeleton = this.getComponent(Skeleton);
    if (skeleton) skeleton.enabled = !service('WindowsHelper').isWindowOpened();
  }
}
