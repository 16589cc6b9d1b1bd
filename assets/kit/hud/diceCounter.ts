import type { Node } from '@quorvane/stage';
import { EventIds } from '#scripts/configs/event-games/EventIds';
import { rooms } from '#scripts/configs/meta/rooms';
import { counter } from './counter';

type DiceBoard = Extract<keyof typeof EventIds, 'boardGame' | `${string}BoardGame`>;

/**
 * How many throws the player has on a dice board. Missing in the Christmas courtyard, whose orders bring no
 * dice.
 */
export const diceCounter = (id: string, event: DiceBoard): Node =>
  counter(id, `${event}DiceRoll`, {
    where: { availableOnEvents: [EventIds[event]], unavailableInRooms: [rooms.christmasCourtyard] },
  });
