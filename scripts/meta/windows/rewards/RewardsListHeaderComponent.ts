import { WindowLayoutComponent } from '@quorvane/playrig';
import { component } from '@quorvane/stage';
import type { TextKey } from '#assets/locales/TextKey';
import type { LocalisedLabel } from '#scripts/common/LocalisedLabel';

/** A heading in a list of rewards, such as the name of the painting that they are for. */
@component('RewardsListHeaderComponent', { menu: 'Windows/RewardsList/RewardsListHeaderComponent' })
export class RewardsListHeaderComponent extends WindowLayoutComponent {
  _titleLabel: LocalisedLabel | null = null;

  override setContent({ title }: { title: TextKey }): void {
    this._titleLabel?.setString(title);
  }
}
