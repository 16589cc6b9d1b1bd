import { Action, type ActionOptions } from '@quorvane/playrig';
import type { EventGameManager } from '../../modules/events/EventGameManager';

export interface ResetEventOffersActionOptions extends ActionOptions {
  eventName: string;
  eventGameManager: Pick<EventGameManager, 'getEventByName'>;
}

/** The event's offers can be bought again. */
export class ResetEventOffersAction extends Action {
  private readonly options: ResetEventOffersActionOptions;

  constructor(options: ResetEventOffersActionOptions) {
    super(options);
    this.options = options;
  }

  override async run(): Promise<void> {
    const { eventName, eventGameManager } = this.options;
    const event = eventGameManager.getEventByName(eventName);
    if (!event) throw new Error(`Not found event: ${eventName}`);
    event.setParam('boughtEventOffers', []);
  }
}
