import { Action, type ActionOptions } from '@quorvane/playrig';
import type { ChangingEvents } from '../neighbours';

export interface RejectEventExtensionActionOptions extends ActionOptions {
  eventGameManager: Pick<ChangingEvents, 'getEventByName'>;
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
