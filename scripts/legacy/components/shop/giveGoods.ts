import type { Action } from '@quorvane/playrig';
import { globalEvents, reportError } from '@quorvane/stage';
import { GameEvents } from '#scripts/common/GameEvents';
import { MergeGameKey } from '#scripts/common/MergeGameKey';
import { service } from '#scripts/common/services';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import type { EventGame } from '#scripts/meta/modules/events/EventGame';
import { MiniGameEventGame } from '#scripts/meta/modules/events/event-games/miniGames';
import { userStorage } from '../saved-data/userStorage';
import { getLocation } from '../services/interfaceItems';
import type { ShopReward } from './ShopState';

const DAY = 86_400_000;

interface Delivery {
  offerId: string;
  event: EventGame | null;
  save: boolean;
}

/** Puts one reward into the player's record, at once: a payment is never stored without its goods. */
export function giveGoods(reward: ShopReward, { offerId, event, save }: Delivery): void {
  if (reward.type === resourcesEnum.mergeItem) store(reward, save);
  else if (reward.type === resourcesEnum.eventTimeDay) {
    if (event) prolong(event, reward.amount, save);
  } else {
    // New slots come on top of those that a new board begins with.
    if (reward.type === resourcesEnum.inventorySlot) userStorage.checkInventoryMergeItems(false);
    // Slots are sold for the main board. The player may be at the winter fair when a payment is confirmed.
    userStorage.receive(
      { ...reward, mergeGameKey: MergeGameKey.Main },
      { source: 'shop', sourceType: offerId },
      save,
    );
    keepMoves(reward);
  }
}

/**
 * The payment may be confirmed only when the game is over for which the player has bought moves, or when its
 * time is up and it ends as soon as no window is open.
 */
function keepMoves({ type, amount }: ShopReward): void {
  for (const game of service('EventGameManager').gameEvents) {
    if (!(game instanceof MiniGameEventGame) || game.moves !== type) continue;
    if (!game.isActive || game.timeLeftForEnd === 0) game.keepMoves(amount);
  }
}

/**
 * Adds an item to the storage of its board, which the action finds. The action runs at once: `ActionManager`
 * would start it later, and the payment could be saved without the item.
 */
function store(reward: ShopReward, save: boolean): void {
  const factory = service('ActionFactory');
  const options = [{ reward, rewardSource: 'shop', save }];
  factory
    .create<Action>(ACTIONS.ADD_REWARD_TO_STORAGE, options, { merge: true, rawWrap: true })
    .run()
    .catch(reportError);
}

/** Extends the event. One that is over goes on from now. */
function prolong(event: EventGame, days: number, save: boolean): void {
  const startedAt = event.startedAt?.getTime() ?? Number.NaN;
  if (Number.isNaN(startedAt)) return;
  const isRunning = Number(event.timeLeftForEnd) > 0 && !event.isAwaitingExtension;
  const start = isRunning ? startedAt : Date.now() - (event.config?.durationAfterStarted ?? 0);
  event.startedAt = new Date(start + days * DAY);
  event.isExtended = true;
  // The count is NaN for a run that began without one.
  event.extensionCurrentCount = (event.extensionCurrentCount || 0) + 1;
  if (save) userStorage.save();
  // The event's button was hidden when its time ran out.
  globalEvents.emit(GameEvents.END_AWAIT_EXTENSION, event);
  if (getLocation() === 'merge') globalEvents.emit(GameEvents.MERGE_MANAGER_UPDATE_STATE);
}
