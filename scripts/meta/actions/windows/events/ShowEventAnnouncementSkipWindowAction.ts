import type { WindowComponent } from '@quorvane/playrig';
import type { EventGame } from '../../../modules/events/EventGame';
import type { EventGameManager } from '../../../modules/events/EventGameManager';
import { EventAnnouncementSkipWindowLayoutComponent } from '../../../windows/events/EventAnnouncementSkipWindowLayoutComponent';
import { getSkipPrice } from '../../event-levels/skipPrice';
import { BaseWindowAction, type BaseWindowActionOptions } from '../BaseWindowAction';

export interface ShowEventAnnouncementSkipWindowActionOptions extends BaseWindowActionOptions {
  eventGameManager: Pick<EventGameManager, 'getEventByName'>;
  /** The wait is an event of its own, which ends when the next episode begins. */
  eventGameName: string;
}

const { EVENT_SKIP, EVENT_REQUEST_PRICE_UPDATE } = EventAnnouncementSkipWindowLayoutComponent;

/** Shown between two episodes: the player can wait for the next one, or pay to start it at once. */
export class ShowEventAnnouncementSkipWindowAction extends BaseWindowAction {
  static readonly CALLER_SKIP = Symbol('ShowEventAnnouncementSkipWindowAction.CALLER_SKIP');

  private readonly eventGameName: string;
  private readonly eventGame: EventGame | null;

  constructor(options: ShowEventAnnouncementSkipWindowActionOptions) {
    super(options);
    this.eventGameName = options.eventGameName;
    this.eventGame = options.eventGameManager.getEventByName(options.eventGameName);
  }

  protected override _configureWindow(window: WindowComponent): void {
    const { eventGame } = this;
    const layout = window.getLayout('content', EventAnnouncementSkipWindowLayoutComponent);
    const price = (): number => (eventGame ? getSkipPrice(eventGame) : 0);
    const left = eventGame?.timeLeftForEnd || 0;
    layout?.setContent({
      skipPrice: price(),
      eventDateEnd: left > 0 ? new Date(Date.now() + left) : undefined,
    });
    window.events.on(EVENT_REQUEST_PRICE_UPDATE, () => layout?.setPrice(price()));
    window.events.once(EVENT_SKIP, async () => {
      const { eventGameName } = this;
      await this.caller?.run(ShowEventAnnouncementSkipWindowAction.CALLER_SKIP, { eventGameName });
      await this.closeWindow(window);
    });
  }
}
