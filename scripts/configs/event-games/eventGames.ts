import type { InstanceBuilderDI } from '@quorvane/corebits';
import { collectionGameEvents } from '#scripts/card-collection/CollectionGameDIConfig';
import { boardGameEvents } from './board-game/BoardGameEventGameDI';
import { Events } from './EventGameConfig';
import { CashDashBattlePassEventGameDI, CashDashEventGameDI } from './events/cashDash';
import { PreciseThrowEventGameDI, PreciseThrowOfferDI } from './precise-throw/PreciseThrowEventGameDI';

/** All timed events, in the order in which they are checked. */
export const eventGames: readonly InstanceBuilderDI[] = [
  ...Events,
  CashDashEventGameDI,
  CashDashBattlePassEventGameDI,
  ...boardGameEvents,
  PreciseThrowEventGameDI,
  PreciseThrowOfferDI,
  ...collectionGameEvents,
];
