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
  timer: lock(silent),
  lockByChargeSpend: lock(silent),
  delayTimer: lock(['emitOnTap', 'emitOnRemove', 'emitAuto', 'inventoryItem', 'accumulateOnTap']),
  bubble: lock(sealed, ['bubble', 'removeOnTimerExpired', 'emitOnRemove']),
  bubbleAd: lock(sealed, ['bubbleAd', 'removeOnTimerExpired', 'emitOnRemove']),
  lockByEntity: lock([
    'sale',
    'taskPart',
    'emitOnTap',
    'emitOnRemove',
    'collectResourceOnTap',
    'inventoryItem',
    'accumulateOnTap',
  ]),
  lockByFuel: lock([
    'sale',
    'taskPart',
    'emitOnTap',
    'emitOnRemove',
    'collectResourceOnTap',
    'accumulateOnTap',
  ]),
  broken: lock(['taskPart', 'emitOnTap', 'emitOnRemove', 'collectResourceOnTap', 'accumulateOnTap']),
};

export type LockType = keyof typeof locks;
