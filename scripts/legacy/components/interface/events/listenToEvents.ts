import { type Component, globalEvents } from '@quorvane/stage';
import { GameEvents } from '#scripts/common/GameEvents';

const { START_GAME_EVENT, END_GAME_EVENT, START_AWAIT_EXTENSION, END_AWAIT_EXTENSION } = GameEvents;

/** Calls the handler whenever a timed event, or its wait for an extension, begins or ends. */
export function listenToEvents(owner: Component, handler: () => void): void {
  for (const event of [START_GAME_EVENT, END_GAME_EVENT, START_AWAIT_EXTENSION, END_AWAIT_EXTENSION])
    globalEvents.on(event, handler, owner);
}
