import { WindowLayoutComponent } from '@quorvane/playrig';
import { component } from '@quorvane/stage';
import type { LocalisedLabel } from '#scripts/common/LocalisedLabel';
import type { CountdownTimerComponent } from '../../components/CountdownTimerComponent';
import type { LevelProgress } from '../../modules/events/event-games/BattlePassEventGame';

export interface BattlePassDelimiterContent {
  progress: LevelProgress;
}

/** The mark between the levels that the player has reached and the next one, with his points towards that. */
@component('BattlePassDelimiterComponent', {
  menu: 'Ruzid/Common/Windows/Layouts/BattlePass/BattlePassDelimiterComponent',
})
export class BattlePassDelimiterComponent extends WindowLayoutComponent {
  _progressLabel: LocalisedLabel | null = null;

  override setContent({ progress }: BattlePassDelimiterContent): void {
    this._progressLabel?.setFormatData([progress.value, progress.goal]);
  }
}

export interface BattlePassPointersContent {
  endDate: Date;
}

/**
 * Next to the rewards, its prefab says which are for everybody and which for owners of the pass. The class
 * only fills a timer, which no prefab has yet.
 */
@component('BattlePassPointersComponent', {
  menu: 'Ruzid/Common/Windows/Layouts/BattlePass/BattlePassPointersComponent',
})
export class BattlePassPointersComponent extends WindowLayoutComponent {
  _timer: CountdownTimerComponent | null = null;

  override setContent({ endDate }: BattlePassPointersContent): void {
    this._timer?.setTargetDate(endDate);
  }
}
