import type { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import type { EventGame } from '../modules/events/EventGame';
import type { SendAnalyticsEventActionOptions } from './application/platform';
import type { ResetTasksCollectionActionOptions } from './board/ResetTasksCollectionAction';
import type { CheckEventGameRewardActionOptions } from './event-levels/CheckEventGameRewardAction';
import type { UpdateEventGameResourceDependsActionOptions } from './event-levels/UpdateEventGameResourceDependsAction';
import type { ResetGameTaskActionOptions } from './events/ResetGameTaskAction';
import type { UpdateEventGameMergeItemsActionOptions } from './events/UpdateEventGameMergeItemsAction';
import type { BlockUserInputActionOptions } from './interface/screen';
import type { TryShowEventOfferActionOptions } from './offers/TryShowEventOfferAction';
import type { TryShowEventProgressInfoWindowActionOptions } from './offers/TryShowEventProgressInfoWindowAction';
import type { TryShowWelcomeBackWindowActionOptions } from './offers/TryShowWelcomeBackWindowAction';
import type { AddRewardToStorageActionOptions } from './rewards/AddRewardToStorageAction';
import type { CompleteLongOrderActionOptions } from './rewards/CompleteLongOrderAction';
import type { GiveRewardActionOptions } from './rewards/GiveRewardAction';
import type { BackToLastRoomOptions } from './rooms/BackToLastRoom';
import type { CopyingItemsIntoRoomOptions } from './rooms/CopyingItemsIntoRoom';
import type { OpenEventRoomOptions } from './rooms/OpenEventRoom';
import type { ShowNoResourceWindowAction } from './shop/ShowNoResourceWindowAction';
import type { CheckBattlePassTasksActionOptions } from './tasks/CheckBattlePassTasksAction';
import type { UpdateBattlePassTasksActionOptions } from './tasks/UpdateBattlePassTasksAction';
import type { ShowBattlePassMainWindowActionOptions } from './windows/battle-pass/ShowBattlePassMainWindowAction';
import type { ShowBattlePassOfferActionOptions } from './windows/battle-pass/ShowBattlePassOfferAction';
import type { ConnectionErrorWindowActionOptions } from './windows/ConnectionErrorWindowAction';
import type { ExecuteDialogOptions } from './windows/ExecuteDialog';
import type { ShowRewardsListWindowActionOptions } from './windows/events/ShowRewardsListWindowAction';
import type { ShowFriendsWindowActionOptions } from './windows/friends/ShowFriendsWindowAction';
import type { ShowAwardsWindowActionOptions } from './windows/ShowAwardsWindowAction';
import type { ShowBreakBubbleConfirmationWindowActionOptions } from './windows/ShowBreakBubbleConfirmationWindowAction';
import type { ShowConfirmItemSaleWindowActionOptions } from './windows/ShowConfirmItemSaleWindowAction';
import type { ShowMergeItemLineWindowActionOptions } from './windows/ShowMergeItemLineWindowAction';
import type { ShowMetaTasksWindowActionOptions } from './windows/ShowMetaTasksWindowAction';
import type { ShowSelectItemWindowActionOptions } from './windows/ShowSelectItemWindowAction';
import type { ShowSettingsWindowActionOptions } from './windows/ShowSettingsWindowAction';
import type { ShowToyShopWindowActionOptions } from './windows/ShowToyShopWindowAction';
import type { ShowSupportMessageWindowActionOptions } from './windows/support/ShowSupportMessageWindowAction';
import type { UnlockRoomItemWindowActionOptions } from './windows/UnlockRoomItemWindowAction';

/** Hooks know their event only as an `EventGame`, not by its own type. */
type OfAnyEvent<Options> = Omit<Options, 'eventGame'> & { eventGame: EventGame };

/** The options of actions to which code passes some. Actions that aren't listed accept any options. */
declare module '@quorvane/playrig' {
  interface RunOptions {
    [ACTIONS.ADD_REWARD_TO_STORAGE]: AddRewardToStorageActionOptions;
    [ACTIONS.BACK_TO_LAST_ROOM]: BackToLastRoomOptions;
    [ACTIONS.BLOCK_USER_INPUT]: BlockUserInputActionOptions;
    [ACTIONS.CHECK_BATTLE_PASS_TASKS]: OfAnyEvent<CheckBattlePassTasksActionOptions>;
    [ACTIONS.CHECK_EVENT_GAME_REWARD]: OfAnyEvent<CheckEventGameRewardActionOptions>;
    [ACTIONS.COMPLETE_LONG_ORDER]: CompleteLongOrderActionOptions;
    [ACTIONS.COPYING_ITEMS_INTO_ROOM]: CopyingItemsIntoRoomOptions;
    [ACTIONS.EXECUTE_DIALOG]: ExecuteDialogOptions;
    [ACTIONS.GIVE_REWARD]: GiveRewardActionOptions;
    [ACTIONS.OPEN_ROOM]: OpenEventRoomOptions;
    [ACTIONS.RESET_GAME_TASK]: ResetGameTaskActionOptions;
    [ACTIONS.RESET_TASKS_COLLECTION]: ResetTasksCollectionActionOptions;
    [ACTIONS.SEND_ANALYTICS_EVENT]: SendAnalyticsEventActionOptions;
    [ACTIONS.SHOW_BATTLE_PASS_MAIN_WINDOW]: ShowBattlePassMainWindowActionOptions;
    [ACTIONS.SHOW_BATTLE_PASS_OFFER]: ShowBattlePassOfferActionOptions;
    [ACTIONS.SHOW_BREAK_BUBBLE_CONFIRMATION_WINDOW]: ShowBreakBubbleConfirmationWindowActionOptions;
    [ACTIONS.SHOW_CONFIRM_ITEM_SALE_WINDOW]: ShowConfirmItemSaleWindowActionOptions;
    [ACTIONS.SHOW_CONNECTION_ERROR_WINDOW]: ConnectionErrorWindowActionOptions;
    [ACTIONS.SHOW_FRIENDS_WINDOW]: ShowFriendsWindowActionOptions;
    [ACTIONS.SHOW_MERGE_ITEM_LINE_WINDOW]: ShowMergeItemLineWindowActionOptions;
    [ACTIONS.SHOW_META_TASKS_WINDOW]: ShowMetaTasksWindowActionOptions;
    [ACTIONS.SHOW_NEW_LEVEL_WINDOW]: ShowAwardsWindowActionOptions;
    [ACTIONS.SHOW_NO_RESOURCE_WINDOW]: ConstructorParameters<typeof ShowNoResourceWindowAction>[0];
    [ACTIONS.SHOW_REWARDS_LIST_WINDOW]: ShowRewardsListWindowActionOptions;
    [ACTIONS.SHOW_SELECT_ITEM_WINDOW_ACTION]: ShowSelectItemWindowActionOptions;
    [ACTIONS.SHOW_SETTINGS_WINDOW]: ShowSettingsWindowActionOptions;
    [ACTIONS.SHOW_SUPPORT_MESSAGE_WINDOW]: ShowSupportMessageWindowActionOptions;
    [ACTIONS.SHOW_TOY_SHOP_WINDOW]: ShowToyShopWindowActionOptions;
    [ACTIONS.SHOW_UNLOCK_ROOM_ITEM_WINDOW]: UnlockRoomItemWindowActionOptions;
    [ACTIONS.TRY_SHOW_EVENT_OFFER]: TryShowEventOfferActionOptions;
    [ACTIONS.TRY_SHOW_EVENT_PROGRESS_INFO_WINDOW]: TryShowEventProgressInfoWindowActionOptions;
    [ACTIONS.TRY_SHOW_WELCOME_BACK_WINDOW]: TryShowWelcomeBackWindowActionOptions;
    [ACTIONS.UPDATE_BATTLE_PASS_TASKS]: OfAnyEvent<UpdateBattlePassTasksActionOptions>;
    [ACTIONS.UPDATE_EVENT_GAME_MERGE_ITEMS]: UpdateEventGameMergeItemsActionOptions;
    [ACTIONS.UPDATE_EVENT_GAME_RESOURCE_DEPENDS]: OfAnyEvent<UpdateEventGameResourceDependsActionOptions>;
  }
}
