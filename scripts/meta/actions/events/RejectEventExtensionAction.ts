import { Action, type ActionOptions } from '@quorvane/playrig';
import type { EventGameManager } from '../../modules/events/EventGameManager';

export interface RejectEventExtensionActionOptions extends ActionOptions {
  eventGameManager: Pick<EventGameManager, 'getEventByName'>;
  eventName: string;
}

/** The player doesn't want the event to go on. */
export class RejectEventExtensionAction extends Action {
  private readonly options: RejectEventExtensionActionOptions;

  constructor(options: RejectEventExtensionActionOptions) {
    super(options);
    this.options = options;
  }

  override async run(): Promise<void> {
    const { eventGameManager, eventName } = this.options;
    const event = eventGameManager.getEventByName(eventName);
    if (event) event.isExtensionRejected = true;
  }
}
