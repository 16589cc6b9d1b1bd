import { component } from '@quorvane/stage';
import type { LocalisedLabel } from '#scripts/common/LocalisedLabel';
import {
  type RewardsWindowContent,
  RewardsWindowLayoutComponent,
} from '../rewards/RewardsWindowLayoutComponent';

/** How many stars were left over, and what is paid for them. */
@component('CollectionGameLostRewardsLayoutComponent')
export class CollectionGameLostRewardsLayoutComponent extends RewardsWindowLayoutComponent {
  _lostStarsCountLabel: LocalisedLabel | null = null;

  override setContent(content: RewardsWindowContent & { lostStarsCount?: number }): void {
    this._lostStarsCountLabel?.setFormatData([String(content.lostStarsCount ?? 0)]);
    super.setContent(content);
  }
}
