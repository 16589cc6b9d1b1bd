import type { InstanceBuilderDI } from '@quorvane/corebits';
import type { ActionId } from '@quorvane/playrig';
import { BoardGameActionsConfig } from '../../board-game/BoardGameActionsConfig';
import { EventActionsConfig } from '../../meta/actions/events/EventActionsConfig';
import { MakeoverActionsConfig } from '../../meta/actions/events/MakeoverActionsConfig';
import { ArtGalleryActionConfig } from '../../meta/actions/gallery/ArtGalleryActionConfig';
import { OffersActionsConfig } from '../../meta/actions/offers/OffersActionsConfig';
import { RewardMessageActionsConfig } from '../../meta/actions/rewards/RewardMessageActionsConfig';
import { ShopActionsConfig } from '../../meta/actions/shop/ShopActionsConfig';
import { BattlePassActionConfig } from '../../meta/actions/windows/battle-pass/BattlePassActionConfig';
import { ConsentActionsConfig } from '../../meta/actions/windows/ConsentActionsConfig';
import { CollectionGameActionConfig } from '../../meta/actions/windows/collection/CollectionGameActionConfig';
import { FriendsActionsConfig } from '../../meta/actions/windows/FriendsActionsConfig';
import { PlayerActionsConfig } from '../../meta/actions/windows/PlayerActionsConfig';
import { RoomWindowActionsConfig } from '../../meta/actions/windows/RoomWindowActionsConfig';
import { WindowActionsConfig } from '../../meta/actions/windows/WindowActionsConfig';
import { PreciseThrowActionsConfig } from '../../precise-throw/PreciseThrowActionsConfig';
import { SceneManagerActionsConfig } from '../../scene-manager/SceneManagerActionsConfig';
import type { ACTIONS } from '../constants/ActionConstants';
import { championshipActions } from './championshipActions';
import { gameActions } from './gameActions';
import { InterfaceActionsConfig } from './InterfaceActionsConfig';
import { SignActionsConfig } from './SignActionsConfig';
import { systemActions } from './systemActions';

/** Only the developer console uses this action, and adds the row itself. */
type DevConsoleAction = (typeof ACTIONS)['BOARD_GAME_MOVE_DEV_CONSOLE_ACTION'];
type Rows<Id extends string> = Record<Id, InstanceBuilderDI>;

/** A row for each action that the game can ask for. */
export const ActionConfig: Readonly<Rows<Exclude<ActionId, DevConsoleAction>>> &
  Partial<Rows<DevConsoleAction>> = {
  ...systemActions,
  ...gameActions,
  ...championshipActions,
  ...SignActionsConfig,
  ...InterfaceActionsConfig,
  ...WindowActionsConfig,
  ...PlayerActionsConfig,
  ...FriendsActionsConfig,
  ...RoomWindowActionsConfig,
  ...ConsentActionsConfig,
  ...SceneManagerActionsConfig,
  ...ShopActionsConfig,
  ...OffersActionsConfig,
  ...RewardMessageActionsConfig,
  ...EventActionsConfig,
  ...MakeoverActionsConfig,
  ...ArtGalleryActionConfig,
  ...BattlePassActionConfig,
  ...PreciseThrowActionsConfig,
  ...CollectionGameActionConfig,
  ...BoardGameActionsConfig,
};
