import { DI } from '@quorvane/corebits';
import type { ActionId } from '@quorvane/playrig';
import { EventGameGetter } from '#scripts/getters/EventGameGetter';
import { IsOfferBoughtCondition } from '#scripts/meta/conditions/shop';
import type { EventHook } from '#scripts/meta/modules/events/EventGame';
import type { EventLevelTable } from '#scripts/meta/modules/events/EventLevel';
import type {
  BattlePassEventGame,
  BattlePassLevel,
} from '#scripts/meta/modules/events/event-games/BattlePassEventGame';
import {
  EventGameBattlePassProgressProvider,
  ResourceBattlePassLevelProvider,
} from '#scripts/meta/modules/events/event-games/battlePassProviders';
import { ACTIONS } from '../../constants/ActionConstants';
import { any } from '../conditions';
import type { EventName } from '../EventNames';
import { leaveBoard, payUnclaimedRewards } from '../hooks/hookKit';
import { raiseEventLevel } from '../hooks/levelHooks';
import { type Gift, gifts } from './record';

const userStorage = DI.cfg('userStorage');

/** What each level pays from 0 on: one gift for everybody, and one for those who have bought the pass. */
export const passLevels = (...rows: readonly (readonly [free: Gift, paid: Gift])[]): BattlePassLevel[] =>
  rows.map(([free, paid], level) => ({ level, default: gifts(free), extra: gifts(paid) }));

interface Pass {
  offerId?: string;
  extraOfferId?: string;
  /** May belong to another event. */
  levelResourceType?: number;
}

/** Additional options that every pass needs. `progressOf` is the event whose progress the pass shows. */
export const passOptions = (
  { offerId, extraOfferId, levelResourceType: resource }: Pass,
  progressOf?: EventName,
) => ({
  di: DI.self(),
  levelProvider: DI.instance(ResourceBattlePassLevelProvider, { userStorage, resource }),
  ...(progressOf && {
    progressProvider: DI.instance(EventGameBattlePassProgressProvider, {
      userStorage,
      eventGameGetter: DI.instance(EventGameGetter, { di: DI.self(), request: { eventName: progressOf } }),
    }),
  }),
  hasBattlePassCondition: any(
    ...[offerId, extraOfferId]
      .filter((id) => id !== undefined)
      .map((id) => DI.instance(IsOfferBoughtCondition, { offerId: id })),
  ),
});

/** Pays the pass's tasks that are done, replaces old ones, and raises its level if the points suffice. */
export const updatePass =
  (levels?: EventLevelTable): EventHook =>
  async (actions, eventGame) => {
    await actions.run(ACTIONS.CHECK_BATTLE_PASS_TASKS, { eventGame });
    await actions.run(ACTIONS.UPDATE_BATTLE_PASS_TASKS, { eventGame });
    await raiseEventLevel(levels)(actions, eventGame);
  };

/**
 * Lets a pass that accompanies an event end only when everything is paid. The event may have failed to pay
 * because the game was closed or the window refused.
 */
export const payBeforeEnd =
  (window: ActionId): EventHook =>
  async (actions, game) => {
    const answer = await leaveBoard(actions, 'preventEventEnd');
    if (answer) return answer;
    const isOwing = (): boolean => (game as BattlePassEventGame).getPossibleRewards().length > 0;
    if (isOwing()) await payUnclaimedRewards(actions, window);
    return isOwing() ? { preventEventEnd: true } : undefined;
  };
