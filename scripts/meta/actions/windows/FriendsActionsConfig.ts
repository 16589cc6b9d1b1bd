import { DI } from '@quorvane/corebits';
import { ConditionalAction, PublicationAction, ShowInviteAction } from '@quorvane/playrig';
import { caller, socialRequest, windowAction } from '#scripts/configs/ConfigShortcuts';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { IMAGES } from '#scripts/configs/constants/ImageConstants';
import { WINDOWS } from '#scripts/configs/constants/WindowConstants';
import { HasTextCondition } from '../../conditions/device';
import { SupportMessageViewType } from '../../modules/support/supportMessageServices';
import type { RewardTexts } from './events/rewardTexts';
import { ShowFriendsWindowAction } from './friends/ShowFriendsWindowAction';
import { ShowGroupSubscribeWindowAction } from './friends/ShowGroupSubscribeWindowAction';
import { ShowInviteWindowAction } from './friends/ShowInviteWindowAction';
import { ShowCompensationMessageWindowAction } from './support/ShowCompensationMessageWindowAction';
import { ShowSupportMessageWindowAction } from './support/ShowSupportMessageWindowAction';

const followUps = {
  SHOW_INVITE_WINDOW: 'friends:showInviteWindow',
  INVITE: 'friends:invite',
  SHARE: 'friends:share',
  ASK_FOR_TERMS: 'friends:askForTerms',
} as const;

declare module '@quorvane/playrig' {
  interface ActionIds {
    friendsFollowUps: (typeof followUps)[keyof typeof followUps];
  }
}

const userStorage = DI.cfg('userStorage');
const languageHelper = DI.cfg('languageHelper');
const viralModule = DI.cfg('ViralModule');
const socialService = DI.cfg('SocialService');

const invite = (window: string) =>
  DI.instance(
    ShowInviteWindowAction,
    windowAction({
      window,
      viralModule,
      languageHelper,
      caller: caller([
        [ShowInviteWindowAction.CALLER_INVITE, followUps.INVITE],
        [ShowInviteWindowAction.CALLER_SHARE, followUps.SHARE],
      ]),
    }),
  );

const { Compensation, Reward, RebalanceReward } = SupportMessageViewType;
const supportTexts = (kind: 'compensation' | 'reward' | 'rebalance'): RewardTexts => ({
  header: `${kind}MessageTitle`,
  message: `${kind}MessageText`,
  rewardsLabel: 'rewardWindowRewardsLabel',
});

/** Actions for contact with friends and with the support team. `ActionConfig` includes this table. */
export const FriendsActionsConfig = {
  [followUps.INVITE]: DI.instance(ShowInviteAction, {
    socialService,
    socialRequest: socialRequest({
      image: IMAGES.DEFAULT,
      title: 'inviteTitle',
      message: 'invitePublication.message',
    }),
  }),
  [followUps.SHARE]: DI.instance(PublicationAction, {
    type: PublicationAction.TYPE_SHARE,
    key: 'invitePublication',
    socialService,
    publicationManager: DI.cfg('PublicationManager'),
  }),

  [ACTIONS.SHOW_FRIENDS_WINDOW]: DI.instance(
    ShowFriendsWindowAction,
    windowAction({
      window: WINDOWS.FRIENDS,
      viralModule,
      userStorage,
      languageHelper,
      caller: caller([
        [ShowFriendsWindowAction.CALLER_INVITE, followUps.SHOW_INVITE_WINDOW],
        [ShowFriendsWindowAction.CALLER_INVITE_FULLSCREEN, ACTIONS.SHOW_INVITE_FULLSCREEN_WINDOW],
      ]),
    }),
  ),
  [followUps.SHOW_INVITE_WINDOW]: invite(WINDOWS.INVITE),
  [ACTIONS.SHOW_INVITE_FULLSCREEN_WINDOW]: invite(WINDOWS.INVITE_FULLSCREEN),
  [ACTIONS.SHOW_GROUP_SUBSCRIPTION_WINDOW]: DI.instance(
    ShowGroupSubscribeWindowAction,
    windowAction({
      window: WINDOWS.GROUP_SUBSCRIPTION,
      groupSubscribeModule: DI.cfg('GroupSubscribeModule'),
      caller: caller([
        [ShowGroupSubscribeWindowAction.CALLER_OPEN_LINK, ACTIONS.OPEN_LINK_ACTION],
        [ShowGroupSubscribeWindowAction.CALLER_GIVE_REWARD, ACTIONS.GIVE_REWARD],
      ]),
    }),
  ),

  [ACTIONS.SHOW_SUPPORT_MESSAGE_WINDOW]: DI.instance(
    ShowSupportMessageWindowAction,
    windowAction({
      window: WINDOWS.SUPPORT_MESSAGE,
      // The window closes only when the player takes what is in it.
      handleEventClose: false,
      languageHelper,
      supportModule: DI.cfg('SupportModule'),
      textsConfig: {
        [Compensation]: supportTexts('compensation'),
        [Reward]: supportTexts('reward'),
        [RebalanceReward]: supportTexts('rebalance'),
      },
      caller: caller([[ShowSupportMessageWindowAction.CALLER_RECEIVE, ACTIONS.GIVE_REWARD]]),
    }),
  ),
  // The same window, for presents from the game itself.
  [ACTIONS.SHOW_COMPENSATION_WINDOW]: DI.instance(
    ShowCompensationMessageWindowAction,
    windowAction({
      window: WINDOWS.SUPPORT_MESSAGE,
      handleEventClose: false,
      languageHelper,
      caller: caller([[ShowCompensationMessageWindowAction.CALLER_RECEIVE, ACTIONS.GIVE_REWARD]]),
    }),
  ),

  // Despite its id, this only checks that the terms have an address: players must be able to read them.
  [ACTIONS.CHECK_NEED_TERMS_WINDOWS_ON_LOAD_BY_PLATFORM_AND_USER_CREATION_DATE]: DI.instance(
    ConditionalAction,
    {
      condition: DI.instance(HasTextCondition, { languageHelper, key: 'termsOfServiceURL' }),
      caller: caller([[ConditionalAction.CALLER_TRUE, followUps.ASK_FOR_TERMS]]),
    },
  ),
  // The first action asks those who had accepted the terms before they changed, the second one new players.
  // In the opposite order, new players would be asked twice.
  [followUps.ASK_FOR_TERMS]: DI.from('RunActions', {
    actions: [
      { key: ACTIONS.CHECK_NEED_LIGHT_NEW_TERMS_WINDOW_CHECK_CONFIRMATION },
      { key: ACTIONS.LIGHT_TERMS_WINDOW_CHECK_CONFIRMATION },
      { key: ACTIONS.WAIT_CLOSE_WINDOWS },
    ],
  }),
};
