import { type PresenterManager, WindowComponent } from '@quorvane/playrig';
import { reportError } from '@quorvane/stage';
import { service } from '#scripts/common/services';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { EventNames } from '#scripts/configs/event-games/EventNames';
import {
  BaseWindowAction,
  type BaseWindowActionOptions,
} from '#scripts/meta/actions/windows/BaseWindowAction';
import type { PreciseThrowEventGame } from '#scripts/meta/modules/events/event-games/miniGames';
import type { PreciseThrow } from './PreciseThrow';
import { PreciseThrowWindowLayoutComponent } from './PreciseThrowWindowLayoutComponent';

interface Options extends BaseWindowActionOptions {
  /** Created for this window alone. */
  engine: PreciseThrow;
  presenterManager: PresenterManager;
  /** The key of the game's presenter in `presenterManager`. */
  presenterName: string;
  event: PreciseThrowEventGame | null;
}

/** Whether darts are on sale. The offer itself ends only with the next check in a room. */
function hasOffer(): boolean {
  const offer = service('EventGameManager').getEventByName(EventNames.PRECISE_THROW_OFFER);
  return offer?.isActive === true && !offer.endCondition?.check();
}

/** Opens the throw game. */
export class ShowPreciseThrowWindowAction extends BaseWindowAction<Options> {
  static readonly CALLER_SHOW_INFO_WINDOW = Symbol('ShowPreciseThrowWindowAction.CALLER_SHOW_INFO_WINDOW');
  static readonly CALLER_SHOW_OFFER_WINDOW = Symbol('ShowPreciseThrowWindowAction.CALLER_SHOW_OFFER_WINDOW');

  override async run(): Promise<unknown> {
    if (this._hasLevel()) return super.run();
    // No board is left to play. The scene checks what is due, and in a room this ends the event.
    return this._actionManager.run(ACTIONS.UPDATE_SCENE_MANAGER);
  }

  protected override _configureWindow(window: WindowComponent): void {
    const { engine, presenterManager, presenterName, event } = this.options;
    const layout = window.getLayout('content', PreciseThrowWindowLayoutComponent)!;
    const { EVENT_INFO_CLICK, EVENT_OFFER_CLICK } = PreciseThrowWindowLayoutComponent;
    window.events.once(WindowComponent.EVENT_SHOW, () => layout.init());
    this._runOnEvent(window, EVENT_INFO_CLICK, ShowPreciseThrowWindowAction.CALLER_SHOW_INFO_WINDOW);
    this._runOnEvent(window, EVENT_OFFER_CLICK, ShowPreciseThrowWindowAction.CALLER_SHOW_OFFER_WINDOW);
    // Updated again when the player comes back from the offer, as one purchase ends it, and when he taps it, as
    // it doesn't open once its time is up.
    for (const event of [WindowComponent.EVENT_SHOW, EVENT_OFFER_CLICK])
      window.events.on(event, () => layout.showOfferButton(hasOffer()));
    const timeLeft = event?.timeLeftForEnd ?? false;
    layout.setContent({ engine, presenterManager, presenterName, timeLeft });
  }

  private _runOnEvent(window: WindowComponent, event: symbol, slot: symbol): void {
    window.events.on(event, () => {
      this.caller?.run(slot).catch(reportError);
    });
  }

  private _hasLevel(): boolean {
    const { event } = this.options;
    if (!event) return false;
    const { levelResource, levels } = event.config;
    return service('userStorage').getResource(levelResource) < levels.length;
  }
}
