import * as engine from '@quorvane/tesselix/engine';
import { service } from '#scripts/common/services';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { FindEntitySystem } from '../entities/FindEntitySystem';

const BOARD_FULL = 'pop-up-field-full';

/** Set if the tap itself has locked the item or used it up, which needs no message. */
const ignoreStates = [engine.LockSystem.STATE_LOCK, engine.RemoveOnEmitSystem.STATE_REMOVE_ON_EMIT];
const tapOnLock = (lockType: string, message: string): engine.TapLockMessage => ({
  lockType,
  message,
  popUpMessageType: 'field',
  ignoreStates,
});

/** Taps on a closed cell never reach the tap rules, so this looks at the raw input. */
class ClosedCellMessageProducer implements engine.PopUpMessageProducer {
  produce(world: engine.World): engine.PopUpMessage | null {
    const input = world.getState(engine.InputSystem.STATE)?.data?.input.currentInput;
    const entity = input?.type === engine.Input.TYPE_RAW ? input.data.cell?.getEntity() : null;
    const isClosed = entity?.hasEnabledComponent(engine.RemoveOnMergeNeighborComponent.KEY);
    return entity && isClosed ? new engine.PopUpMessage('pop-up-closed', 'field', { entity }) : null;
  }
}

/** From this level on, players know that a generator needs a second tap. */
const LEARNT_AT_LEVEL = 8;

/** The first tap only selects a generator. Tells beginners to tap again. */
class TapAgainMessageProducer implements engine.PopUpMessageProducer {
  produce(world: engine.World): engine.PopUpMessage | null {
    // A hold taps again by itself.
    if (world.hasEnabledComponent(engine.HoldInputComponent.KEY)) return null;
    const input = world.getState(engine.InputSystem.STATE)?.data?.input.currentInput;
    const entity = input?.type === engine.Input.TYPE_RAW ? input.data.cell?.getEntity() : null;
    if (!entity || world.hasState(engine.TapSystem.STATE_DO_TAP) || !isReadyToGive(entity)) return null;
    if (service('userStorage').getResource(resourcesEnum.experienceLevel) >= LEARNT_AT_LEVEL) return null;
    return new engine.PopUpMessage('pop-up-tap-again', 'hint', { entity });
  }
}

const isReadyToGive = (entity: engine.Entity): boolean =>
  entity.hasEnabledComponent(engine.TapComponent.KEY) &&
  entity.hasEnabledComponent(engine.EmitOnTapComponent.KEY) &&
  !entity.hasEnabledComponent(engine.LockComponent.KEY);

/** Answers a search for generators of which the board has none, as nothing lights up then. */
class NoneFoundMessageProducer implements engine.PopUpMessageProducer {
  produce(world: engine.World): engine.PopUpMessage | null {
    const found = world.getState(FindEntitySystem.STATE_ENTITIES_FOUND)?.data.entities;
    return found?.length === 0 ? new engine.PopUpMessage('pop-up-none-found', 'field') : null;
  }
}

/**
 * Messages that tell the player why nothing happens. They appear at the storage, at the inventory or
 * ('field') at the item on the board. A 'hint' also appears at the item, but says what to do next.
 */
export const createPopUpProducers = (): engine.PopUpMessageProducer[] => [
  new engine.PopEntityPopUpMessageProducer(BOARD_FULL, 'storage'),
  new engine.StatePopUpMessageProducer(engine.InventorySystem.STATE_NO_EMPTY_CELL, BOARD_FULL, 'inventory'),
  new engine.ValidateErrorPopUpMessageProducer(BOARD_FULL, 'field'),
  new ClosedCellMessageProducer(),
  new TapAgainMessageProducer(),
  new NoneFoundMessageProducer(),
  new engine.TapLockPopUpMessageProducer([
    tapOnLock('lockByChargeSpend', 'pop-up-charging'),
    tapOnLock('delayTimer', 'pop-up-wait'),
  ]),
];
