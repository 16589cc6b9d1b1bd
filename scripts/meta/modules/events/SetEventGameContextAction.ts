import { Action, type ActionOptions } from '@quorvane/playrig';
import { director } from '@quorvane/stage';
import type { EventGameContext } from '#scripts/art-gallery/EventGameContext';
import type { EventGame } from './EventGame';
import type { EventGameManager } from './EventGameManager';

export interface SetEventGameContextActionOptions extends ActionOptions {
  eventGameContext: Pick<EventGameContext<EventGame>, 'setGame'>;
  eventGameManager: Pick<EventGameManager, 'getEventByName'>;
  /** If omitted, the context is emptied. */
  eventGameName?: string;
}

/** Tells the scene that comes next which event is played in it. */
export class SetEventGameContextAction extends Action<SetEventGameContextActionOptions> {
  override async run(): Promise<void> {
    const { eventGameContext, eventGameManager, eventGameName } = this.options;
    if (!eventGameName) {
      eventGameContext.setGame(null);
      return;
    }
    const event = eventGameManager.getEventByName(eventGameName);
    if (!event) throw new Error(`Event game "${eventGameName}" not found.`);
    eventGameContext.setGame(event);
    event.previousScene = director.scene?.name;
  }
}
