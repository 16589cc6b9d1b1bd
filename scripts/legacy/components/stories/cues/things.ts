// Furniture and clothes that change in a scene.

import { globalEvents, globals, type Node } from '@quorvane/stage';
import { FadeOutAnimation } from '#scripts/animations/simpleMotions';
import { config } from '#scripts/configs/config';
import type { SpecialItemName } from '#scripts/configs/meta/specialItems';
import type { itemsManagerMetaComponent } from '../../meta/items/itemsManagerMetaComponent';
import { ActionTasks, RoomEvents } from '../../meta/RoomEvents';
import { isTaskDone } from '../../room-scene/currentRoom';
import type { Cue } from '../Story';
import { tell } from './course';

function findThing(item: SpecialItemName): Node | undefined {
  let manager: itemsManagerMetaComponent | undefined;
  globalEvents.emit(RoomEvents.ITEMS_CONTEXT, (found: itemsManagerMetaComponent) => {
    manager = found;
  });
  return manager?.getItemsInRoomByConfigId(Number(config.meta.items[item]))[0]?.node;
}

const FADE_SECONDS = 0.25;

/** Fades the thing out. It stays in the room, invisible. */
export const fadeAway =
  (item: SpecialItemName): Cue =>
  async () => {
    const targetNode = findThing(item);
    if (targetNode) await new FadeOutAnimation({ targetNode, duration: FADE_SECONDS }).run();
  };

/**
 * Shows each towel from the task `shower` on, until the story has passed the step in which it is taken off.
 * Towels belong to the room from the start, and are never removed.
 */
export const wearTowels =
  (shower: number, lastSteps: Partial<Record<SpecialItemName, number>>): Cue =>
  () => {
    const step = globals.currentRoom?.roomTutorialStep ?? 1;
    for (const [item, last] of Object.entries(lastSteps)) {
      const towel = findThing(item as SpecialItemName);
      if (towel) towel.active = isTaskDone(shower) && step <= last;
    }
  };

/** Fades the parts of furniture that appear or disappear with this task. Most rooms have none yet. */
export const fadeTaskParts = (taskId: number): Cue => tell(ActionTasks.COMPOSITE_ITEMS, { taskId });
