import { DI } from '@quorvane/corebits';
import { opensDuring } from '#scripts/common/opensDuring';
import { caller, windowAction } from '#scripts/configs/ConfigShortcuts';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { eventFollowUps } from '#scripts/configs/constants/eventFollowUps';
import { WINDOWS } from '#scripts/configs/constants/WindowConstants';
import { eventActions } from '#scripts/configs/event-games/eventPages';
import { EventExtensionRejectConfirmationWindowLayoutComponent } from '../../windows/events/EventExtensionRejectConfirmationWindowLayoutComponent';
import { CheckEventGameRewardAction } from '../event-levels/CheckEventGameRewardAction';
import { CheckBattlePassTasksAction } from '../tasks/CheckBattlePassTasksAction';
import { eventGameManager, gift, plain, userStorage } from '../windows/events/eventRows';
import { ShowEventTeaserWindowAction } from '../windows/events/eventWindowActions';
import { ShowEventExtensionRejectConfirmationWindowAction } from '../windows/events/ShowEventExtensionRejectConfirmationWindowAction';
import { RejectEventExtensionAction } from './eventRecord';

/** The actions of single events, and those that several events share. `ActionConfig` includes this table. */
export const EventActionsConfig = {
  ...eventActions,

  [ACTIONS.SHOW_EVENT_TEASER_WINDOW]: DI.instance(
    ShowEventTeaserWindowAction,
    windowAction({ window: WINDOWS.EVENT_TEASER_WINDOW, eventGameManager }),
  ),
  [ACTIONS.SHOW_EARN_RUBIES_WINDOW]: plain('EARN_RUBIES', opensDuring.checks),
  [ACTIONS.CHECK_BATTLE_PASS_TASKS]: DI.instance(CheckBattlePassTasksAction, {
    userStorage,
    actionManager: DI.cfg('ActionManager'),
  }),
  [ACTIONS.CHECK_EVENT_GAME_REWARD]: DI.instance(CheckEventGameRewardAction, {
    userStorage,
    actionManager: DI.cfg('ActionManager'),
    rewardManager: DI.cfg('RewardManager'),
  }),

  // When the player closes the offer of more time for an event, asks whether he means it.
  [eventFollowUps.ASK_BEFORE_END]: DI.instance(
    ShowEventExtensionRejectConfirmationWindowAction,
    windowAction({
      window: WINDOWS.EVENT_EXTENSION_REJECT_CONFIRMATION,
      ...opensDuring.checks,
      // Closes only this window, so that the offer below it is back. No action runs for the slot "back".
      actions: [
        {
          event: EventExtensionRejectConfirmationWindowLayoutComponent.EVENT_RETURN,
          caller: 'back',
          once: true,
          closeWindow: true,
        },
      ],
      caller: caller([
        [ShowEventExtensionRejectConfirmationWindowAction.CALLER_REJECT, eventFollowUps.REJECT_EXTENSION],
        [
          ShowEventExtensionRejectConfirmationWindowAction.CALLER_CLOSE_ALL_WINDOWS,
          ACTIONS.CLOSE_ALL_WINDOWS,
        ],
      ]),
    }),
  ),
  [eventFollowUps.REJECT_EXTENSION]: DI.instance(RejectEventExtensionAction, { eventGameManager }),

  // Windows for the end of a chapter of the story.
  [ACTIONS.SHOW_CAPTAIN_JETTY_CHAPTER_COMPLETE_WINDOW]: gift('CAPTAIN_JETTY_CHAPTER_COMPLETE'),
  [ACTIONS.SHOW_CAPTAIN_JETTY_CHAPTER_NEXT_WINDOW]: plain('CAPTAIN_JETTY_CHAPTER_NEXT', opensDuring.checks),
  [ACTIONS.SHOW_SURFER_WEDDING_CHAPTER_COMPLETE_WINDOW]: gift('SURFER_WEDDING_CHAPTER_COMPLETE'),
  [ACTIONS.SHOW_SURFER_WEDDING_KISS_WINDOW]: plain('SURFER_WEDDING_KISS', opensDuring.checks),
  [ACTIONS.SHOW_RUDUR_GALLERY_CHAPTER_COMPLETE_WINDOW]: gift('RUDUR_GALLERY_CHAPTER_COMPLETE'),
  [ACTIONS.SHOW_OLD_THEATRE_CHAPTER_COMPLETE_WINDOW]: gift('OLD_THEATRE_CHAPTER_COMPLETE'),
  [ACTIONS.SHOW_MUSIC_BAR_CHAPTER_COMPLETE_WINDOW]: gift('MUSIC_BAR_CHAPTER_COMPLETE'),
};
