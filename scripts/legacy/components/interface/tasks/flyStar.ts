import type { Component, Node } from '@quorvane/stage';
import { blockInput } from '#scripts/common/ask';
import { busy } from '#scripts/common/busy';
import { GameFlags } from '#scripts/common/GameFlags';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { firstAnswer, once } from '#scripts/common/waits';
import { RoomEvents } from '../../meta/RoomEvents';
import type { EffectRequest } from '../../particles/EffectRequest';
import { isSet } from '../isGameBusy';
import { playSound } from '../playSound';
import { bringIntoSight, worldPlaceOf } from './RewardDelivery';

const ITEM = 'openTasks';
/** Seconds before the star can be heard, and for which its flight and the interface are awaited at most. */
const SOUND_DELAY = 0.25;
const FLIGHT_LIMIT = 5;
const INTERFACE_LIMIT = 3;

/** While the player works on furniture, the tasks button only comes for the star. */
const EDITING = [GameFlags.CONTROL_PANEL_SHOWING, 'controlPanelOpen', GameFlags.PLACING_ITEM];

/** Lets a star fly from a node in the room to the tasks button. Blocks touches meanwhile. */
export const flyStar = (button: Component, from: Node): Promise<void> =>
  busy.during(GameFlags.STARS_FLYING_TO_TASKS_BUTTON, () => fly(button, from));

async function fly(button: Component, from: Node): Promise<void> {
  const unblockInput = once(() => blockInput(false));
  blockInput(true);
  // Nothing else would unblock touches in the next scene.
  const unsubscribe = button.node.whenDestroyed(unblockInput);
  try {
    await bringIntoSight(button, [ITEM]);
    button.scheduleOnce(() => playSound('beautyStarFly'), SOUND_DELAY);
    const trail: EffectRequest = {
      name: 'trailParticle',
      subType: 'roomBeautyStar',
      isWorldPos: true,
      // A star ignores this, `scale` and `speed`.
      isInstant: true,
      pos: worldPlaceOf(from),
      target: worldPlaceOf(button.node),
      scale: 1.5,
      speed: 1.2,
    };
    await firstAnswer({
      waiter: button,
      event: RoomEvents.PLAY_PARTICLE,
      limit: FLIGHT_LIMIT,
      question: (onEnd) => [{ ...trail, onEnd }],
    });
    playSound('beautyStarGet');
    const isEditing = EDITING.some(isSet);
    await firstAnswer({
      waiter: button,
      event: isEditing ? InterfaceEvents.HIDE : InterfaceEvents.SHOW,
      limit: INTERFACE_LIMIT,
      question: (onEnd) => [
        {
          force: true,
          silent: true,
          ...(isEditing ? { items: [ITEM] } : { showPreviousItems: true }),
          onEnd,
        },
      ],
    });
  } finally {
    unsubscribe();
    unblockInput();
  }
}
