import type { ActionCaller, WindowComponent } from '@quorvane/playrig';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import type { EventGameManager } from '../../../modules/events/EventGameManager';
import type { BattlePassEventGame } from '../../../modules/events/event-games/BattlePassEventGame';
import { WindowLayoutPresenter } from '../../../windows/common/WindowLayoutPresenter';
import { findPass } from './ShowBattlePassWindowAction';

export interface BattlePassTabPresenterOptions {
  eventGameManager: Pick<EventGameManager, 'getEventByName'>;
  userStorage: Pick<UserStorage, 'getParam' | 'getResource'>;
  caller: ActionCaller;
}

export interface BattlePassTabSetting {
  window: WindowComponent;
  battlePassEventGameName: string;
  /** Index of the level to which the rewards scroll at first. */
  scrollTo?: number;
}

/** Fills one tab of a battle pass. Each time the window is opened, a new presenter is created. */
export abstract class BattlePassTabPresenter extends WindowLayoutPresenter {
  protected _event!: BattlePassEventGame;

  constructor(protected readonly _tabOptions: BattlePassTabPresenterOptions) {
    super();
  }

  configure({ battlePassEventGameName: eventGameName }: BattlePassTabSetting): void {
    this._event = findPass({ ...this._tabOptions, eventGameName });
  }
}
