// Actions that change what is saved about an event.

import { Action, type ActionOptions } from '@quorvane/playrig';
import type { EventGame } from '../../modules/events/EventGame';
import type { EventGameManager } from '../../modules/events/EventGameManager';

export interface SetEventGameParamActionOptions extends ActionOptions {
  eventGameResolver: { getGame(): EventGame | null | undefined };
  param: string;
  value: unknown;
  /** Saves at once. */
  push?: boolean;
}

export class SetEventGameParamAction extends Action<SetEventGameParamActionOptions> {
  override async run(): Promise<void> {
    const { eventGameResolver, param, value, push = false } = this.options;
    const event = eventGameResolver.getGame();
    if (!event) throw new Error(`Cannot set "${param}": there is no event`);
    event.setParam(param, value, push);
  }
}

export interface EventGameAcceptPrestigeActionOptions extends ActionOptions {
  eventGame: Pick<EventGame, 'isPrestigeAccepted'>;
}

/** Notes that the player wants to restart the event with better rewards. */
export class EventGameAcceptPrestigeAction extends Action<EventGameAcceptPrestigeActionOptions> {
  override async run(): Promise<void> {
    this.options.eventGame.isPrestigeAccepted = true;
  }
}

export interface RejectEventExtensionActionOptions extends ActionOptions {
  eventGameManager: Pick<EventGameManager, 'getEventByName'>;
  eventName: string;
}

/** Notes that the player doesn't want the event to be extended. */
export class RejectEventExtensionAction extends Action<RejectEventExtensionActionOptions> {
  override async run(): Promise<void> {
    const { eventGameManager, eventName } = this.options;
    const event = eventGameManager.getEventByName(eventName);
    if (event) event.isExtensionRejected = true;
  }
}

export interface ResetEventOffersActionOptions extends ActionOptions {
  eventName: string;
  eventGameManager: Pick<EventGameManager, 'getEventByName'>;
}

/** Lets the event's offers be bought again. Not used yet. */
export class ResetEventOffersAction extends Action<ResetEventOffersActionOptions> {
  override async run(): Promise<void> {
    const { eventName, eventGameManager } = this.options;
    const event = eventGameManager.getEventByName(eventName);
    if (!event) throw new Error(`Not found event: ${eventName}`);
    event.setParam('boughtEventOffers', []);
  }
}
