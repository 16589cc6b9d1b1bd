import { Action, type ActionOptions } from '@quorvane/playrig';
import type { EventGame } from '../../modules/events/EventGame';

export interface EventGameAcceptPrestigeActionOptions extends ActionOptions {
  eventGame: Pick<EventGame, 'isPrestigeAccepted'>;
}

/** The player wants the event to begin anew at a higher grade. */
export class EventGameAcceptPrestigeAction extends Action {
  private readonly options: EventGameAcceptPrestigeActionOptions;

  constructor(options: EventGameAcceptPrestigeActionOptions) {
    super(options);
    this.options = options;
  }

  override async run(): Promise<void> {
    this.options.eventGame.isPrestigeAccepted = true;
  }
}
