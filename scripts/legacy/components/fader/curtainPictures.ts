// Not used yet.

import { globals, record, type SpriteFrame } from '@quorvane/stage';
import { service } from '#scripts/common/services';
import { rooms } from '#scripts/configs/meta/rooms';
import { SceneName } from '#scripts/scene-manager/SceneName';

@record
export class LoaderSprite {
  constructor(
    public roomConfigId: number = rooms.officeStudio,
    public sprite: SpriteFrame | null = null,
  ) {}
}

@record
export class EventBackgrounds {
  constructor(
    /** The event's name. */
    public event = '',
    /** By config id of the room. The first one stands in for those that are missing. */
    public backgrounds: SpriteFrame[] = [],
  ) {}
}

/**
 * Returns the picture that is listed last for the room or, on the way to or from the board, that of a running
 * event. Null keeps the old picture.
 */
export function choosePicture(
  forRooms: readonly LoaderSprite[],
  forEvents: readonly EventBackgrounds[],
  currentScene: string,
): SpriteFrame | null {
  const room = globals._loaderBackgroundId ?? 0;
  const scenes = [currentScene, globals.prevScene, globals.nextScene];
  const events = service('EventGameManager');
  if (events.inited && scenes.includes(SceneName.Merge)) {
    for (const { eventName } of events.getActiveEvents()) {
      const pictures = forEvents.find(({ event }) => event === eventName)?.backgrounds;
      if (pictures) return pictures[room] ?? pictures[0] ?? null;
    }
  }
  return forRooms.findLast(({ roomConfigId }) => roomConfigId === room)?.sprite ?? null;
}
