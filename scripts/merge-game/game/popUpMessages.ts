import * as engine from '@quorvane/tesselix/engine';

const FULL = 'pop-up-field-full';

/** A lock that has just closed has been shown; only a tap on a closed one needs words. */
const ignoreStates = [engine.LockSystem.STATE_LOCK, engine.RemoveOnEmitSystem.STATE_REMOVE_ON_EMIT];
const tapOnLock = (lockType: string, message: string): engine.TapLockMessage => ({
  lockType,
  message,
  popUpMessageType: 'field',
  ignoreStates,
});

/** Tells the player why nothing happens. The last word names the place where the message appears. */
export const createPopUpProducers = (): engine.PopUpMessageProducer[] => [
  new engine.PopEntityPopUpMessageProducer(FULL, 'storage'),
  new engine.StatePopUpMessageProducer(engine.InventorySystem.STATE_NO_EMPTY_CELL, FULL, 'inventory'),
  new engine.ValidateErrorPopUpMessageProducer(FULL, 'field'),
  new engine.TapLockPopUpMessageProducer([
    tapOnLock('lockByChargeSpend', 'pop-up-charging'),
    tapOnLock('delayTimer', 'pop-up-wait'),
  ]),
];
