import type { WindowComponent } from '@quorvane/playrig';
import type { CollectionEventGame } from '#scripts/card-collection/CollectionEventGame';
import { cardWindowEvents } from '#scripts/configs/card-collection/cardWindowEvents';
import { reloadScene } from '#scripts/scene-manager/reloadScene';
import { RewardsWindowLayoutComponent } from '../../../windows/rewards/RewardsWindowLayoutComponent';
import { BaseWindowAction, type BaseWindowActionOptions } from '../BaseWindowAction';

interface Options extends BaseWindowActionOptions {
  eventGame: CollectionEventGame;
}

/** Offers to restart a completed album for more rewards. The player can also do that later. */
export class ShowCollectionGameAcceptPrestigeWindowAction extends BaseWindowAction<Options> {
  static readonly EVENT_ACCEPT_PRESTIGE = cardWindowEvents.beginAnew;
  static readonly CALLER_ACCEPT_PRESTIGE = Symbol('ShowCollectionGameAcceptPrestigeWindowAction.ACCEPT');
  static readonly CALLER_CLOSE_ALL_WINDOWS = Symbol('ShowCollectionGameAcceptPrestigeWindowAction.CLOSE_ALL');

  protected override _configureWindow(window: WindowComponent): void {
    const { EVENT_ACCEPT_PRESTIGE } = ShowCollectionGameAcceptPrestigeWindowAction;
    const rewards = this.options.eventGame.getRepository().getProgress().getNextPrestigeReward();
    window.getLayout('content', RewardsWindowLayoutComponent)?.setContent({ rewards });
    window.events.once(EVENT_ACCEPT_PRESTIGE, () => this.restartEvent());
  }

  /** Records the player's consent and reloads the scene, whose checks then restart the event. */
  private async restartEvent(): Promise<void> {
    const { CALLER_ACCEPT_PRESTIGE, CALLER_CLOSE_ALL_WINDOWS } = ShowCollectionGameAcceptPrestigeWindowAction;
    const { eventGame } = this.options;
    await this.caller?.run(CALLER_ACCEPT_PRESTIGE, { eventGame });
    await this.caller?.run(CALLER_CLOSE_ALL_WINDOWS);
    await reloadScene(this._actionManager);
  }
}
