import { WindowLayoutComponent } from '@quorvane/playrig';
import { component } from '@quorvane/stage';
import { type LocalisedLabel, showRaw } from '#scripts/common/LocalisedLabel';

/** Shows the id by which support knows the player. */
@component('TechIssuesWindowLayoutComponent')
export class TechIssuesWindowLayoutComponent extends WindowLayoutComponent {
  _idLabel: LocalisedLabel | null = null;

  override setContent({ userId }: { userId: string }): void {
    showRaw(this._idLabel, userId);
  }
}
