import type { InstanceBuilderDI } from '@quorvane/corebits';
import type { ActionId } from '@quorvane/playrig';
import { BoardGameActionsConfig } from '#scripts/board-game/BoardGameActionsConfig';
import { EventActionsConfig } from '#scripts/meta/actions/events/EventActionsConfig';
import { MakeoverActionsConfig } from '#scripts/meta/actions/events/MakeoverActionsConfig';
import { ArtGalleryActionConfig } from '#scripts/meta/actions/gallery/ArtGalleryActionConfig';
import { OffersActionsConfig } from '#scripts/meta/actions/offers/OffersActionsConfig';
import { RewardMessageActionsConfig } from '#scripts/meta/actions/rewards/RewardMessageActionsConfig';
import { ShopActionsConfig } from '#scripts/meta/actions/shop/ShopActionsConfig';
import { BattlePassActionConfig } from '#scripts/meta/actions/windows/battle-pass/BattlePassActionConfig';
import { ConsentActionsConfig } from '#scripts/meta/actions/windows/ConsentActionsConfig';
import { CollectionGameActionConfig } from '#scripts/meta/actions/windows/collection/CollectionGameActionConfig';
import { FriendsActionsConfig } from '#scripts/meta/actions/windows/FriendsActionsConfig';
import { PlayerActionsConfig } from '#scripts/meta/actions/windows/PlayerActionsConfig';
import { RoomWindowActionsConfig } from '#scripts/meta/actions/windows/RoomWindowActionsConfig';
import { WindowActionsConfig } from '#scripts/meta/actions/windows/WindowActionsConfig';
import { PreciseThrowActionsConfig } from '#scripts/precise-throw/PreciseThrowActionsConfig';
import { SceneManagerActionsConfig } from '#scripts/scene-manager/SceneManagerActionsConfig';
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
