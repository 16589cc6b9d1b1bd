/** What a lock does to the item in its cell. Saved boards contain the lock types. */
export interface LockDefinition {
  /** Only entities on these layers of the cell are affected. */
  layers: number[];
  /** Switched off until the lock opens. */
  components: string[];
  /** Removed for good when the lock opens. */
  removeOnUnlock?: string[];
}

const ITEM_LAYER = 5;

/** Keeps the item from giving anything, whether tapped or by itself. */
const silent = ['emitOnTap', 'emitOnRemove', 'emitAuto', 'accumulateOnTap'];

/** Leaves nothing to do with the item but to move it. */
const sealed = [
  'sale',
  'merge',
  'taskPart',
  'emitAuto',
  'emitOnTap',
  'collectResourceOnTap',
  'inventoryItem',
  'reduceUnlockByResource',
  'lockOnEmit',
  'reduceResourceByTriggerOnEmit',
  'reduceTimer',
  'activation',
  'uniqueActivation',
  'fuel',
  'accumulateOnTap',
];

const lock = (components: string[], removeOnUnlock?: string[]): LockDefinition => ({
  layers: [ITEM_LAYER],
  components,
  ...(removeOnUnlock && { removeOnUnlock }),
});

export const locks = {
  /** Leaves nothing to do with the item but to merge it, or to free it for crystals. */
  web: lock([
    'sale',
    'taskPart',
    'drag',
    'moveOnDrop',
    'emitOnTap',
    'emitOnRemove',
    'collectResourceOnTap',
    'inventoryItem',
    'fuel',
    'accumulateOnTap',
  ]),
  /** Nothing makes this lock now, but saved boards may contain it. */
  timer: lock(silent),
  /** On an empty generator until it has filled up again. */
  lockByChargeSpend: lock(silent),
  /** On a chest that takes its time to open. */
  delayTimer: lock(['emitOnTap', 'emitOnRemove', 'emitAuto', 'inventoryItem', 'accumulateOnTap']),
  /** The player must pay for the item before its time is up. */
  bubble: lock(sealed, ['bubble', 'removeOnTimerExpired', 'emitOnRemove']),
  /** Like `bubble`, but opened by watching an ad. */
  bubbleAd: lock(sealed, ['bubbleAd', 'removeOnTimerExpired', 'emitOnRemove']),
  /** Opens when the player has brought the items that it asks for. */
  lockByEntity: lock([
    'sale',
    'taskPart',
    'emitOnTap',
    'emitOnRemove',
    'collectResourceOnTap',
    'inventoryItem',
    'accumulateOnTap',
  ]),
  /** Opens when enough items have been burnt in it. */
  lockByFuel: lock([
    'sale',
    'taskPart',
    'emitOnTap',
    'emitOnRemove',
    'collectResourceOnTap',
    'accumulateOnTap',
  ]),
  /** Opens when the player pays for the repair. */
  broken: lock(['taskPart', 'emitOnTap', 'emitOnRemove', 'collectResourceOnTap', 'accumulateOnTap']),
};

export type LockType = keyof typeof locks;
